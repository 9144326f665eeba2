using static Velvetine.InterstitialPlacements;

namespace Velvetine.Tests;

public class InterstitialTests
{
    static InterstitialManager Interstitials => Game.AdManager.Interstitials;

    public static InterstitialConfig Rule(string id, int every = 1, int most = -1, int pause = 0) =>
        new() { PlacementId = id, Frequency = every, MaxPerSession = most, CooldownMinutes = pause, ActivationCooldownHours = 0 };

    public static InterstitialAdsConfig Rules(InterstitialConfig rule, int idleSeconds = 0) =>
        new() { InterstitialConfigs = [rule], SecondsToDetectUserAsAFK = idleSeconds };

    [TestCase(2, 3, 0, "-x-x-x--")]
    [TestCase(-1, 2, 0, "xx------")]
    [TestCase(3, -1, 0, "--x--x--")]
    [TestCase(1, -1, 10, "x--x--x-")]
    [TestCase(0, 3, 0, "--------")]
    public void Requests_four_minutes_apart_follow_the_rules_of_their_placement(int every, int most, int pause, string shown)
    {
        using var game = Start(Rule(AfkInterstitial, every, most, pause));
        var results = shown.Select(_ => ShowsAfter(game, TimeSpan.FromMinutes(4)) ? 'x' : '-');
        Assert.That(string.Concat(results), Is.EqualTo(shown));
    }

    [Test]
    public void They_begin_after_a_week_start_anew_with_each_session_and_spare_a_payer()
    {
        using var game = Start(new InterstitialConfig { PlacementId = AfkInterstitial, Frequency = 1, MaxPerSession = 1 });
        Assert.That(ShowsAfter(game, TimeSpan.FromHours(167.9)), Is.False);
        Assert.That(ShowsAfter(game, TimeSpan.FromHours(0.2)));
        Assert.That(ShowsAfter(game, TimeSpan.FromHours(1)), Is.False);

        Restart(game);
        Assert.That(ShowsAfter(game, TimeSpan.Zero));
        Restart(game);
        game.Buy(Shopping.TinyPack);
        Assert.That((ShowsAfter(game, TimeSpan.Zero), Game.NoAdsManager.IsOnOffer), Is.EqualTo((false, false)));
    }

    [Test]
    public void The_reward_screen_counts_its_request_once_and_the_offer_waits_until_the_ceremony_is_over()
    {
        using var game = Start(Rule(ImproveRelationshipInt, every: 2));
        Game.ScreenManager.Show(new DialogRewardScreen(Cast.Character("mei"), LevelReward.Grant()));
        game.Click("reward_collect");
        Game.ScreenManager.Show(new DialogRewardScreen(Cast.Character("mei"), LevelReward.Grant()));
        game.Click("btn_continue");
        game.Wait(2.5);
        Assert.That((game.Sees(nameof(AdvertPanel)), game.Sees("advert_close")), Is.EqualTo((true, false)));

        game.Click("advert_close");
        game.Click("reward_collect");
        game.Expect<NoAdsOfferPopup>();
    }

    [Test]
    public void One_follows_the_end_of_a_session_and_its_reward_and_the_offer_waits_until_the_chat_is_left()
    {
        using var chat = AtTheLastAnswer();
        var game = chat.Device;
        chat.Screen.Runner.OnChoiceAccepted += _ => chat.Screen.Runner.Progress.UpdateProgress(100);
        game.Click(chat.Answers.Single());
        game.Wait(10);
        Assert.That((game.TopScreen is DialogRewardScreen, game.Sees(nameof(AdvertPanel))), Is.EqualTo((true, false)));

        game.Click("reward_collect");
        game.Click("advert_close");
        game.Wait(2);
        Assert.That(game.TopScreen, Is.SameAs(chat.Screen));
        chat.Close();
        game.Expect<NoAdsOfferPopup>();
    }

