namespace Velvetine;

/// <summary>The brass arm of a machine.</summary>
public sealed class Lever : Image
{
    const float DownSeconds = 0.25f;

    readonly Sprite _up = GameArt.Named("lever-up"), _down = GameArt.Named("lever-down");

    public Lever()
    {
        Sprite = _up;
        IsCached = true;
        this.Sized(_up.Size.X, _up.Size.Y);
    }

    public void Pull()
    {
        GameSound.LeverPull.Play();
        Sprite = _down;
        Tween.After(DownSeconds, () => Sprite = _up).BoundTo(this);
    }
}
