using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class StoreTests
{
    [Test]
    public void A_pack_is_bought_from_the_shelf_and_another_tab_of_the_bar_closes_the_store()
    {
        using var game = Enter();

        game.Click("Small");
        game.Click("store_dialog_pay");
        game.ClickOk();
        game.Expect($"{SmallPackGems}");
        game.Click("nav_profile");

        Assert.That(Game.Player.Gems, Is.EqualTo(SmallPackGems));
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
        Assert.That(Sent.Named("shop_opened").Single()["source"], Is.EqualTo("main_navigation_bar"));
    }

    [Test]
    public void Only_neighbouring_small_tiles_share_a_row_and_what_cannot_be_sold_leaves_no_gap()
    {
        List<string> names = ["Tiny", "Small", "Huge", "Nonsense", "UnlimitedSwipesDiscount1", "Big", "Medium", "Mega"];
        var tabs = Enum.GetValues<StoreTabId>().Select(id => new StoreTabConfig(id, names));
        using var game = Enter(new()
        {
            Sections = [new StoreTabsConfig { items = [.. tabs] }],
            Before = _ => Game.Platform.Store.UnknownSkus.Add("com.orvelle.mirevale.big_diamond_pack"),
        });
        game.ExpectError("big_diamond_pack");

        var rows = game.Expect<StoreTab>().GetAll<StoreRow>().Select(row => string.Join('+', row.Children));

        Assert.That(rows, Is.EqualTo(new[] { "Tiny+Small", "Huge", "Medium", "Mega" }));
    }

    [TestCase("$4.99", 4.99f, 50, "$9.99")]
    [TestCase("4,99 €", 4.99f, 50, "9.99 €")]
    [TestCase("$5", 5f, 50, "$9.99")]
    [TestCase("$4.99", 4.99f, 0, null)]
    [TestCase("$4.99", 4.99f, 100, null)]
    public void A_discount_shows_the_old_price(string price, float amount, float discount, string? expected)
    {
        using var game = TestGame.Start();
        var product = new BankProduct("sku", ProductType.Consumable, "", price, amount * 1e6f);
        Assert.That(StorePurchaseItem.OldPrice(product, discount), Is.EqualTo(expected));
    }

    [Test]
    public void Free_gems_are_given_once_and_the_badge_falls_with_each()
    {
        using var game = Enter(new() { Adverts = AdvertMode.Normal });
        var (open, shut) = Game.RewardController.IsRewardReadyCheck(BonusType.Daily) ? ("Daily", "Night") : ("Night", "Daily");
        var badge = game.Expect<StoreScreen>().GetAll<TabToggle>().ElementAt(1).Badge;
        game.WaitUntil(() => badge.Count == 2);

        foreach (var tile in new[] { shut, open, open })
            game.Click(tile);
        Assert.That((Game.Player.Gems, badge.Count), Is.EqualTo((10, 1)));

        game.Click("FreeGems");
        game.WaitUntil(() => badge.Count == 0);
        game.Click("FreeGems");
        game.Pass(TimeSpan.FromMinutes(2));
        game.Click("FreeGems");
        Assert.That(Sent.Named("rewarded_video_show_requested"), Has.Count.EqualTo(1));
        game.Kill();
        Assert.That(Game.Player.Gems, Is.EqualTo(15));
        Assert.That(Game.AdManager.IsPlacementReady(AdPlacements.Store), Is.False);
    }

    [Test]
    public void A_new_VIP_loses_the_offer_and_collects_ten_times_the_bonus()
    {
        using var game = Enter();
        game.Click("store_tab_deals");
        game.Expect("Vip");

        game.Buy(VipDay);
        game.Expect<GoldVipStatusReceivedPopup>();
        game.Click("reward_collect");
        game.ExpectGone("Vip");
        var before = Game.Player.Gems;
        game.Click("store_tab_gems");
        game.Click(Game.RewardController.IsRewardReadyCheck(BonusType.Daily) ? "Daily" : "Night");

        Assert.That(Game.Player.Gems - before, Is.EqualTo(100));
    }

    [Test]
    public void Leaving_offers_a_video_but_not_twice_in_a_row()
    {
        using var game = Enter(new() { Adverts = AdvertMode.Normal });
        Game.Player.SetDailyBonusCollected(Game.TimeManager.Now, BonusType.Daily);
        game.Click("nav_swipes");
        game.Expect<DontMissOutPopup>();
        game.Click("close");
        game.Click("nav_store");
        game.Click("nav_swipes");
        game.Wait(0.5);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());

        game.Pass(TimeSpan.FromMinutes(Game.GameBalance.AdsConfig.ExitStorePopupCooldownMinutes + 1));
        game.Click("nav_store");
        game.Click("nav_swipes");
        game.Click("ads_watch");
        game.ExpectGone(nameof(DontMissOutPopup));
        Assert.That(Game.Player.Gems, Is.EqualTo(10));
    }

    [Test]
    public void One_popup_at_most_comes_in_a_visit([Values] bool hasGreeted)
    {
        using var game = Enter(new() { Adverts = AdvertMode.Normal, Shipped = [FirebaseNames.CashbackOfferConfig] });
        Game.Player.SetDailyBonusCollected(Game.TimeManager.Now, BonusType.Daily);
        game.Pass(TimeSpan.FromDays(7));
        if (hasGreeted)
            Game.ScreenManager.ShowUnasked(() => new DoubleOfferPopup())!.CloseScreen();
        game.Click("nav_swipes");
        if (!hasGreeted)
            game.Expect<GuaranteedCashbackOfferPopup>().CloseScreen();
        game.Wait(2);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
    }

    [Test]
    public void Missing_gems_are_bought_in_the_mini_store_and_then_pay_for_the_tickets()
    {
        using var game = Enter();
        Game.Player.Gems = 200;
        game.Click("store_tab_tickets");

        game.Click("PhotoBundle");
        Assert.That(game.TopScreen, Is.InstanceOf<StoreScreen>(), "only the stub buys");
        game.Click("PhotoBundle/buy");
        game.Expect("460");
        Assert.That(Game.CurrenciesManager.GetAmount(CurrencyType.PhotoTickets), Is.Zero);
        game.Click("MinistorePopup/Small");
        game.Click("store_dialog_pay");
        game.ClickOk();
        game.Expect("ministore_enough");
        game.Click("MinistorePopup/close");
        game.Click("PhotoBundle/buy");
        game.Kill();

        Assert.That(Game.Player.Gems, Is.EqualTo(90));
        Assert.That(Game.CurrenciesManager.GetAmount(CurrencyType.HotPhotoTickets), Is.EqualTo(60));
        Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(12).Within(0.1));
    }

    [Test]
    public void Every_shipped_window_sells_its_currency_and_leads_to_its_tab([Values] bool remindsOfWebShop)
    {
        using var game = TestGame.Start(WebShop(remindsOfWebShop));
        Game.TopUpsManager.ShowTopUpReminderPopupIfNeed();
        if (remindsOfWebShop)
            game.Click("close");

        foreach (var currency in Enum.GetValues<CurrencyType>().Where(currency => MinistorePopup.GetConfigId(currency) != null))
        {
            MinistorePopup.ShowShortfall(currency, 7, new());
            var goods = game.Expect<MiniStore>().GetAll<CurrencyItem>().Select(item => item.Reward.currency);
            Assert.That(goods, Does.Contain(currency));

            var (tab, button) = Game.GameBalance.StorePopupConfig.GetPopupSettings(currency);
            game.Click(button!);
            Assert.That(game.Expect<StoreScreen>().GetActualTab(), Is.EqualTo(tab), $"{currency}");
        }
        game.Click("back");
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
    }

    [Test]
    public void The_web_shop_is_introduced_once_and_then_has_a_tile_on_the_shelf_and_in_the_mini_store()
    {
        using var game = Enter(new() { Sections = [WebShop(reminds: true)] });
        game.Click("topup_visit");
        game.Click("TopUpGemsReminderPlate");
        game.Click("nav_profile");
        game.Click("nav_store");
        MinistorePopup.ShowShortfall(CurrencyType.GoldenTicketTier1, 1, new());
        game.Click("MinistorePopup/TopUpContentReminderPlate");

        Assert.That(Sent.Named("topup_link").Select(sent => sent["source"]),
            Is.EqualTo(["top_up_popup", "top_up_gems_plate", "top_up_content_plate"]));
        Assert.That(Game.Platform.Links.Opened, Has.Count.EqualTo(3).And.All.EqualTo(Game.TopUpsManager.ShowcaseUrl));
    }

    [TestCase("file:///bin/sh")]
    [TestCase("calc.exe")]
    public void A_configured_address_that_is_no_web_page_is_not_opened(string address)
    {
        var config = WebShop(reminds: true);
        config.showcaseUrl = address;
        using var game = Enter(new() { Sections = [config] });
        game.ExpectError(address);

        game.Click("topup_visit");
        Assert.That(Game.Platform.Links.Opened, Is.Empty);
    }

    [Test]
    public void What_can_be_had_only_once_leaves_the_shelf()
    {
        using var game = Enter();
        game.Click("store_tab_deals");

        game.Click("UltraLavishPack");
        game.Click("store_dialog_pay");
        game.ClickOk();

        game.ExpectGone("UltraLavishPack");
        Assert.That(game.Sees("UnlimitedSwipes"), Is.False);
        Assert.That(Game.UnlimitedSwipesManager.HasUnlimitedSwipesBeenPaid);
    }

    [Test]
    public void The_end_of_a_booster_offers_more_until_there_is_one()
    {
        using var game = TestGame.Start();
        Game.Player.Gems = 660;
        Game.BoosterManager.AddBoosterTime(1, showTutorialOnFirstBoosterCollected: false, "test");

        game.Pass(TimeSpan.FromHours(2));

        game.Click("BoosterExpiredPopup/PhotoBundle/buy");
        game.ExpectGone(nameof(BoosterExpiredPopup));
    }

    static TopUpsConfig WebShop(bool reminds)
    {
        var config = ConfigToolHelper.ReadDefault<TopUpsConfig>()!;
        config.isAndroidReminderEnabled = reminds;
        return config;
    }

    static TestGame Enter(TestSetup? setup = null)
    {
        var game = TestGame.Start(setup ?? new());
        game.Click("nav_store");
        return game;
    }
}
