namespace Velvetine;

/// <summary>On or off, with a knob that slides. On is mint.</summary>
public sealed class Switch : Toggle
{
    const float OffX = 8, OnX = 64;

    readonly Shape _track;
    readonly Shape _knob;

    public Switch(Action<bool>? changed = null)
    {
        Size = new Vector2(136, 80);
        TouchMargin = 12;
        Children = [
            _track = new Shape(Look.Seat2, Corners.Full),
            _knob = new Shape(Look.Soft, Corners.Full).Square(64).Pin(Align.Left, OffX),
        ];
        ValueChanged += changed;
        this.Dressed(_ => Paint());
    }

    protected override void OnClick()
    {
        UiSounds.Click();
        base.OnClick();
    }

    protected override void OnValueChanged()
    {
        Paint();
        _knob.KillTweens();
        if (IsPressed || Contains(Pointer.Position))
            _knob.MoveX(IsOn ? OnX : OffX, 0.14f);
        else
            _knob.X = IsOn ? OnX : OffX;
    }

    void Paint()
    {
        var isOnLight = Tone.Under(this).IsLight;
        _track.Color = IsOn ? Look.Mint : isOnLight ? Look.Ink.WithAlpha(0.16f) : Look.Seat2;
        _knob.Color = IsOn || isOnLight ? Color.White : Look.Soft;
    }
}
