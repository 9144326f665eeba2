using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class PurchaseFlowTests
{
    static BankController Bank => Game.BankController;

    [Test]
    public void A_pack_is_granted_whatever_a_listener_does_and_flies_in_after_the_thanks()
    {
        using var game = TestGame.Start();
        game.ExpectError("a broken listener");
        var heard = new List<string>();
        Bank.OnPurchaseSuccessReceived += _ => throw new InvalidOperationException("a broken listener");
        Bank.OnPurchaseSuccessReceived += data => heard.Add(data.Purchase.TryParsePayload(out string[]? ids) ? ids[0] : "");
        Bank.OnPurchaseSuccessPopupClosed += _ => heard.Add("closed");

        game.Buy(TinyPack, payload: """["mei"]""");
        game.ExpectPopup(UniversalPopUpView.SuccessfulPurchasePopup);
        game.ClickOk();
        game.Expect("200");

        Assert.That(heard, Is.EqualTo(["mei", "closed"]));
        Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(48).Within(0.1));
        Assert.That((Game.Player.Gems, Game.Player.HasPaidTimes, Game.Player.MaxPayment), Is.EqualTo((200, 1, 1.99f)));
        Assert.That(Sent.Named("purchase_ok").Single()["source"], Is.EqualTo("test"));
    }

    [TestCase("cancel_button", null, 0)]
    [TestCase("store_dialog_fail", "6", 0)]
    [TestCase("store_dialog_pending", "1000", SmallPackGems)]
    public void An_unpaid_purchase_ends_empty_and_only_a_pending_one_brings_goods_later(string button, string? code, int later)
    {
        using var game = TestGame.Start();
        var ends = 0;
        Bank.OnAnyPurchaseEnded += _ => ends++;

        game.Buy(SmallPack, button);
        Assert.That((ends, Game.Player.Gems, Game.UIBlocker.IsBlockerActive), Is.EqualTo((1, 0, false)));
        if (code is null)
            Assert.That(Game.ScreenManager.HasActivePopups(), Is.False);
        else
            game.Expect("purchase_error_body".Localize("code", code));

        game.Restart(after: DesktopStore.PendingTime);
        Assert.That(Game.Player.Gems, Is.EqualTo(later));
        Assert.That(Sent.Named("purchase_ok").Select(sent => sent["source"]), Has.All.EqualTo("store_after_restart"));
        Assert.That(Game.ScreenManager.HasActivePopups(), Is.False);
    }

    [Test]
    public void The_thanks_stay_in_front_of_a_chat_that_was_still_loading()
    {
        using var game = TestGame.Start();
        Game.ChatsManager.InitChat("mei");
        var opening = ChatScreen.LoadAndOpen(Cast.Character("mei"), source: null);
        Store.ShowThanks(UniversalPopUpView.SuccessfulPurchasePopup, Payout.Gems(20), onLanded: null);
        game.Await(opening);
        game.ClickOk();
        game.WaitUntil(() => game.TopScreen is ChatScreen, "the chat to be on top");
    }

    [Test]
    public void The_store_is_not_asked_while_the_upload_hangs()
    {
        using var game = TestGame.Start();
        game.Server.Delays("sync/setPartialState", TimeSpan.FromSeconds(18));
        Game.Player.Name = "Ada";

        Bank.PurchaseProduct(SmallPack, new("test"));
        game.ExpectPopup(UniversalPopUpView.BankConnectionErrorPopup);
        game.Wait(5);
        Assert.That((Bank.IsAnyPurchaseInProcessing, Game.UIBlocker.IsBlockerActive), Is.EqualTo((false, false)));
        Assert.That(Sent.Named("purchase_try"), Is.Empty);
    }

    [Test]
    public void A_product_without_goods_stays_with_the_store_until_a_version_can_grant_it()
    {
        using var game = TestGame.Start(new StoreItemsConfig());
        game.ExpectError(SmallPack);

        game.Buy(SmallPack);
        game.ExpectPopup(UniversalPopUpView.FailedPurchasePopup);
        Assert.That((Game.Player.HasPaidTimes, Game.Platform.Store.Orders.Single().IsAcknowledged), Is.EqualTo((0, false)));

        game.Restart(meanwhile: () => Game.Platform.RemoteConfig.Publish(ConfigToolHelper.ReadDefault<StoreItemsConfig>()!));
        Assert.That(Game.Player.Gems, Is.EqualTo(SmallPackGems));
    }

    [Test]
    public void A_payment_is_not_used_up_by_a_pack_whose_days_have_left_the_settings()
    {
        using var game = TestGame.Start(new ProlongedOfferConfig());
        game.ExpectError("prolonged_small");
        game.Buy("com.dunmarch.velvetine.prolonged_small");
        game.ExpectPopup(UniversalPopUpView.FailedPurchasePopup);
        Assert.That(Game.Platform.Store.Orders.Single().IsAcknowledged, Is.False);
    }

    [Test]
    public void Start_up_gives_up_on_one_unknown_product_after_three_questions()
    {
        using var game = TestGame.Start(new TestSetup { Before = _ => Game.Platform.Store.UnknownSkus.Add(TinyPack) });
        game.ExpectError(TinyPack);

        Assert.That(Sent.Named("bank_init_try"), Has.Count.EqualTo(3));
        Assert.That(Sent.Named("bank_init_warn").Single()["invalid_products_count"], Is.EqualTo("1"));
        Assert.That((Bank.GetProduct(TinyPack), Bank.GetProduct(SmallPack)?.Price), Is.EqualTo(((BankProduct?)null, "$4.99")));
    }

    [Test]
    public void Start_up_waits_for_a_store_that_does_not_answer()
    {
        using var game = TestGame.Start(
            new TestSetup { WaitsForStart = false, Before = _ => Game.Platform.Store.IsAvailable = false });
        game.ExpectPopup(UniversalPopUpView.StoreLoginErrorPopup);
        game.Wait(10);
        Assert.That(Sent.Named("bank_init_try"), Has.Count.EqualTo(3));

        Game.Platform.Store.IsAvailable = true;
        game.ClickOk();
        game.WaitForStart();
        Assert.That(Bank.IsReady());
    }

    [Test]
    public void Roubles_are_paid_in_the_web_view_which_sells_only_consumables()
    {
        using var game = TestGame.Start(new TestSetup { Before = _ => Game.Platform.Store.Currency = "rub" });
        Assert.That(Bank.GetProduct(VipDay), Is.Not.Null);
        Bank.PurchaseProduct(VipDay, new("test"));
        game.ExpectPopup(UniversalPopUpView.PurchaseNotAvailablePopup);
        game.ClickOk();

        game.Buy(SmallPack);
        Assert.That(Sent.Named("webview_purchase_received").First()["af_revenue"], Is.EqualTo("499 RUB"));
        Assert.That(Game.Player.Gems, Is.EqualTo(SmallPackGems));
    }

    [TestCase("en", "$5", "$3.33")]
    [TestCase("en", "1 299,00 RUB", "3.33 RUB")]
    [TestCase("de", "4,99 €", "3,33 €")]
    public void Another_amount_keeps_the_currency_sign_in_its_place(string language, string price, string expected)
    {
        using var game = TestGame.Start(new TestSetup { Language = language });
        Assert.That(new BankProduct("", default, "", price, 0).PriceWith(3.33), Is.EqualTo(expected));
    }
}
