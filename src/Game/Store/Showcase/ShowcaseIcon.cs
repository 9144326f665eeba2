namespace Velvetine;

/// <summary>The way into the showcase: a little stage with the smallest timer, and a dot for what is new or waiting.</summary>
public sealed class ShowcaseIcon : TapButton
{
    const float Side = 184, TimedHeight = 232, Drop = 40, Swing = 6, EntranceSeconds = 0.6f;

    readonly Plate _stage;
    readonly Text _timeLeft = Ui.Tiny().OneLine().Centered().DockBottom(10, 8).Sized(height: 48);
    readonly Badge _news = Badge.Dot();

    public ShowcaseIcon() : base(() => Game.ScreenManager.CreateScreen<ShowcaseScreen>())
    {
        Children = [
            _stage = new Plate(Tone.Night, new Corners(Side / 2, Side / 2, Look.IconCorner, Look.IconCorner))
                .Holding(Ui.Icon(Art.Prop("showcase"), 156).Pin(Align.Top, 0, 14), _timeLeft, _news.Pin(Align.TopRight, -2, 8)),
        ];
        this.Sized(Side, TimedHeight);
    }

    static ShowcaseManager Showcase => Game.ShowcaseManager;

    public void Refresh()
    {
        var left = Showcase.GetSmallestTimer();
        _timeLeft.IsActive = left != TimeSpan.MaxValue;
        if (_timeLeft.IsActive)
            _timeLeft.Showing(Brief(left));
        PreferredHeight = _timeLeft.IsActive ? TimedHeight : Side + 8;
        _news.IsActive = Showcase.Tabs.Any(tab => Showcase.GetUpdaterForBadgeByShowcaseTabId(tab.id) > 0);
    }

    // A popup leaves the deck in sight, so only the return from a whole screen repeats the entrance.
    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
        _stage.KillTweens();
        _stage.Y = Drop;
        _stage.Rotation = Swing;
        _stage.MoveY(0, EntranceSeconds / 3);
        _stage.Rotate(-Swing, EntranceSeconds / 4, Ease.InOutSine).Loop(3, yoyo: true)
            .Then(_stage.Rotate(0, EntranceSeconds / 4)).BoundTo(_stage);
    }

    /// <summary>There is room for the days alone, or for a clock.</summary>
    static string Brief(TimeSpan left) =>
        left.Days > 0 ? General.GetLocalizedTimer(left, TimerMode.Short, minCounters: 1, maxCounters: 1) : $@"{left:h\:mm\:ss}";
}
