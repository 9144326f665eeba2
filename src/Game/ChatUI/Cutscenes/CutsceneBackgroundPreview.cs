namespace Velvetine;

/// <summary>A blurred glimpse of the place where a cutscene begins.</summary>
public sealed class CutsceneBackgroundPreview : Plate
{
    const float FadeSeconds = 0.3f;

    readonly ContentLoader _loader = new();
    readonly BlurImage _picture;

    public CutsceneBackgroundPreview(float corner = Look.Corner) : base(Tone.Seat2, corner)
    {
        Children = [_picture = new BlurImage(BlurConfigIds.Cutscene, corner) { Focus = Align.Center }];
        Destroyed += _loader.Release;
    }

    public CutsceneBackgroundPreview Init(string? backgroundId)
    {
        _loader.Release();
        _picture.Show(null);
        if (backgroundId is not null)
            Load(backgroundId).Forget();
        return this;
    }

    async Task Load(string id)
    {
        if (await _loader.LoadAssetAsync<Sprite>(BundlePathConstructor.GetCutsceneBackgroundPath(id), id) is not { } sprite)
            return;

        _picture.Show(sprite).Alpha = 0;
        _ = _picture.Fade(1, FadeSeconds);
    }
}
