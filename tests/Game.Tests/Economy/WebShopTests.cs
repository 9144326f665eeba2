using System.Net;
using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class WebShopTests
{
    static TopUpsManager TopUps => Game.TopUpsManager;

    [Test]
    public void A_pack_and_the_one_gift_of_the_shop_page_arrive_and_foreign_pages_cannot_order()
    {
        using var game = TestGame.Start();
        Game.LocalizationManager.SetLanguage("DE");
        TopUps.OpenTopUps();
        var shop = new Uri(Game.Platform.Links.Opened.Single());
        Assert.That(shop.AbsolutePath, Is.EqualTo("/de/shop"));
        var own = shop.GetLeftPart(UriPartial.Authority);

        Assert.That(Order(shop, "1", origin: "https://elsewhere.example"), Is.EqualTo(HttpStatusCode.Forbidden));
        Assert.That(Order(shop, "1", own), Is.EqualTo(HttpStatusCode.OK));
        Assert.That(Order(shop, "1", own), Is.EqualTo(HttpStatusCode.OK), "the form, sent again");
        Assert.That(Order(shop, "2", own), Is.EqualTo(HttpStatusCode.NotFound), "a second gift");
        Assert.That(Order(shop, "3", own, "pocketful"), Is.EqualTo(HttpStatusCode.OK));

        game.Pass(TimeSpan.FromMinutes(1));
        game.ExpectPopup(UniversalPopUpView.SuccessfulTopUpPopup);
        game.ClickOk();
        game.Expect("280");
        game.Restart();
        Assert.That((Game.Player.Gems, TopUps.IsBonusReceived(TopUpsManager.FreeTopUpBonusId)), Is.EqualTo((280, true)));
        Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(48).Within(0.1));
    }

    [Test]
    public void A_game_with_a_server_of_its_own_saves_there_and_gives_the_browser_no_more_than_the_pages()
    {
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        OwnServer? own = null;
        using var game = TestGame.Start(new TestSetup
        {
            Before = game => Game.Platform.OwnServer = own = new(Path.Combine(game.DataFolder, OwnServer.FolderName)),
        });
        using var closing = own;
        game.Progress("Ada");
        Assert.That(game.Await(Game.Synchronization.SendPartialStateImmediatelyAsync()));
        Assert.That(game.Server.Requests, Is.Empty);

        TopUps.OpenTopUps();
        QuestRoutes.VisitUrl();
        Game.CrossPromoManager.OpenCrossPromoStorePage(CrossPromoAppType.Pimbrook, "test");
        UpdateGame.OpenStorePage();
        game.Click("nav_profile");
        Array.ForEach(["profile_terms", "profile_privacy", "profile_data_privacy"], game.Click);
        Assert.That(Game.Platform.Links.Opened.Select(StatusOf), Is.EqualTo(Enumerable.Repeat(HttpStatusCode.OK, 7)));
        Assert.That(Game.Platform.Links.Opened, Is.Unique);
        Assert.That(StatusOf(Game.Client.GetPingUrl()), Is.EqualTo(HttpStatusCode.Forbidden));

        HttpStatusCode StatusOf(string url)
        {
            using var reply = http.Send(new(HttpMethod.Get, url));
            return reply.StatusCode;
        }
    }

    [TestCase("INTERNAL_ERROR")]
    [TestCase(SynchronizationError.AggIdNotFound)]
    public void A_failed_confirmation_is_repeated_without_a_second_grant(string code)
    {
        using var game = TestGame.Start();
        game.ExpectError("Error consuming payment");
        game.Server.AddPayment(Payload(gems: 100), amountUsdMilli: 499);
        game.Server.Fails("consumePayment", code);

        game.Await(TopUps.GetTopUps());
        Assert.That(game.Await(TopUps.GetTopUps()));
        Assert.That((Game.Player.Gems, Game.Player.MaxPayment), Is.EqualTo((100, 4.99f)));
        Assert.That(game.Server.Profiles.Single().ConsumedPaymentIds, Has.Count.EqualTo(1));
    }

    [Test]
    public void Payments_that_arrive_together_get_one_thank_you([Values] bool isAtStart)
    {
        using var game = TestGame.Start();
        Arrive();
        if (isAtStart)
            game.Restart(meanwhile: Arrive);
        else
            game.Await(TopUps.GetTopUps());
        game.ExpectPopup(UniversalPopUpView.SuccessfulTopUpPopup);
        if (!isAtStart)
        {
            Arrive();
            game.Await(TopUps.GetTopUps());
        }

        game.ClickOk();
        game.Expect("400");
        game.Wait(2);
        Assert.That((game.TopScreen, Game.Player.Gems), Is.EqualTo((game.Expect<MainScreenVN>(), 400)));

        void Arrive()
        {
            game.Server.AddPayment(Payload(gems: 50));
            game.Server.AddPayment(Payload(gems: 150));
        }
    }

    [TestCase("", 0)]
    [TestCase("99.0.0", 0)]
    [TestCase("abc", 100)]
    public void A_payment_for_a_newer_game_waits_and_says_so_once(string version, int gems)
    {
        using var game = TestGame.Start();
        game.Server.AddPayment(Payload(gems: 100, version));
        game.Await(TopUps.GetTopUps());
        game.Await(TopUps.GetTopUps());

        Assert.That(Game.Player.Gems, Is.EqualTo(gems));
        game.ExpectPopup(gems == 0 ? UniversalPopUpView.TopUpErrorPopup : UniversalPopUpView.SuccessfulTopUpPopup);
        Assert.That(Game.ScreenManager.Screens.OfType<PopupScreen>().Count(), Is.EqualTo(1));
    }

    [Test]
    public void An_unreadable_payment_does_not_hold_up_the_next_for_good([Values] bool isNegative)
    {
        using var game = TestGame.Start();
        game.ExpectError("Can't deserialize payload");
        game.Server.AddPayment(isNegative ? Payload(gems: -5000) : "{oops");
        game.Server.AddPayment(Payload(gems: 100));

        Assert.That(game.Await(TopUps.GetTopUps()), Is.False);
        game.Settle();
        game.Restart();
        Assert.That(Game.Player.Gems, Is.EqualTo(100));
        game.ExpectPopup(UniversalPopUpView.SuccessfulTopUpPopup);
    }

    [Test]
    public void Notices_come_one_after_another_and_again_on_the_next_day()
    {
        using var game = TestGame.Start(Json.Read<TopUpNotificationsConfig>("""
            { "enabled": true, "notificationPopups": [
              { "popupType": "TopUpFreeGiftPopup", "showPoints": [0, 2], "showCondition": { "type": "And", "conditions": [
                { "type": "TopUpFreeGiftReceived", "invertLogic": true, "bonusIds": [1] },
                { "type": "TopUpNotificationPopupViewed", "popupType": "TopUpFreeGiftPopup",
                  "comparison": 4, "viewCount": 1 } ] } },
              { "popupType": "TopUpDiscountPopup", "showPoints": ["PaymentMade"], "showCondition":
                { "type": "TopUpNotificationPopupViewed", "popupType": "TopUpFreeGiftPopup",
                  "comparison": "Equal", "viewCount": 1 } } ] }
            """));
        game.Buy(SmallPack);
        game.ClickOk();
        game.Expect<TopUpFreeGiftPopup>();
        Assert.That(Game.ScreenManager.HasScreen<TopUpDiscountPopup>(), Is.False);
        game.Click("topup_gift_get");
        game.Click("topup_visit");
        game.ExpectGone(nameof(TopUpDiscountPopup));
        Assert.That(Game.Platform.Links.Opened, Is.EqualTo([TopUps.URL, TopUps.ShowcaseUrl]));

        var atStart = Game.TopUpNotificationManager.TryShowNotificationPopupForQueue(TopUpNotificationShowPoint.GameStart);
        Assert.That(atStart.ToList(), Is.Empty);
        game.Pass(TimeSpan.FromDays(1));
        Assert.That(atStart.ToList(), Has.Count.EqualTo(1));
    }

    [TestCase("""{ "value": 1 }""", "Missing")]
    [TestCase("""{ "type": "Or" }""", "Unknown type: Or")]
    public void A_condition_of_no_known_type_cannot_be_read(string json, string message) =>
        Assert.That(() => Json.Read<ICondition>(json), Throws.Exception.With.Message.Contains(message));

    static HttpStatusCode Order(Uri shop, string order, string origin, string pack = "welcome_gift")
    {
        using var browser = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        using var request = new HttpRequestMessage(HttpMethod.Post, shop) { Headers = { { "Origin", origin } } };
        request.Content = new FormUrlEncodedContent([new("order", order), new("pack", pack)]);
        return browser.Send(request).StatusCode;
    }
}
