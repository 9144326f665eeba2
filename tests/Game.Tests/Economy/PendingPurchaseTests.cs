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
    public void Two_that_are_paid_in_the_same_moment_get_one_thank_you()
    {
        using var game = TestGame.Start();
        foreach (var pack in new[] { SmallPack, TinyPack })
        {
            game.Buy(pack, "store_dialog_pending");
            game.ClickOk();
        }
        game.Pass(DesktopStore.PendingTime);
        game.ClickOk();
        game.Expect($"{Game.Player.Gems}");
        Assert.That((game.TopScreen, Orders.Count), Is.EqualTo((game.Expect<MainScreenVN>(), 2)));
    }

    [Test]
    public void A_payment_that_is_confirmed_by_a_start_counts_for_quests_trophies_passes_and_the_streak()
    {
        using var game = TestGame.Start([
            .. StreakEventTests.Running().Sections,
            QuestTests.Daily((QuestIds.MakeAnyPurchase, 1), (QuestIds.GetMatch, 1)),
            DatingPassTests.With(DatingPassTests.Gems(1), DatingPassTests.Gems(2)),
        ]);
        game.Wait(1.1);
        Game.Platform.Store.Outcome = PurchaseOutcome.Pending;
        Game.EpicCharactersManager.PurchaseCharacter(Character("vera"), withDiamonds: false);
        game.Wait(1);
        game.Kill(after: 2 * DesktopStore.PendingTime);

        Assert.That(Completed(QuestIds.MakeAnyPurchase, QuestIds.GetMatch), Has.All.True);
        Assert.That(Trophies("MakeShopPurchasesAchievement", "GetMatchesAchievement"), Has.All.EqualTo(1));
        Assert.That(Game.DatingPassManager.GetLevel(DatingPassTests.Crush).Index, Is.EqualTo(1));
        Assert.That(Game.EpicRetentionEventManager.Data.questCompleteCount, Is.EqualTo(2));

        static IEnumerable<bool?> Completed(params string[] ids) => ids.Select(id => Game.QuestsManager.FindQuest(id)?.IsCompleted);

        static IEnumerable<float?> Trophies(params string[] ids) =>
            ids.Select(id => Game.AchievementsManager.Find(id)?.CurrentProgress);
    }

    [Test]
    public void A_payment_is_honoured_although_its_product_has_been_replaced_meanwhile([Values] bool isForPass)
    {
        const string Replacement = "com.dunmarch.velvetine.legendary_offer";
        var (passes, streak) = (DatingPassTests.With(DatingPassTests.Gems(1)), new EpicRetentionEventConfig());
        using var game = TestGame.Start([passes, streak, .. TestEvents.Of()]);
        game.ExpectError("already registered"); // no product is without a seller
        game.Wait(1.1);
        Game.Platform.Store.Outcome = PurchaseOutcome.Pending;
        if (isForPass)
            Game.DatingPassManager.PurchaseDatingPass(DatingPassTests.Crush);
        else
            Game.BankController.PurchaseProduct(streak.sku, new("test"));
        game.Wait(1);

        passes.crushPass!.sku = streak.sku = Replacement;
        game.Kill(after: TimeSpan.FromDays(8), meanwhile: () => Game.Platform.RemoteConfig.Publish(isForPass ? passes : streak));
        Assert.That(isForPass ? Game.DatingPassManager.IsPurchased(DatingPassTests.Crush) : Game.EpicRetentionEventManager.Data.streak > 0);
        game.WaitUntil(() => Orders.Single().IsAcknowledged);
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
