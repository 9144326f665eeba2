namespace Velvetine.Engine;

/// <summary>A circular wipe: its children are a cover with a round hole, which opens on what lies behind.</summary>
public sealed class UITransitionCircle : Node
{
    public const float MinRadius = 0, MaxRadius = 1;

    Tween? _wipe;

    /// <summary>0 covers everything; at 1 the hole reaches the corners.</summary>
    public float Radius { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Opens the hole.</summary>
    public Tween FadeOut(float seconds, Action? onCompleted = null) => Wipe(MinRadius, MaxRadius, seconds, onCompleted);

    /// <summary>Closes it.</summary>
    public Tween FadeIn(float seconds, Action? onCompleted = null) => Wipe(MaxRadius, MinRadius, seconds, onCompleted);

    protected override void OnDisable()
    {
        if (!IsDestroyed)
            _wipe?.Complete();
    }

    protected override void DrawWithChildren(SKCanvas canvas)
    {
        if (Radius >= MaxRadius)
            return;

        var radius = Radius * new Vector2(Box.MidX, Box.MidY).Length();
        using var hole = new SKRoundRect(SKRect.Create(Box.MidX - radius, Box.MidY - radius, 2 * radius, 2 * radius), radius);
        canvas.Save();
        canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
        base.DrawWithChildren(canvas);
        canvas.Restore();
    }

    Tween Wipe(float from, float to, float seconds, Action? onCompleted)
    {
        _wipe?.Kill();
        Radius = from;
        var wipe = _wipe = this.Animate(() => from, to, seconds, radius => Radius = radius, Ease.Linear)
            .OnComplete(() => onCompleted?.Invoke());
        if (seconds <= 0)
            wipe.Complete();
        return wipe;
    }
}
