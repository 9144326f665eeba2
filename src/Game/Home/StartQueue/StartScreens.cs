namespace Velvetine;

/// <summary>What a start of the game may show, in its order. A step runs only when the screen before it has closed.</summary>
public sealed class StartScreens(ScreenManager screens, GameBalance balance)
{
    bool _wasWelcomeBonusShown;

    static Player Player => Game.Player;

    bool IsDailyBonusDue =>
        balance.DailyBonus.shouldBeShownPopupAtStartup && !_wasWelcomeBonusShown
        && (Game.RewardController.IsDailyRewardReady || Game.RewardController.IsNightyRewardReady);

    public IEnumerable<BaseScreen?> Welcome()
    {
        if (Player.WelcomeBonusCollected)
            yield break;

        _wasWelcomeBonusShown = true;
        yield return screens.CreateScreen<WelcomeBonusScreen>();
        if (CharacterSelectionScreen.IsNeedToShow)
            yield return screens.CreateScreen<CharacterSelectionScreen>();
    }

    /// <param name="absence">How long the player had been away when the game started.</param>
    public IEnumerable<BaseScreen?> Popups(TimeSpan absence)
    {
        if (balance.RetentionBonusSettings.LevelFor(absence) is { } level)
            yield return screens.Show(new RetentionBonusPopup(level));
        if (Game.NewContentNotificationManager.ShouldShowOnStartup())
            yield return ShowNews();
        if (Player.PreferredGender == Gender.None)
            yield return screens.CreateScreen<SetGenderPopup>();
        if (Player.CurrentAvatarId.IsNullOrEmpty())
            yield return screens.CreateScreen<NewAvatarsPopup>();
        yield return GrantDailyVipBooster();
        if (IsDailyBonusDue)
            yield return screens.CreateScreen<DailyBonusPopup>();
        yield return Game.BindRewardManager.ShowRewardPopupsIfNeed();
        yield return ShowExpiredBooster();
        var notices = Game.TopUpNotificationManager.TryShowNotificationPopupForQueue(TopUpNotificationShowPoint.GameStart);
        foreach (var notice in notices)
            yield return notice;
    }

    static BaseScreen? ShowExpiredBooster()
    {
        if (!Game.BoosterManager.NeedShowBoosterExpiredOnStart || !Game.BoosterManager.TryShowExpiredPopup(out var popup))
            return null;
        Game.CrashReporting.Log("MainScreen: try show SpecialOffer");
        return popup;
    }

    BaseScreen? ShowNews() => screens.CreateScreen<NewContentNotificationPopup>()
        ?.With(popup => popup.OnClose += Game.NewContentNotificationManager.RegisterShowPopupOnStart);

    BaseScreen? GrantDailyVipBooster()
    {
        if (Player.StartLastDaySessionDate.Date >= Game.TimeManager.Now.Date)
            return null;

        Player.StartLastDaySessionDate = Game.TimeManager.UtcNow;
        if (!Game.BenefitsManager.IsVip)
            return null;

        var hours = balance.SubscriptionsBonusConfig.EverydayBoostHours;
        Game.BoosterManager.AddBoosterTime(hours, showTutorialOnFirstBoosterCollected: true, "subscription");
        return screens.Show(new BoosterInfoPopup(hours, withTutorial: false));
    }
}
