namespace Velvetine;

/// <summary>Cherry on a well.</summary>
public class ProgressBar : Shape
{
    public ProgressBar(float height = 24) : base(Look.Seat2, Corners.Full)
    {
        PreferredHeight = height;
        CatchesTouches = false;
        Children = [Bar = new Shape(Look.Cherry, Corners.Full) { CatchesTouches = false, IsActive = false }];
        this.Colored(tone => tone.Well);
    }

    public Shape Bar { get; }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Bar.IsActive = field > 0;
            InvalidateLayout();
        }
    }

    public Tween FillTo(float value, float seconds) => this.Animate(() => Value, value, seconds, now => Value = now);

    protected override bool Places(Node child) => child == Bar;

    // Never narrower than its round ends.
    protected override void Arrange() => Place(Bar, Vector2.Zero, new Vector2(Math.Max(Height, Width * Value), Height));
}
