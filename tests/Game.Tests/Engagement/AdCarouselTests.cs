namespace Velvetine.Tests;

public class AdCarouselTests
{
    static AdCarouselManager Carousel => Game.AdCarouselManager;

    /// <summary>x claimed, o selected, - to come.</summary>
    static string Row =>
        string.Concat(Carousel.GetCarouselItems().Select(item => item.isClaimed ? 'x' : item.isSelected ? 'o' : '-'));

    [Test]
    public void The_row_is_taken_ticket_by_ticket_ends_in_silver_and_is_new_at_midnight()
    {
        using var game = Start(items: 2);
        AdCarouselScreen.Enter();
        game.Click("reward_collect");
        game.Wait(3);
        Assert.That((Row, Game.Player.Gems, game.Sees("ads_watch_and_collect")), Is.EqualTo(("xo-", 10, false)));

        game.Pass(TimeSpan.FromSeconds(58));
        game.Click("ads_watch_and_collect");
        game.Click("advert_close");
        game.Click("ads_watch_and_collect");
        game.Click("carousel_activate");
        game.Click("carousel_awesome");
        Assert.That((Row, Game.Player.Gems, Game.BenefitsManager.IsSilverVip), Is.EqualTo(("xxx", 30, true)));
        Assert.That(Carousel.ClaimSelectedItem().IsEmpty);

        game.Pass(Carousel.TimeToReset);
        game.Expect("reward_collect");
        Assert.That(Row, Is.EqualTo("o--"));
    }

    [Test]
    public void A_video_that_runs_past_midnight_pays_its_own_ticket_and_none_of_the_new_day()
    {
        using var game = Start(items: 2);
        AdCarouselScreen.Enter();
        game.Click("reward_collect");
        game.Pass(Carousel.TimeToReset - TimeSpan.FromSeconds(5));
        game.Click("ads_watch_and_collect");
        game.Pass(TimeSpan.FromSeconds(5));
        game.Settle();
        Assert.That((Row, Game.Player.Gems), Is.EqualTo(("o--", 30)));
    }

    [TestCase(1, 3, "xo--")]
    [TestCase(2, 1, "xo")]
    [TestCase(3, 4, "xxxo-")]
    [TestCase(4, 5, "xxxx")]
    public void A_saved_day_goes_on_with_whatever_row_the_settings_now_have(int claims, int itemsNow, string row)
    {
        using var game = Start(items: 3);
        for (var i = 0; i < claims; i++)
        {
            game.Pass(Carousel.WaitLeft);
            Carousel.ClaimSelectedItem();
        }

        Game.Platform.RemoteConfig.Publish(Config(itemsNow));
        game.Kill();
        Assert.That(Row, Is.EqualTo(row));
    }

    [Test]
    public void A_player_who_becomes_a_vip_gets_the_loot_box_instead()
    {
        using var game = Start(items: 1);
        Carousel.ClaimSelectedItem();
        AdCarouselScreen.Enter();
        game.Buy(Shopping.VipDay);
        game.Click("BoosterInfoPopup/reward_collect");
        game.Expect("carousel_loot_box");

        game.Click("AdCarouselScreen/reward_collect");
        game.Click("AnimatedRewardPopup/reward_collect");
        Assert.That((Row, Game.CurrenciesManager.GetAmount(CurrencyType.PhotoTickets)), Is.EqualTo(("xx", 20)));
    }

    [Test]
    public void Whoever_has_been_there_needs_no_introduction_not_even_one_that_waits()
    {
        using var game = Start(items: 1);
        Game.UIBlocker.Block(this);
        Assert.That(Carousel.ShowIntroductoryPopupIfNeed(), Is.Null);
        AdCarouselScreen.Enter();
        game.Wait(1);
        game.CloseTopScreen();

        Game.UIBlocker.Unblock(this);
        game.Wait(2);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
        Assert.That(Carousel.ShowIntroductoryPopupIfNeed(), Is.Null);
    }

    [TestCase(0f, 2)]
    [TestCase(0.2f, 2)]
    [TestCase(0.45f, 3)]
    [TestCase(1f, 5)]
    public void The_loot_box_is_walked_from_its_rarest_prize(float draw, int tenths)
    {
        var config = new AdCarouselConfig();
        var loot = config.adsCarouselLootBoxConfig.itemConfigs;
        foreach (var share in new[] { 5, 2, 3 })
            loot.Add(new() { reward = new(CurrencyType.Gems, share), dropChance = share / 10f });
        Assert.That(config.LootAt(draw)?.amount, Is.EqualTo(tenths));
    }

    internal static AdCarouselConfig Config(int items) => new()
    {
        appInstallLaunchDelayHours = 0,
        adsCarouselLootBoxConfig = { itemConfigs = [new() { reward = new(CurrencyType.PhotoTickets, 20), dropChance = 1 }] },
        adsCarouselItemConfigs = [.. Enumerable.Range(1, items).Select(Item)],
    };

    static AdCarouselConfig.AdsCarouselItemConfig Item(int number) => new("", new(CurrencyType.Gems, 10 * number), number == 1);

    static TestGame Start(int items) => TestGame.Start(new TestSetup { Adverts = AdvertMode.Normal, Sections = [Config(items)] });
}
