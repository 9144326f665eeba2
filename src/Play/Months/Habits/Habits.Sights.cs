namespace Velvetine.Play;

// The small print: what only a curious player opens.
public static partial class Habits
{
    /// <summary>Each begins on the deck.</summary>
    static readonly string[] Sights = [
        "all_counters",
        "card_dislike swipe_back",
        "nav_store store_tab_gems StoreDailyRewardItem/info",
        "nav_store store_tab_deals NoAds/info",
        "nav_store store_tab_deals WheelOfFortune WheelRewardElement/TapButton",
        "nav_store store_tab_gems calendar_title StreakGift",
        "nav_activities activities_tab_mini_games minigames_hatbox",
        "nav_activities activities_tab_mini_games minigames_more_rounds",
        "nav_profile OurAppsButton",
        "nav_profile profile_delete_data confirmation delete_acc_proceed",
        "nav_profile ProfileVipButton silver_vip_title silver_vip_renew",
        "nav_chats chat_icon change_theme ChatThemeSelector/info",
        "nav_chats OpenChatButton GoldenTicketIcon",
        "characters_tab_epic WallCharacterCard profile_preview",
        "characters_tab_epic WallCharacterCard DiscountSwitcher",
        "characters_tab_premium WallCharacterCard",
        "ShowcaseIcon showcase_tab_events DatingPassShowcasePlate/open DatingPassBottomReward eye",
        "ShowcaseIcon showcase_tab_events CashbackLiveOpsPlate/open gift",
        "ShowcaseIcon showcase_tab_offers AdBonusShowcasePlate/open",
        "ShowcaseIcon showcase_tab_events AdCarouselShowcasePlate/open info",
        "ShowcaseIcon showcase_tab_events SlotMachineShowcasePlate/open info",
    ];

    /// <summary>Tries half of them a day, each until it has been seen.</summary>
    public static void LookAround(Visit visit)
    {
        if (visit.Today.Number < 4 || visit.Today.Sessions.Count != 2)
            return;

        foreach (var (index, sight) in Sights.Index())
        {
            var key = Game.BenefitsManager.IsVip ? $"{sight} as a VIP" : sight;
            if (index % 2 != visit.Today.Number % 2 || visit.Seen.Contains(key))
                continue;

            GoToTheDeck(visit);
            if (visit.Tap(sight.Split(' ')))
                visit.Seen.Add(key);
        }
    }
}
