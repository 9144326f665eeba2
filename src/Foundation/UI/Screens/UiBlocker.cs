namespace Velvetine;

/// <summary>Swallows every touch for as long as anybody holds a block.</summary>
public sealed class UiBlocker : Shape
{
    const float DefaultAlpha = 0.8f;

    /// <summary>Most blocks end sooner than this, and should not flash.</summary>
    const float DimDelay = 0.15f;

    readonly HashSet<object> _holders = [];
    readonly Spinner _spinner = new(120);

    public UiBlocker() : base(Color.Clear)
    {
        IsActive = false;
        Children = [_spinner];
    }

    public bool IsBlockerActive => IsActive;

    public void Block(object blockingReference, float? alpha = null)
    {
        _holders.Add(blockingReference);
        Color = Look.Scrim.WithAlpha(alpha ?? DefaultAlpha);
        _spinner.IsActive = Color.A > 0;
        IsActive = true;
    }

    public void Unblock(object blockingReference)
    {
        _holders.Remove(blockingReference);
        IsActive = _holders.Count > 0;
    }

    protected override void OnEnable()
    {
        Alpha = 0;
        this.Fade(1, 0.2f).Delay(DimDelay).BoundTo(this, TweenLink.KillOnDisable);
    }
}
