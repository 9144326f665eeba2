namespace Velvetine;

/// <summary>A hint over the deck, which fades in, and out again for good.</summary>
public abstract class CardHintWithAnimation : Node
{
    const float FadeSeconds = 0.3f;

    protected CardHintWithAnimation()
    {
        Alpha = 0;
        Interactable = false;
    }

    public event Action? OnHide;

    /// <summary>A hint that is still fading in stays: the touch was not meant for it.</summary>
    public void TryHiding()
    {
        if (Interactable)
            this.FadeAway().OnComplete(() => OnHide?.Invoke());
    }

    protected override void OnCreate() => this.Fade(1, FadeSeconds).OnComplete(() => Interactable = true);
}
