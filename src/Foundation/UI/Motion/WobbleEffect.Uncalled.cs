namespace Velvetine;

/// <summary>Waits, swells and shrinks back, as many times as it is told.</summary>
public sealed class WobbleEffect(float power = 1.1f, float duration = 0.15f, float delay = 0, int loops = 1) : Component
{
    Tween? _wobble;

    public bool Autostart { get; init; }

    /// <summary>Starts over when it is already under way.</summary>
    public void Play()
    {
        _wobble?.Kill();
        Node.Scale = Vector2.One;
        _wobble = Tween.Wait(delay)
            .Then(Node.ScaleTo(power, duration))
            .Then(Node.ScaleTo(1, duration))
            .Loop(loops).BoundTo(this, TweenLink.KillOnDisable);
    }

    protected override void OnEnable()
    {
        if (Autostart)
            Play();
    }
}
