using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

/// <summary>The double and the cashback offer, which put the shelf's own packs on better terms and exclude each other.</summary>
public class PackOfferTests
{
    const string MediumPack = "com.orvelle.mirevale.medium_diamond_pack", BigPack = "com.orvelle.mirevale.big_diamond_pack";

    public static DoubleOfferConfig DoubleOn => new() { isEnabled = true, promotionItemsSku = [SmallPack] };
    public static CashbackOfferConfig CashbackOn => new() { isEnabled = true };

    static DoubleOfferManager Double => Game.DoubleOfferManager;
    static CashbackOfferManager Cashback => Game.CashbackOfferManager;

    [Test]
    public void After_the_first_wait_the_store_opens_with_packs_that_each_pay_twice_once()
    {
        using var game = TestGame.Start(DoubleOn);
        Assert.That(StartsAfter(game, TimeSpan.FromMinutes(29)), Is.False);
        Assert.That(StartsAfter(game, TimeSpan.FromMinutes(2)));
        Assert.That(Double.GetTimer().TotalMinutes, Is.EqualTo(120).Within(1));

        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        game.Click("SmallCoupon");
        game.ClickOk();
        game.Expect(1100.Grouped());
        Assert.That((game.TopScreen is StoreScreen, game.All<Tag>().Count(IsDoubleTag)), Is.EqualTo((true, 2)));

        foreach (var tile in new[] { "Small", "Medium" })
        {
            game.Click(tile);
            game.ClickOk();
        }
        Game.Platform.Store.Outcome = PurchaseOutcome.Ask;
        game.Buy(BigPack);
        Assert.That(Game.Player.Gems, Is.EqualTo(3 * 550 + 2 * 1150 + 2400), "only the payload doubles");

        game.Kill();
        game.Buy(BigPack, payload: DoubleOfferManager.GetPayload());
        Assert.That(Double.IsEventActualNow(), Is.False, "every pack has been bought");
        Assert.That(StartsAfter(game, TimeSpan.FromHours(167)), Is.False);
        Assert.That(StartsAfter(game, TimeSpan.FromHours(2)));
    }

    [Test]
    public void Its_plate_opens_the_offer_above_a_chat_as_well()
    {
        using var game = TestGame.Start(DoubleOn);
        Assert.That(StartsAfter(game, TimeSpan.FromHours(1)));
        game.CloseTopScreen();
        TestChat.Open(game);
        Game.ScreenManager.CreateScreen<ShowcaseScreen>();
        game.Click("showcase_tab_offers");
        game.Click("DoubleOfferShowcasePlate/buy");
        game.Expect<DoubleOfferPopup>();
    }

    [Test]
    public void A_purchase_restarts_the_wait_and_one_begun_in_the_period_is_doubled_after_it()
    {
        using var game = TestGame.Start(DoubleOn);
        game.Buy(SmallPack);
        Assert.That(StartsAfter(game, TimeSpan.FromHours(167)), Is.False);
        Assert.That(StartsAfter(game, TimeSpan.FromHours(2)));

        game.Click("SmallCoupon");
        game.Click("store_dialog_pending");
        game.Kill(TimeSpan.FromHours(3));
        game.WaitUntil(() => Game.Player.Gems > 550);
        Assert.That((Game.Player.Gems, Double.IsEventActualNow()), Is.EqualTo((3 * 550, false)));
    }

    [Test]
    public void Leaving_the_store_opens_the_window_and_its_plan_pays_day_by_day_after_it()
    {
        using var game = TestGame.Start(CashbackOn);
        Assert.That(OpensAfter(game, TimeSpan.FromHours(59)), Is.False);
        Assert.That(OpensAfter(game, TimeSpan.FromHours(2)));
        game.Click("SmallCoupon");
        game.Click("store_dialog_pay");
        game.ClickOk();
        game.Click("ShopWithCashbackOfferPopup/reward_collect");
        Assert.That(Game.Player.Gems, Is.EqualTo(550 + 184));
        Assert.That(Cashback.CollectReward().IsEmpty);
        Assert.That(new[] { SmallPack, MediumPack }.Where(Cashback.IsOfferItemAvailable), Is.EqualTo(new[] { MediumPack }));
        Assert.That((Cashback.GetNextReward().Amount, Cashback.GetRemainingReward().Amount), Is.EqualTo((183, 366)));

        game.Kill(TimeSpan.FromDays(5));
        Assert.That(Cashback.GetUpdater(), Is.EqualTo(1), "one claim waits, however many gems it brings");
        Game.ScreenManager.CreateScreen<ShowcaseScreen>();
        game.Click("showcase_tab_offers");
        game.Click("CashbackOfferShowcasePlate/buy");
        game.Click("reward_collect");
        game.ExpectGone("ShopWithCashbackOfferPopup");
        game.ExpectGone("CashbackOfferShowcasePlate");
        Assert.That((Game.Player.Gems, Cashback.HasPlanFor(SmallPack)), Is.EqualTo((2 * 550, false)));
    }

