namespace Velvetine;

/// <summary>Lies behind flying rewards: it stops touches, and dims the screen if one of them asks.</summary>
public sealed class AnimationPopupBack : Shape
{
    const float FadeDuration = 0.3f;

    readonly HashSet<object> _holders = [];

    public AnimationPopupBack() : base(Look.Scrim)
    {
        Alpha = 0;
        IsActive = false;
    }

    public void Show(object link, bool darken)
    {
        if (_holders.Count == 0)
        {
            this.KillTweens();
            Alpha = 0;
            IsActive = true;
        }
        _holders.Add(link);
        if (darken)
            this.FadeAnew(1, FadeDuration);
    }

    public void Hide(object link)
    {
        if (!_holders.Remove(link) || _holders.Count > 0)
            return;
        if (Alpha > 0)
            this.FadeAnew(0, FadeDuration).OnComplete(() => IsActive = false);
        else
            IsActive = false;
    }
}
