namespace Velvetine;

/// <summary>Turns while something is on its way.</summary>
public sealed partial class Spinner : Image
{
    public Spinner(float size = 88) : base(Icons.SpinnerGap) => this.Square(size).Pin(Align.Center).Soft();

    protected override void OnEnable() =>
        Tween.Value(0, -360, 1, degrees => Rotation = degrees, Ease.Linear).Loop().BoundTo(this, TweenLink.KillOnDisable);
}
