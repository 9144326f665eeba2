namespace Velvetine;

/// <summary>A Sunday's gift, which explains the streak. It wobbles for whoever has never asked.</summary>
public sealed class StreakGift : TapButton
{
    const string AnimationTweenId = "StreakInfoAnimation";
    const float WobbleDegrees = 15, WobbleSeconds = 0.3f, PaleAlpha = 0.4f;

    readonly CalendarDayState _state;
    readonly Image _gift;

    public StreakGift(CalendarDayState state) : base(Explain)
    {
        _state = state;
        BlocksTouches = state.IsInReach;
        this.Sized(240, state.IsOpen ? 300 : 400);

        var multiplier = Game.DailyCalendarManager.GetStreakMultiplier(state.Day);
        var art = Art.Prop(state is { IsPast: true, HasStreak: true } ? "gift-open" : "gift-closed");
        Children = [
            _gift = new Image(art).Square(state.IsOpen ? 190 : 250).Pin(Align.Bottom, 0, state.IsOpen ? 0 : 24),
            Ui.Seal(Ui.Heading().Showing($"×{multiplier}"), 132, state.IsOpen ? Tone.Butter : Tone.Paper)
                .Pin(Align.TopRight, 20, 16).ShownIf(state.ShowsStreak),
        ];
        _gift.Alpha = state.ShowsStreak && !state.IsPast ? 1 : PaleAlpha;
    }

    protected override void OnStart()
    {
        if (_state is { DaysAhead: >= 0, IsInReach: true } && !Game.DailyCalendarManager.HasSeenStreakInfo)
            Tween.Wait(2).Then(Wobble()).ThenWait(3).Then(Wobble()).For(AnimationTweenId).BoundTo(this);
    }

    static void Explain()
    {
        Tween.KillAll(AnimationTweenId, complete: true);
        Game.ScreenManager.CreateScreen<DailyCalendarStreakInfoPopup>();
    }

    Tween Wobble() => _gift.Rotate(WobbleDegrees, WobbleSeconds, Ease.InQuad)
        .Then(_gift.Rotate(-WobbleDegrees, WobbleSeconds, Ease.Linear))
        .Then(_gift.Rotate(0, WobbleSeconds));
}
