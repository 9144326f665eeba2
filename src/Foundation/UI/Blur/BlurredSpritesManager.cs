namespace Velvetine;

/// <summary>Blurs each picture once, shares the copy, and frees it when its last user lets go.</summary>
public sealed class BlurredSpritesManager : IDisposable
{
    readonly Dictionary<(Sprite Source, int SizeDivisor, int Samples), (Sprite Sprite, HashSet<object> Links)> _copies = [];

    public Sprite GetBlurredSprite(Sprite source, object link, string blurConfigId)
    {
        var placement = Game.GameBalance.BlurConfig.GetConfig(blurConfigId);
        return GetBlurredSprite(source, link, placement.sizeDivisor, placement.samples);
    }

    /// <summary>The copy lives until <see cref="ReleaseByLink"/> has been called for every link that asked for it.</summary>
    public Sprite GetBlurredSprite(Sprite source, object link, int sizeDivisor, int samples)
    {
        var key = (source, sizeDivisor, samples);
        if (!_copies.TryGetValue(key, out var copy))
            _copies[key] = copy = (source.Blurred(sizeDivisor, samples), new(ReferenceEqualityComparer.Instance));
        copy.Links.Add(link);
        return copy.Sprite;
    }

    public void ReleaseByLink(object link)
    {
        foreach (var (key, copy) in _copies)
        {
            if (copy.Links.Remove(link) && copy.Links.Count == 0 && _copies.Remove(key))
                copy.Sprite.Destroy();
        }
    }

    public void Dispose()
    {
        foreach (var copy in _copies.Values)
            copy.Sprite.Destroy();
        _copies.Clear();
    }
}
