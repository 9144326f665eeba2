using State = Velvetine.EpicRetentionEventStateId;

namespace Velvetine;

/// <summary>The streak event as a punch card, lying on the photo of its prize. It follows the event while it is open.</summary>
public sealed class EpicRetentionEventPopup : PopupScreen
{
    const float FullHeight = 1880, Overlap = 56;

    readonly EpicRetentionEventPopupHeader _header;
    readonly TextLocalizer _title, _description;
    readonly Node _days, _buttons;

    public EpicRetentionEventPopup(bool hasRemindToggle) => Children = [
        Ui.Column(-Overlap, [
            Ui.Stack([_header = new EpicRetentionEventPopupHeader(CloseScreen).Fill((36, 0))]).Grow(),
            Ui.Plate(Tone.Paper, corner: Look.CardCorner, padding: (Ui.PopupPadding, 44), content: Ui.Column(28, [
                _title = Ui.PopupTitle(),
                _days = new Node(),
                _description = Ui.PopupBody(),
                _buttons = new Node(),
                Ui.NotAgain(new Switch(Event.SetDontRemindToday).Named("not_again")).ShownIf(hasRemindToggle),
            ])).With(card => card.Shadow = Look.Lift),
        ]).Pin(Align.Center).Sized(Ui.PopupWidth, FullHeight),
    ];

    static EpicRetentionEventManager Event => Game.EpicRetentionEventManager;

    static string TitleKey => Event switch
    {
        { StateId: State.OnHold } => "epic_retention_notime",
        { StateId: State.WaitForMatch } => "epic_retention_title3",
        { DaysLeft: 1 } => "epic_retention_title2",
        _ => "epic_retention_title1",
    };

    static string DescriptionKey => Event switch
    {
        { StateId: State.OnHold } => Event.IsLastDay ? "epic_retention_almost" : "epic_retention_fail",
        { StateId: State.Restored } => "epic_retention_restored",
        { StateId: State.WaitForMatch } => "epic_retention_congrats",
        { IsEventJustStarted: true } => "epic_retention_start",
        { DaysLeft: 1 } => "epic_retention_1day",
        _ => "epic_retention_progress",
    };

    protected override void OnEnable()
    {
        Event.OnStateChanged += FollowState;
        Event.OnCharacterChanged += Refresh;
        Event.OnStreakIncreased += Refresh;
        Event.OnDailyProgressIncreased += Refresh;
        FollowState(Event.StateId);
    }

    protected override void OnDisable()
    {
        Event.OnStateChanged -= FollowState;
        Event.OnCharacterChanged -= Refresh;
        Event.OnStreakIncreased -= Refresh;
        Event.OnDailyProgressIncreased -= Refresh;
    }

    protected override void OnStart() => Event.TrackPopupViewed();

    void FollowState(State state)
    {
        if (Event.IsActiveState())
            Refresh();
        else
            CloseScreen();
    }

    void Refresh()
    {
        _header.Show(Event);
        _title.Localize(TitleKey, "num", Event.DaysLeft);
        _days.Children = [new EpicRetentionEventProgressWidget(Event)];
        _description.Localize(DescriptionKey,
            new LocPair("num", Event.DaysLeft), new LocPair("quests", Event.Data.questTargetCountCached));
        _buttons.Children = [new EpicRetentionEventPopupButtons(Event, CloseScreen)];
    }
}
