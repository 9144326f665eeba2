using State = Velvetine.EpicRetentionEventStateId;

namespace Velvetine;

/// <summary>The photo of the prize, with their name and the clock that matters just now.</summary>
public sealed class EpicRetentionEventPopupHeader : Plate
{
    const float Frame = 24, CaptionHeight = 200;
    const float FadeDelay = 0.3f, FadeSeconds = 1, SecondsPerTurn = 24;

    readonly LoadableIcon _portrait;
    readonly CharacterNameField _name;
    readonly TextLocalizer _timerLabel;
    readonly TimerTag _timer;
    readonly Node _completed, _rays;

    public EpicRetentionEventPopupHeader(Action close) : base(Stock.Lilac, Look.CardCorner)
    {
        Rotation = -2;
        Shadow = Look.Lift;
        Children = [
            _portrait = new LoadableIcon(LoadableIcon.IconType.Avatar, Look.TabCorner)
                .Fill(new Insets(Frame, Frame, Frame, CaptionHeight)),
            _rays = new Rays(Look.Butter).Square(720).Pin(Align.BottomRight, -190, -230).Hidden(),
            Ui.Row(Look.Gap, [
                _name = new CharacterNameField(Ui.Title()) { UsesShortName = true },
                _timerLabel = Ui.Label().OneLine().With(label => label.Alignment = Align.Right).Grow(),
                _timer = new TimerTag(Tone.Ink).Large(),
                _completed = Ui.Tag("epic_retention_won", Tone.Butter, Icons.Confetti),
            ]).DockBottom(CaptionHeight - 120, sides: 44).Sized(height: 104),
            Ui.IconButton(Icons.Eye, Preview).AsIcon(96, Look.TabCorner).Named("preview").Pin(Align.TopLeft, 48, 48),
            Ui.Close(close).Pin(Align.TopRight, 48, 48),
        ];
        _portrait.Picture.Focus = new Vector2(0.5f, 0.8f);
    }

    public void Show(EpicRetentionEventManager streak)
    {
        if (streak.Character is { } character)
        {
            _portrait.SetupIcon(character);
            _name.Init(character);
        }

        var (label, timeLeft) = ClockOf(streak);
        _completed.IsActive = streak.StateId == State.WaitForMatch;
        _timerLabel.Localize(label);
        _timerLabel.Alpha = _completed.IsActive ? 0 : 1;
        _timer.Launch(timeLeft);
        _timer.IsActive = !_completed.IsActive;
        if (_completed.IsActive && !_rays.IsActive)
            Celebrate();
    }

    static (string Label, Func<TimeSpan> TimeLeft) ClockOf(EpicRetentionEventManager streak) => streak switch
    {
        { StateId: State.OnHold } => ("epic_retention_lose_in", () => streak.HoldTimeLeft),
        { StateId: State.Restored } or { IsTodayGoalAchieved: true } => ("epic_retention_continue", () => streak.DayTimeLeft),
        { IsEventJustStarted: true } => ("epic_retention_ends_in", () => streak.EventTimeLeft),
        _ => ("epic_retention_today", () => streak.DayTimeLeft),
    };

    void Celebrate()
    {
        _rays.IsActive = true;
        _rays.Alpha = _completed.Alpha = 0;
        _rays.Fade(1, FadeSeconds).With(_completed.Fade(1, FadeSeconds)).Delay(FadeDelay).BoundTo(this);
        Tween.Value(0, -360, SecondsPerTurn, angle => _rays.Rotation = angle, Ease.Linear).Loop().BoundTo(this);
    }

    void Preview()
    {
        if (_portrait.Info is CharacterInfo character)
            Game.ScreenManager.Show(new CharacterPreviewPopup(character));
    }
}
