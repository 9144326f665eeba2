using static Velvetine.AdvertisementResult;

namespace Velvetine.Tests;

public class AdvertTests
{
    static AdManager Ads => Game.AdManager;

    [TestCase(AdvertMode.Normal, false, Success)]
    [TestCase(AdvertMode.Normal, true, Canceled)]
    [TestCase(AdvertMode.NoReward, false, Canceled)]
    [TestCase(AdvertMode.NoFill, false, NotAvailable)]
    [TestCase(AdvertMode.Fail, false, Failure)]
    [TestCase(AdvertMode.NoClose, false, Success)]
    [TestCase(AdvertMode.NoClose, true, Canceled)]
    [TestCase(AdvertMode.Emulator, false, Success)]
    [TestCase(AdvertMode.Emulator, true, Canceled)]
    public void A_request_is_answered_once_and_only_a_watched_video_counts(
        AdvertMode mode, bool leaves, AdvertisementResult expected)
    {
        using var game = TestGame.Start(new TestSetup { Adverts = mode });

        var video = Ads.ShowRewardedVideo(AdPlacements.Store, shouldShowUnavailableAdsPopup: true);
        if (leaves)
            game.Click("advert_close");
        game.WaitUntil(() => video.IsCompleted);
        game.Pass(TimeSpan.FromSeconds(10));

        Assert.That(video.Result, Is.EqualTo(expected));
        Assert.That(Game.UIBlocker.IsBlockerActive, Is.False);
        Assert.That(Ads.GetPlacement(AdPlacements.Store)!.State.ViewedCount, Is.EqualTo(expected == Success ? 1 : 0));
        Assert.That(game.TopScreen is UnavailableAdsPopup, Is.EqualTo(expected is NotAvailable or Failure));
    }

    [Test]
    public void A_press_on_the_close_button_that_comes_just_after_the_end_opens_nothing_below_it()
    {
        using var game = Start();
        var video = Ads.ShowRewardedVideo(AdPlacements.Store);
        var close = game.Expect("advert_close").Center;
        game.WaitUntil(() => video.IsCompleted);
        game.ClickAt(close);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
    }

    [Test]
    public void Requests_that_cannot_be_served_leave_the_running_video_alone()
    {
        using var game = Start();
        game.ExpectError("Cannot find placement Nowhere");

        var videos = Task.WhenAll(
            new[] { AdPlacements.Store, AdPlacements.Store, "Nowhere" }.Select(id => Ads.ShowRewardedVideo(id)));
        Assert.That(Game.UIBlocker.IsBlockerActive);
        game.WaitUntil(() => videos.IsCompleted);

        Assert.That(videos.Result, Is.EqualTo(new[] { Success, AlreadyShowing, Failure }));
    }

    [Test]
    public void Rewards_repeat_and_limits_hold_over_a_restart_until_midnight()
    {
        using var game = Start(new AdManager.Config
        {
            Configs = [new()
            {
                Segments = ["Default"],
                MaxPerDay = 4,
                Placements = [new() { Name = "Store", MaxPerDay = 3, Rewards = [5, 10] }, new() { Name = "BlowAKiss" }],
            }],
        });

        foreach (var reward in new[] { 5, 10, 5 })
        {
            Assert.That(Ads.GetReward(AdPlacements.Store), Is.EqualTo(reward));
            Watch(game, AdPlacements.Store);
        }
        Assert.That(Ads.GetReward(AdPlacements.Store), Is.EqualTo(5), "the next is tomorrow's first");
        Assert.That(Ready(), Is.EqualTo(new[] { AdPlacements.BlowAKiss }));
        Watch(game, AdPlacements.BlowAKiss);
        game.Restart();
        Assert.That(Ready(), Is.Empty);

        game.Pass(Ads.GetCooldownTimeLeft(AdPlacements.Store) + TimeSpan.FromSeconds(1));
        Assert.That(Game.TimeManager.UtcNow.TimeOfDay, Is.LessThan(TimeSpan.FromSeconds(5)));
        Assert.That(Ready(), Is.EqualTo(new[] { AdPlacements.Store, AdPlacements.BlowAKiss }));
        Assert.That(Ads.GetReward(AdPlacements.Store), Is.EqualTo(5));

        foreach (var id in new[] { AdPlacements.Store, AdPlacements.BlowAKiss, AdPlacements.BlowAKiss, AdPlacements.BlowAKiss })
            Watch(game, id);
        Assert.That(Ads.GetReward(AdPlacements.Store), Is.EqualTo(5), "no video at all is left today");

        static IEnumerable<string> Ready() => AdPlacements.All.Where(Ads.IsPlacementReadyAndAvailable);
    }

