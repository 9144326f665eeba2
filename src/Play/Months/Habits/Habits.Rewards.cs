namespace Velvetine.Play;

// What is to be had for nothing.
public static partial class Habits
{
    public static void TakeTheDailyGift(Visit visit)
    {
        if (Game.RewardController.IsDailyRewardReady || Game.RewardController.IsNightyRewardReady)
            visit.Open("nav_store", "store_tab_gems", "StoreDailyRewardItem/reward_collect");
    }

    public static void TearOffTheCalendar(Visit visit)
    {
        if (!visit.IsFirstOfTheDay)
            return;

        visit.Open("nav_store", "store_tab_gems", "calendar_title");
        if (visit.Player.Pays && visit.Today.Number > 3 && visit.Tap("liveops_learnmore", "activate"))
            visit.ReturnTo<DailyCalendarScreen>();
        visit.TapAll("calendar_collect");
    }

    public static void WatchForGems(Visit visit)
    {
        visit.AwaitVideo(AdPlacements.Store);
        visit.Open("nav_store", "store_tab_gems");
        visit.Tap("FreeGems/ads_watch");
    }

    public static void DoTheOfferwall(Visit visit)
    {
        if (visit.Today.Number is not (2 or 9 or 16) || !visit.IsFirstOfTheDay)
            return;

        visit.Open("nav_store", "store_tab_gems");
        visit.Wait(1);
        visit.Open("Offerwall", "offerwall_complete", "offerwall_close");
    }

    public static void ClaimQuests(Visit visit)
    {
        visit.Open("nav_activities", "activities_tab_quests");
        visit.TapAll("DailyQuestsTab/claim");
    }

    public static void ClaimAchievements(Visit visit)
    {
        visit.Open("nav_activities", "activities_tab_achievements");
        visit.TapAll("AchievementsTab/claim");
    }

    /// <summary>Whoever has won the streak meets its prize.</summary>
    public static void FollowTheStreak(Visit visit)
    {
        if (Game.EpicRetentionEventManager.StateId != EpicRetentionEventStateId.WaitForMatch)
            return;

        visit.Open("nav_swipes", "characters_tab_epic", "WallEpicRetentionEventWidget/open", "epic_retention_chat");
    }

    /// <summary>Opens every plate once, and each that has something to claim.</summary>
    public static void LookAtTheShowcase(Visit visit)
    {
        foreach (var tab in new[] { "events", "offers" }.Where(tab => OpenShowcase(visit, tab)))
        {
            foreach (var plate in visit.Hands.All<ShowcasePlate>().Select(plate => plate.Name))
            {
                if ((Visit.Sees($"{plate}/daily_claim") || visit.Seen.Add(plate)) && OpenShowcase(visit, tab))
                    _ = visit.Tap($"{plate}/open") || (visit.Player.Pays && visit.Tap($"{plate}/buy"));
                visit.ReturnTo<ShowcaseScreen>();
            }
        }
    }

    /// <summary>Takes two tickets a visit, with a minute between them.</summary>
    public static void RideTheCarousel(Visit visit)
    {
        if (!OpenPlate(visit, "AdCarouselShowcasePlate"))
            return;

        visit.Tap("reward_collect");
        for (var videos = 0; videos < 2 && visit.Player.WatchesVideos && visit.AwaitVideo(AdPlacements.AdCarousel); videos++)
        {
            visit.Wait(Game.AdCarouselManager.WaitLeft.TotalSeconds + 1);
            visit.Tap("ads_watch_and_collect");
            visit.ReturnTo<AdCarouselScreen>();
        }
        visit.Tap("carousel_activate");
    }

    /// <summary>Takes out what is ripe, and puts in what is not needed.</summary>
    public static void KeepDeposits(Visit visit)
    {
        if (!OpenShowcase(visit, "events"))
            return;

        if (visit.AwaitVideo(AdPlacements.Deposit) && visit.Tap("DepositShowcasePlate/reward_collect"))
            visit.ReturnTo<ShowcaseScreen>();
        if (!CanSpare(200) || !visit.Tap("DepositShowcasePlate/deposit_start", nameof(DepositDirectGemInput)))
            return;

        visit.Hands.Type("200");
        visit.Open("DepositPopup/deposit_start");
    }

    /// <summary>False while that plate is not in the showcase.</summary>
    static bool OpenPlate(Visit visit, string plate)
    {
        var showcase = Game.ShowcaseManager;
        var tab = showcase.Tabs.FirstOrDefault(it => showcase.GetItemsOnShow(it).Any(item => item.Name == plate));
        return tab != null && OpenShowcase(visit, tab.id) && visit.Tap($"{plate}/open");
    }

    /// <summary>False while the deck has no way into it, or it has no such tab.</summary>
    static bool OpenShowcase(Visit visit, string tab)
    {
        visit.ReturnTo<ShowcaseScreen>();
        if (visit.Top is not ShowcaseScreen)
        {
            GoToTheDeck(visit);
            visit.Tap(nameof(ShowcaseIcon));
        }
        return visit.Tap($"showcase_tab_{tab}");
    }
}
