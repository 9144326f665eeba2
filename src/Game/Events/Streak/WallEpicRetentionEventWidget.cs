using State = Velvetine.EpicRetentionEventStateId;

namespace Velvetine;

/// <summary>The streak event in short, above the epic wall.</summary>
public sealed class WallEpicRetentionEventWidget : Plate
{
    public const float WidgetHeight = 280;

    readonly LoadableIcon _icon;
    readonly TimerTag _eventTimer, _stateTimer;
    readonly TextLocalizer _status;
    readonly Image _mark;
    readonly GoalBar _progress;
    readonly PlateButton _button;

    public WallEpicRetentionEventWidget() : base(Tone.Paper, Look.Corner) => Children = [
        Ui.Row(28, [
            _icon = new LoadableIcon().Square(WidgetHeight - 56),
            Ui.Column(Look.Gap, [
                Ui.Row(Look.Gap, [Ui.Heading("epic_retention_banner_title").OneLine().Grow(), _eventTimer = new TimerTag()]),
                Ui.Row(Look.Gap, [
                    _mark = Ui.Icon(Icons.Check, 64),
                    Ui.Column(4, [
                        _status = Ui.Small().Soft().OneLine(),
                        _progress = new GoalBar(),
                        Ui.Row(0, [_stateTimer = new TimerTag(Tone.Paper2)]),
                    ]).Grow(),
                    _button = Ui.Button("", () => Game.EpicRetentionEventManager.OpenEventPopup()).Medium().Named("open"),
                ]),
            ]).Grow(),
        ]).Fill(28),
    ];

    public WallEpicRetentionEventWidget Show(EpicRetentionEventManager streak)
    {
        var state = streak.StateId;
        var isResting = state == State.Restored || (state == State.Running && streak.IsTodayGoalAchieved);
        var (status, button) = state switch
        {
            State.OnHold => ("epic_retention_notime", "epic_retention_restore_btn"),
            State.WaitForMatch => ("epic_retention_title3", "daily_claim"),
            _ => (isResting ? "epic_retention_continue" : "epic_retention_banner_subtitle", "liveops_learnmore"),
        };

        if (streak.Character is { } character)
            _icon.SetupIcon(character);
        _eventTimer.IsActive = state is State.Running or State.OnHold;
        _eventTimer.Launch(() => streak.StateId == State.OnHold ? streak.HoldTimeLeft : streak.EventTimeLeft);
        _mark.IsActive = state is State.OnHold or State.WaitForMatch;
        _mark.Sprite = state == State.OnHold ? Icons.HeartBreak : Icons.Confetti;
        _status.Localize(status,
            new LocPair("num", streak.Data.streak + 1), new LocPair("num2", streak.Config.streakTargetCount));
        _progress.IsActive = state == State.Running && !isResting;
        _progress.Show(streak.Data.questCompleteCount, streak.Data.questTargetCountCached);
        _stateTimer.Launch(() => streak.DayTimeLeft);
        _stateTimer.IsActive = isResting;
        _button.Label.Localize(button);
        _button.Tone = state == State.WaitForMatch ? Tone.Butter : Tone.Cherry;
        return this;
    }
}