    [TestCase("house", 0.0100005, AdvertMode.Normal, false)]
    [TestCase("house", 0.012, AdvertMode.Normal, true)]
    [TestCase("facebook", 0.012, AdvertMode.Normal, false)]
    [TestCase("house", 0.001, AdvertMode.NoVideo, true)]
    public void An_interstitial_stands_in_when_it_earns_more_or_no_video_is_loaded(
        string videoNetwork, double interstitialRevenue, AdvertMode mode, bool standsIn)
    {
        using var game = TestGame.Start(new TestSetup
        {
            Adverts = mode,
            Before = _ =>
            {
                Game.Platform.Adverts.Stock[AdType.Video] = new(AdType.Video, 0.01, videoNetwork);
                Game.Platform.Adverts.Stock[AdType.Interstitial] = new(AdType.Interstitial, interstitialRevenue, "house");
            },
        });

        Watch(game, AdPlacements.Store);

        Assert.That(Sent.Named("show_interstitial_instead_video_result"), Has.Count.EqualTo(standsIn ? 1 : 0));
        Assert.That(Sent.Named("inter_instead_video_switch_mode"), Has.Count.EqualTo(standsIn ? 1 : 0));
    }

    [Test]
    public void The_price_of_a_video_sets_a_tier_that_the_next_start_remembers()
    {
        List<UserWaterfallSegment> tiers = [new("High", 99), new("Mid", 15), new("Low", 5)];
        using var game = Start(new UsersWaterfallConfig { IsEnabled = true, UserWaterfallSegments = tiers });
        Assert.That(Game.Platform.Adverts.Segment, Is.EqualTo(("Mid", 12f)));
        Game.Storage.Save();

        game.Restart(waitsForStart: false);
        Game.Platform.Adverts.Mode = AdvertMode.NoFill;
        game.WaitForStart();

        Assert.That(Game.Platform.Adverts.Segment, Is.EqualTo(("Mid", 12f)));
    }

    [Test]
    public void From_the_second_chat_on_a_watched_video_pays_for_an_answer()
    {
        using var chat = TestChat.Open(setup: new() { Adverts = AdvertMode.Normal });
        var game = chat.Device;
        ChatOptionButton? Paid() => chat.Answers.Find(answer => answer.IsPaid);
        chat.PlayUntil(() => Paid() != null);
        Assert.That(Paid()!.Payment, Is.EqualTo(ChatOptionButton.PayMode.Gems));

        Game.SwipesManager.CompleteMatch(Character("noah"));
        chat.CloseAndReopen().PlayUntil(() => Paid() != null);
        var (before, gems) = (chat.Transcript.Count, Game.Player.Gems);
        game.Click(Paid()!);
        game.Click("advert_close");
        game.Wait(0.5);
        Assert.That(chat.Transcript, Has.Count.EqualTo(before));

        game.Click(Paid()!);
        game.WaitUntil(() => chat.Transcript.Count > before);
        Assert.That(Game.Player.Gems, Is.EqualTo(gems));
        Assert.That(Sent.Named("Adv_reward_video").Single()["condition"], Is.EqualTo("second_chat"));
    }

    [Test]
    public void An_empty_deck_deals_cards_for_a_video()
    {
        using var game = Start();
        while (!game.Sees(nameof(MoreCardHandler)))
        {
            game.Click("card_dislike");
            game.Settle(atMost: 1);
        }

        game.Click("cards_for_video");

        game.WaitUntil(() => Game.SwipesManager.GetCommonCharactersInQueueCount() == 3);
    }

    [Test]
    public void A_purchase_that_changes_the_segment_swaps_the_limits_at_once()
    {
        using var game = Start(
            new PlayerSegmentationManager.Config { Segments = [new("Payers", 0, PaymentState.Payer)] },
            new AdManager.Config
            {
                Configs = [
                    new() { Segments = ["Default"], Placements = [new() { Name = "Store", Rewards = [5] }] },
                    new() { Segments = ["Payers"], MaxPerDay = 1, Placements = [new() { Name = "Store", Rewards = [20] }] },
                ],
            });
        Watch(game, AdPlacements.Store);
        Assert.That((Ads.GetReward(AdPlacements.Store), Ads.IsRewardVideoAvailable()), Is.EqualTo((5, true)));

        game.Buy(Shopping.SmallPack);
        Assert.That((Ads.GetReward(AdPlacements.Store), Ads.IsRewardVideoAvailable()), Is.EqualTo((20, false)));
    }

    static TestGame Start(params ConfigBase[] sections) =>
        TestGame.Start(new TestSetup { Adverts = AdvertMode.Normal, Sections = sections });

    static void Watch(TestGame game, string placement)
    {
        var video = Ads.TryWatchVideo(placement);
        game.WaitUntil(() => video is { IsCompleted: true, Result: true });
    }
}
