namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class Spinner
{
    const float FadeSeconds = 0.1f;

    Tween? _fade;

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

    void Vanish()
    {
        IsActive = false;
        Alpha = 1;
    }
}
