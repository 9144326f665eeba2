namespace Velvetine;

/// <summary>Turns while something is on its way.</summary>
public sealed class Spinner : Image
{
    const float FadeSeconds = 0.1f;

    Tween? _fade;

    public Spinner(float size = 88) : base(Icons.SpinnerGap) => this.Square(size).Pin(Align.Center).Soft();

    public void Show(bool isImmediate = false)
    {
        _fade?.Complete();
        if (IsActive)
            return;

        IsActive = true;
        if (isImmediate)
            return;
        Alpha = 0;
        _fade = this.Fade(1, FadeSeconds);
    }

    public void Hide(bool isImmediate = false)
    {
        _fade?.Complete();
        if (isImmediate || !IsEnabled)
            Vanish();
        else
            _fade = this.Fade(0, FadeSeconds).OnComplete(Vanish);
    }

    protected override void OnEnable() =>
        Tween.Value(0, -360, 1, degrees => Rotation = degrees, Ease.Linear).Loop().BoundTo(this, TweenLink.KillOnDisable);

    void Vanish()
    {
        IsActive = false;
        Alpha = 1;
    }
}
