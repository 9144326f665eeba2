namespace Velvetine;

/// <summary>Everything else the player owns, sliding out below the counter whose arrow was clicked.</summary>
public sealed class CurrencyCountersPanel : PopupScreen
{
    const float SlideSeconds = 0.2f;

    readonly Node _sheet;
    readonly Node _close;
    readonly Node _arrow;

    public CurrencyCountersPanel(CurrencyType openedFrom)
    {
        Node[] tiles = [.. CountersManager.Order.Except([openedFrom]).Select(it => new CurrencyCounter(it, isNamed: true))];
        var lines = Ui.Column(Look.Gap, [tiles[0], Ui.Grid(2, tiles[1..])]);
        var stub = new Plate(Tone.Seat2, new Corners(0, Look.IconCorner, Look.IconCorner)).Fill(new Insets(Left: 12));
        Children = [
            new Node { ClipsChildren = true }.Fill(new Insets(Top: Look.Margin + CurrencyCounter.PlateHeight + Look.Gap)).Holding(
                _sheet = Ui.Plate(Tone.Night, lines, Look.Margin, Look.CardCorner).DockTop()),
            // Lies on the counter's own arrow.
            _close = new Button(CloseScreen) { TouchMargin = 16 }.Named("close").AsWayOut()
                .Holding(stub, _arrow = Ui.Icon(Icons.CaretDown, 30))
                .InRightCorner().Sized(CurrencyCounter.ArrowWidth, CurrencyCounter.PlateHeight),
        ];
        Scrim.Color = Color.Clear;
        Scrim.BlocksTouches = false;
        this.ShowCounters(openedFrom);
        this.LimitCounters(CounterInteractivity.Inherit);
    }

    public override bool KeepScreenBelowInteractable => true;

    protected override void OnStart()
    {
        Game.UILayers.SlidingPanels.Add(this);
        Game.ScreenManager.OnScreensStackChanged += CloseIfCovered; // also while a whole screen has put it to sleep
    }

    protected override void OnEnable() => Pointer.Pressed += CloseIfOutside;

    protected override void OnDisable() => Pointer.Pressed -= CloseIfOutside;

    protected override void OnDestroy() => Game.Find<ScreenManager>()?.OnScreensStackChanged -= CloseIfCovered;

    protected override Tween StartShowTween()
    {
        _sheet.Y = _sheet.Height;
        return _sheet.MoveY(0, SlideSeconds).With(_arrow.Rotate(-180, SlideSeconds));
    }

    protected override Tween StartHideTween() => _sheet.MoveY(_sheet.Height, SlideSeconds).With(_arrow.Rotate(0, SlideSeconds));

    void CloseIfOutside(PointerEvent press)
    {
        if (!_sheet.Contains(press.Position) && !_close.Contains(press.Position))
            CloseScreen();
    }

    void CloseIfCovered()
    {
        if (Game.ScreenManager.HasScreen(this) && Game.ScreenManager.GetTopScreen() != this)
            CloseImmediately();
    }
}