    [Test]
    public void None_follows_the_end_of_a_session_right_after_a_video()
    {
        using var chat = AtTheLastAnswer();
        var game = chat.Device;
        chat.Screen.Runner.Progress.UpdateProgress(100);
        game.Click("watchAd");
        game.ExpectGone(nameof(DialogRewardScreen));
        game.Click(chat.Answers.Single());
        game.Expect<BlowKissPopover>();
        game.Wait(8);
        Assert.That(game.Sees(nameof(AdvertPanel)), Is.False);
    }

    [Test]
    public void Even_a_payer_gets_one_after_every_third_video_or_after_the_next_when_none_was_loaded()
    {
        using var game = TestGame.Start(new TestSetup
        {
            Adverts = AdvertMode.Normal,
            Sections = [Rules(Rule(ForceInterstitialAfterRV)), new AdManagerConfig()],
        });
        game.Buy(Shopping.TinyPack);
        var state = Game.Storage.GetOrNew<AdPlacement.PlacementState>($".{ForceInterstitialAfterRV}");
        List<int> shown = [];
        for (var number = 1; number <= 6; number++)
        {
            Game.Platform.Adverts.Mode = AdvertMode.Normal;
            var video = Game.AdManager.TryWatchVideo(AdPlacements.AdCarousel);
            if (number == 3)
                Game.Platform.Adverts.Mode = AdvertMode.NoFill;
            game.Hurry(DesktopAdMediation.AdvertSeconds);
            Assert.That(game.Await(video));
            shown.Add(state.ViewedCount);
        }
        Assert.That(shown, Is.EqualTo(new[] { 0, 0, 0, 1, 1, 2 }));
    }

    [Test]
    public void An_idle_player_gets_one_but_not_in_the_store([Values] bool isInStore)
    {
        using var game = TestGame.Start(new TestSetup
        {
            Adverts = AdvertMode.Normal,
            Sections = [Rules(Rule(AfkInterstitial), idleSeconds: 10)],
        });
        if (isInStore)
            StoreScreen.OpenStore(StoreTabId.Gems);
        game.Wait(25);
        Assert.That(game.Sees(nameof(NoAdsOfferPopup)), Is.EqualTo(!isInStore));
    }

    [Test]
    public void The_no_ads_offer_returns_after_a_week_and_ends_with_its_purchase()
    {
        using var game = Start(Rule(AfkInterstitial));
        Game.NoAdsManager.TryShowNoAdsPopup();
        game.Settle();
        game.Kill(after: TimeSpan.FromHours(167.9));
        Assert.That(Game.NoAdsManager.CanShowNoAdsPopup(), Is.False);

        game.Pass(TimeSpan.FromHours(0.2));
        Game.NoAdsManager.TryShowNoAdsPopup();
        game.Click("no_ads_buy");
        game.Click("store_dialog_pay");
        game.ClickOk();
        game.ExpectGone(nameof(NoAdsOfferPopup));
        Assert.That((Game.NoAdsManager.HasNoAdsBeenPaid(), Interstitials.IsInterstitialEnabled()), Is.EqualTo((true, false)));
    }

    /// <summary>Only the end of the session brings an advert.</summary>
    static TestChat AtTheLastAnswer()
    {
        var rules = new InterstitialAdsConfig
        {
            InterstitialConfigs = [Rule(ChatSessionEndedInterstitial), Rule(ImproveRelationshipInt, every: 0)],
        };
        return TestChat.Open("short", setup: new() { Adverts = AdvertMode.Normal, Sections = [rules] }).Answer("Hey!", "Tea?");
    }

    static TestGame Start(InterstitialConfig rule) =>
        TestGame.Start(new TestSetup { Adverts = AdvertMode.Normal, Sections = [Rules(rule)] });

    static void Restart(TestGame game)
    {
        game.Restart();
        Game.Platform.Adverts.Mode = AdvertMode.Normal;
    }

    static bool ShowsAfter(TestGame game, TimeSpan wait)
    {
        game.Pass(wait);
        return game.Await(Interstitials.ShowInterstitial(AfkInterstitial, isNeedToShowNoAdsPopup: false))
            == AdvertisementResult.Success;
    }
}