    [Test]
    public void A_purchase_begun_in_the_window_is_paid_back_although_it_is_confirmed_after_it()
    {
        using var game = TestGame.Start(CashbackOn);
        Assert.That(OpensAfter(game, TimeSpan.FromHours(61)));
        game.Click("SmallCoupon");
        game.Click("store_dialog_pending");
        game.Kill(TimeSpan.FromHours(3));
        game.WaitUntil(() => Game.Player.Gems > 0);
        game.Buy(MediumPack);
        Assert.That(new[] { SmallPack, MediumPack }.Where(Cashback.HasPlanFor), Is.EqualTo(new[] { SmallPack }));
    }

    [Test]
    public void Neither_starts_while_the_other_runs_and_a_tile_follows_whichever_does()
    {
        using var game = TestGame.Start(DoubleOn, CashbackOn);
        Assert.That(StartsAfter(game, TimeSpan.FromHours(61)));
        Assert.That(OpensAfter(game, TimeSpan.Zero), Is.False);
        Assert.That(OpensAfter(game, TimeSpan.FromHours(3)));

        game.Pass(TimeSpan.FromHours(2));
        game.Pass(TimeSpan.FromHours(165.5));
        Assert.That(OpensAfter(game, TimeSpan.Zero));
        Assert.That(StartsAfter(game, TimeSpan.FromMinutes(45)), Is.False);
        game.Click("Small/cashback_offer_tag");
        game.Click("GuaranteedCashbackOfferPopup/popup_OK_button");
        game.Pass(TimeSpan.FromMinutes(30));
        game.ExpectGone("cashback_offer_tag");
        Assert.That(StartsAfter(game, TimeSpan.Zero));
    }

    [Test]
    public void The_super_sale_holds_both_back()
    {
        var sale = TestEvents.Running(GameEventIds.SuperSaleLiveOps, forHours: 100);
        using var game = TestGame.Start([.. sale, DoubleOn, CashbackOn]);
        Assert.That(StartsAfter(game, TimeSpan.FromHours(61)), Is.False);
        Assert.That(OpensAfter(game, TimeSpan.Zero), Is.False);
    }

    [Test]
    public void Neither_begins_while_the_store_knows_none_of_its_packs()
    {
        using var game = TestGame.Start(new TestSetup
        {
            Sections = [DoubleOn, CashbackOn],
            Before = _ => Game.Platform.Store.UnknownSkus.UnionWith([SmallPack, MediumPack, BigPack]),
        });
        game.ExpectError("_diamond_pack");
        Assert.That(StartsAfter(game, TimeSpan.FromHours(61)), Is.False);
        Assert.That(OpensAfter(game, TimeSpan.Zero), Is.False);
    }

    static bool IsDoubleTag(Tag tag) => tag.Label.LocKey == "double_offer_tag";

    static bool StartsAfter(TestGame game, TimeSpan wait)
    {
        OpenStoreAfter(game, wait);
        return game.TopScreen is DoubleOfferPopup;
    }

    static bool OpensAfter(TestGame game, TimeSpan wait)
    {
        OpenStoreAfter(game, wait);
        Game.ScreenManager.FindScreen<StoreScreen>()!.CloseScreen();
        game.Wait(0.5);
        return game.TopScreen is GuaranteedCashbackOfferPopup;
    }

    /// <summary>Whatever is open goes without a word, so that leaving it starts nothing.</summary>
    static void OpenStoreAfter(TestGame game, TimeSpan wait)
    {
        while (game.TopScreen is { } top and not MainScreenVN)
            Game.ScreenManager.CloseScreen(top);
        game.Pass(wait);
        StoreScreen.OpenStore(StoreTabId.Gems);
        game.Wait(0.5);
    }
}
