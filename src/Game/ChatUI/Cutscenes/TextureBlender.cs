namespace Velvetine;

/// <summary>A picture that cross-fades into the next. A change that begins completes the one before.</summary>
public sealed class TextureBlender : Node
{
    readonly Image _shown = Ui.Photo();
    readonly Image _coming = Ui.Photo().Hidden();
    Tween? _change;

    public TextureBlender() => Children = [_shown, _coming];

    public bool IsAnimating => _change is { IsActive: true };

    /// <summary>What it shows, or is about to.</summary>
    public Sprite? Sprite => _coming.Sprite;

    /// <summary>The new picture comes without a tint.</summary>
    public void BlendImages(Sprite? target, float seconds)
    {
        _change?.Complete();
        _shown.Sprite ??= target;
        _coming.Sprite = target;
        _coming.Alpha = 0;
        _coming.IsActive = true;
        Run(_coming.Fade(1, seconds, Ease.Linear).OnComplete(() =>
        {
            _shown.Sprite = target;
            _shown.Color = Color.White;
            _coming.IsActive = false;
        }));
    }

    public void SetBackgroundColor(Color color, float seconds)
    {
        _change?.Complete();
        Run(_shown.Tint(color, seconds));
    }

    void Run(Tween change)
    {
        _change = change;
        if (change.Duration == 0)
            change.Complete();
    }
}
