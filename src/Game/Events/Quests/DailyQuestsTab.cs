namespace Velvetine;

/// <summary>Today's quests under their banner: what can be claimed comes first, what has been claimed last.</summary>
public sealed class DailyQuestsTab : BaseTab
{
    readonly QuestsProgressBanner _banner;
    readonly SortedRows<Quest> _rows;
    bool _wasSeen;

    public DailyQuestsTab() => Children = [
        Ui.Scroll(28, [_banner = new(), _rows = new(quest => new DailyQuestUIElement(quest))]),
    ];

    static QuestsManager Quests => Game.QuestsManager;

    protected override void OnStart() => Game.AnalyticsController.SendEvent(EventNames.DailyquestOpenList);

    protected override void OnEnable()
    {
        Quests.OnNumOfCompletedQuestsChanged += Refresh;
        Refresh();
    }

    protected override void OnUpdate() => _wasSeen = true;

    protected override void OnDisable()
    {
        Quests.OnNumOfCompletedQuestsChanged -= Refresh;

        // A frame later, which never comes when it is the whole game that closes.
        if (_wasSeen)
            Game.Instance.After(0, RequestInterstitial);
        _wasSeen = false;
    }

    static void RequestInterstitial() => Game.AdManager.Interstitials.Request(InterstitialPlacements.DailyQuestsExitInterstitial);

    void Refresh()
    {
        Game.ReminderManager.CleanAllQuestReminders();
        _banner.Refresh();
        _rows.Show(Quests.RegularQuests.OrderBy(quest => (quest.IsClaimed, !quest.IsCompleted, quest.Priority)));
    }
}
