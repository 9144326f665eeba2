namespace Velvetine;

/// <summary>A photo that fills its frame, blurred or sharp. It holds its blurred copy only while it shows it.</summary>
public sealed class BlurImage : Image
{
    readonly string _blurConfigId;

    public BlurImage(string blurConfigId = BlurConfigIds.Default, float corner = 0)
    {
        _blurConfigId = blurConfigId;
        Fit = ImageFit.Cover;
        Focus = Look.FaceFocus;
        Corners = corner;
        Destroyed += Release;
    }

    public Sprite? SourceSprite { get; private set; }

    public bool IsBlurred { get; private set; }

    /// <summary>Null empties it.</summary>
    public BlurImage Show(Sprite? sprite, bool isBlurred = true)
    {
        if ((sprite, isBlurred) != (SourceSprite, IsBlurred))
        {
            SourceSprite = sprite;
            IsBlurred = isBlurred;
            Refresh().Forget();
        }
        return this;
    }

    async Task Refresh()
    {
        Release();
        Sprite = IsBlurred ? null : SourceSprite;
        if (!IsBlurred || SourceSprite is not { } source)
            return;

        if (!source.Ready.IsCompleted)
            await Work.Track(source.Ready);
        if (!IsDestroyed && IsBlurred && source == SourceSprite && source.Exists())
            Sprite = Game.BlurredSpritesManager.GetBlurredSprite(source, this, _blurConfigId);
    }

    void Release() => Game.Find<BlurredSpritesManager>()?.ReleaseByLink(this);
}
