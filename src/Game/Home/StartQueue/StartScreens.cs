namespace Velvetine;

/// <summary>
/// What a start of the game may show, in its order. Each step opens a screen or nothing, and runs only when the one before it has
/// closed.
/// </summary>
public sealed class StartScreens
{
    static readonly string[] BigSales = [GameEventIds.SuperSaleLiveOps, GameEventIds.EpicCharactersLiveOpsSale];

    readonly StartScreensData _data = Game.Storage.GetOrNew<StartScreensData>();
    readonly bool _followsPopup;
    bool _wasWelcomeBonusShown;
    double? _vipBoosterHours;

    public StartScreens()
    {
        _followsPopup = _data.hadPopup;
        _data.hadPopup = false;
    }

    /// <summary>What the last run may have left unfinished. These come before every screen.</summary>
    public static IEnumerable<IStartGameProcess> Processes => [Game.LuckyHandManager];

    static bool HasWonStreak => Game.EpicRetentionEventManager.StateId == EpicRetentionEventStateId.WaitForMatch;

    /// <summary>This comes in any case, however little the start may show.</summary>
    public void GiveWhatIsOwed()
    {
        _vipBoosterHours = DailyVipBooster.GrantIfDue();
        Game.BenefitsManager.OnBenefitsStarted += DailyVipBooster.FollowPass; // from now on it comes with the pass
        Game.BindRewardManager.HandOverIfOwed();
    }

    public IEnumerable<BaseScreen?> Welcome()
    {
        if (Game.Player.WelcomeBonusCollected)
            yield break;

        _wasWelcomeBonusShown = true;
        var gift = Game.ScreenManager.CreateScreen<WelcomeBonusScreen>();
        if (CharacterSelectionScreen.IsNeedToShow) // at once, or the first card would be seen in between
            gift?.OnClose += () => Game.ScreenManager.CreateScreen<CharacterSelectionScreen>();
        yield return gift;
    }

    public IEnumerable<BaseScreen?> Popups()
    {
        // A story that was won, and that nobody would look for
        yield return HasWonStreak ? Game.EpicRetentionEventManager.ShowInfoPopupIfNeeded() : null;

        // Welcome back
        yield return Game.RetentionBonusManager.ShowPopupIfNeed();
        yield return Game.NewContentNotificationManager.ShowPopupOnStartIfNeed();

        // Paid for, but not seen yet
        yield return Game.LuckyChanceManager.ShowScreenInQueue();

        if (Game.GameBalance.GeneralSettings.IsQuietAfterPopup)
        {
            foreach (var popup in LastTurns())
                yield return popup;
            if (_followsPopup)
                yield break;
        }

        // Big sales and personal offers
        foreach (var sale in BigSales)
            yield return Invite(sale);
        foreach (var offer in Game.SegmentOfferManagers.All)
            yield return offer.ShowPromoIfNeed();

        // What an old profile lacks
        yield return SetGenderPopup.ShowIfNeed();
        yield return NewAvatarsPopup.ShowIfNeed();

        // Live events
        yield return Game.DynamicDiscountPaidInteractivesManager.ShowPopupOnStartIfNeed();
        yield return Invite(GameEventIds.RiskFreeLuckyHandLiveOps);
        yield return Invite(GameEventIds.LuckyHandLiveOps);
        yield return Invite(GameEventIds.CashbackLiveOps);
        foreach (var sale in Game.LiveSales.Ids.Except(BigSales))
            yield return Invite(sale);

        // What the player is owed
        yield return _vipBoosterHours is { } hours ? DailyVipBooster.ShowPopup(hours) : null;
        yield return _wasWelcomeBonusShown ? null : DailyBonusPopup.ShowIfDue();
        yield return Game.BindRewardManager.ShowInfoPopupIfNeed();
        yield return Game.BoosterManager.ShowExpiredPopupOnStartIfNeed();

        // Games
        foreach (var wheel in Game.LiveOpsWheelOfFortuneManager.GetIds())
            yield return Invite(wheel);

        // Memberships, and what runs for some days
        yield return Game.PerpetualSubscriptionOfferManager.ShowOfferPopupOnStartIfNeeded();
        yield return Game.SilverVipMembershipManager.ShowReminderInStartupQueueIfNeeded();
        yield return Game.LegendaryCharacterConversionOfferManager.ShowOfferPopupOnStartIfNeeded();
        yield return HasWonStreak ? null : Game.EpicRetentionEventManager.ShowInfoPopupIfNeeded();

        // The web shop
        var notices = Game.TopUpNotificationManager.TryShowNotificationPopupForQueue(TopUpNotificationShowPoint.GameStart);
        foreach (var notice in notices)
            yield return notice;
    }

    /// <summary>Saved with the popup's first frame. The welcome of a first start doesn't count.</summary>
    public void NotePopup() => _data.hadPopup = !Game.Player.IsFirstSession;

    /// <summary>What has no end to miss leaves the start to the people who wrote, and waits for whoever looks for fun.</summary>
    public static IEnumerable<BaseScreen?> Introductions()
    {
        yield return Game.AdCarouselManager.ShowIntroductoryPopupIfNeed();
        yield return Game.SlotMachineManager.ShowInfoPopupIfNeeded();
        yield return Game.DatingPassManager.ShowInfoPopupIfNeeded();
        yield return Game.GemsSubscriptionManager.ShowInfoPopupIfNeeded();
    }

    /// <summary>
    /// What might miss its turn if the player came once a day: it has fewer days left than there are waiting for one.
    /// The earliest end goes first.
    /// </summary>
    static IEnumerable<BaseScreen?> LastTurns()
    {
        // By whole hours, so that a free event, which fills some evenings, goes before the sale that ends with it.
        var waiting = FindWaiting().OrderBy(turn => (int)turn.TimeLeft.TotalHours).ToList();
        foreach (var turn in waiting.Where(turn => turn.TimeLeft.TotalDays < waiting.Count))
            yield return turn.Greet();

        // A streak that was broken can be restored only for a while.
        if (Game.EpicRetentionEventManager.StateId == EpicRetentionEventStateId.OnHold)
            yield return Game.EpicRetentionEventManager.ShowInfoPopupIfNeeded();
    }

    /// <summary>
    /// The events and offers that have yet to greet the player, and how long each still runs. The perpetual pass isn't among
    /// them, but waits in the foyer: with it, more than a quarter of a month's starts would ask for money.
    /// </summary>
    static IEnumerable<(TimeSpan TimeLeft, Func<BaseScreen?> Greet)> FindWaiting()
    {
        foreach (var eventId in Game.EventManager.FindWaiting().OrderBy(Game.LiveSales.Ids.Contains))
            yield return (Game.EventManager.GetTimeLeft(eventId), () => Invite(eventId));
        foreach (var offer in Game.SegmentOfferManagers.All.Where(offer => offer.MayGreet))
            yield return (offer.GetTimer(), offer.ShowPromoIfNeed);
        if (Game.LegendaryCharacterConversionOfferManager is { MayGreet: true } legend)
            yield return (legend.GetTimer(), legend.ShowOfferPopupOnStartIfNeeded);
    }

    static BaseScreen? Invite(string eventId) => Game.EventManager.ShowPopupOnStart(eventId);
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class StartScreensData
{
    /// <summary>The last start has shown one.</summary>
    public bool hadPopup;
}
