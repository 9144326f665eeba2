namespace Velvetine;

/// <summary>Lies behind flying rewards: if one of them asks, it dims the screen and stops touches.</summary>
public sealed class AnimationPopupBack : Shape
{
    const float FadeDuration = 0.3f;

    readonly HashSet<object> _holders = [];

    public AnimationPopupBack() : base(Look.Scrim)
    {
        Alpha = 0;
        IsActive = false;
        IsCurtain = true;
    }

    public void Show(object link, bool darken)
    {
        _holders.Add(link);
        if (!darken)
            return;
        IsActive = BlocksTouches = true;
        this.FadeAnew(1, FadeDuration);
    }

    public void Hide(object link)
    {
        if (!_holders.Remove(link) || _holders.Count > 0)
            return;
        BlocksTouches = false;
        this.FadeAnew(0, FadeDuration).OnComplete(() => IsActive = false);
    }
}
