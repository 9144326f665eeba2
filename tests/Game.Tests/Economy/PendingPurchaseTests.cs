using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class PendingPurchaseTests
{
    const string Lavish = UnlimitedSwipesManager.UltraLavishPackSku, Perpetual = PerpetualSubscriptionManager.SubscriptionSku;

    static List<StoreOrder> Orders => Game.Platform.Store.Orders;

    [TestCase(VipMonth, VipMonth, true)]
    [TestCase(VipDay, Perpetual, true)]
    [TestCase(UnlimitedSwipesManager.UnlimitedSwipesSku, Lavish, true)]
    [TestCase(Lavish, VipDay, false)]
    [TestCase(SmallPack, SmallPack, false)]
    public void What_nobody_needs_twice_is_not_sold_while_its_payment_is_pending(string first, string second, bool isRefused)
    {
        using var game = TestGame.Start();
        game.Buy(first, "store_dialog_pending");
        game.Restart();

        Game.BankController.PurchaseProduct(second, new("test"));
        game.Expect(isRefused ? "payment_under_way".Localize() : "store_dialog_pay");
    }

    [Test]
    public void A_character_is_paid_for_once_whichever_product_is_chosen_and_others_stay_on_sale()
    {
        using var game = TestGame.Start();
        Game.MainNavigationBar.ToProfile(); // the deck would close the offer
        game.Settle();
        Game.ScreenManager.Show(EpicCharacterOfferScreen.For(Character("vera")));
        game.Click("epic_offer_buy");
        game.Click("store_dialog_pending");
        game.ClickOk();

        game.Click("epic_offer_gems");
        game.Click("epic_offer_buy");
        game.ExpectPopup(UniversalPopUpView.PurchaseNotAvailablePopup);
        game.ClickOk();

        Game.EpicCharactersManager.PurchaseCharacter(Character("viktor"), withDiamonds: false);
        game.Click("cancel_button");
        game.Pass(DesktopStore.PendingTime);
        Assert.That(Game.EpicCharactersManager.ContainsInPurchasedCharacters("vera"));
        Assert.That(Orders, Has.Count.EqualTo(1));
    }

    [Test]
    public void A_payment_that_arrives_during_a_conflict_is_in_whichever_save_is_chosen([Values("local", "server")] string card)
    {
        using var game = StartBeforeAConflict();
        game.Buy(SmallPack, "store_dialog_pending");
        game.ClickOk();
        LetTheServerDiverge(game);
        game.Progress("Ada");
        game.Expect<ConflictsResolutionPopup>();

        game.Pass(DesktopStore.PendingTime);
        game.ClickOk();
        Choose(game, card);

        game.WaitUntil(() => Orders.Single().IsAcknowledged);
        Assert.That((Game.Player.Gems, game.PlayerOnServer.Gems), Is.EqualTo((SmallPackGems, SmallPackGems)));
    }

    [Test]
    public void A_web_payment_whose_upload_meets_a_conflict_is_in_whichever_save_is_chosen(
        [Values("local", "server")] string card)
    {
        using var game = StartBeforeAConflict();
        LetTheServerDiverge(game);
        game.Server.AddPayment(Payload(gems: 100));

        Game.TopUpsManager.GetTopUps().Forget();
        game.Expect<ConflictsResolutionPopup>();
        Choose(game, card);

        game.WaitUntil(() => game.Server.Profiles.Single().ConsumedPaymentIds.Count == 1, timeout: 60);
        Assert.That((Game.Player.Gems, game.PlayerOnServer.Gems), Is.EqualTo((100, 100)));
    }

    static TestGame StartBeforeAConflict()
    {
        var game = TestGame.Start();
        game.ExpectError("[Sync.");
        game.ProgressAndUpload("Grace");
        return game;
    }

    /// <summary>A save of another install, which no rule can rank against this one.</summary>
    static void LetTheServerDiverge(TestGame game) =>
        game.EditPlayerOnServer(player => player.InstallDate = new(2020, 1, 1));

    static void Choose(TestGame game, string card)
    {
        game.Click(card);
        if (card == "server")
            game.ExpectReload(game.ClickOk);
    }
}
