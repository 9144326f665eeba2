using System.Collections.Concurrent;
using System.Diagnostics;

namespace Velvetine.Studio;

/// <summary>Offers the content's bundles, and follows the sources as writers change them.</summary>
sealed class BundleService(IReadOnlyList<string> folders, Action<string> log)
{
    const int MaxQuestionLength = 1 << 20;
    static readonly TimeSpan LookAgainAfter = TimeSpan.FromSeconds(2);

    sealed record WantedBundle(string BundleId, string? Hash = null);

    sealed record WantedBundles(WantedBundle?[] Bundles);

    readonly List<string> _folders = [.. folders];
    readonly ConcurrentDictionary<string, PackedBundle?> _replaced = [];
    readonly Lock _looking = new();
    ContentCatalog? _catalog;
    long _lookedAt;

    public ContentCatalog Catalog
    {
        get
        {
            lock (_looking)
                return _catalog == null || Stopwatch.GetElapsedTime(_lookedAt) > LookAgainAfter ? Look() : _catalog;
        }
    }

    public void AddFolder(string folder)
    {
        lock (_looking)
        {
            _folders.Add(folder);
            Look();
        }
    }

    /// <summary>Offers this in place of what the content makes; null withdraws the bundle.</summary>
    public void Replace(string id, PackedBundle? bundle) => _replaced[id] = bundle;

    public object GetChanged(StudioRequest request) => new
    {
        bundleList = (
            from wanted in request.Json<WantedBundles>("clientBundles", MaxQuestionLength).Bundles
            let bundle = Find(wanted?.BundleId ?? "")
            where bundle != null && bundle.Hash != wanted?.Hash
            select new
            {
                bundle = new { platform = "Android", bundleId = bundle.Id, bundle.Hash },
                urlSuffix = $"{bundle.Id}/{bundle.Hash}",
            }).ToList(),
    };

    /// <summary>The suffix is only ever a key, never a path on the disk.</summary>
    public byte[] Download(string urlSuffix)
    {
        var slash = urlSuffix.LastIndexOf('/');
        return slash > 0 && Find(urlSuffix[..slash]) is { } bundle && bundle.Hash == urlSuffix[(slash + 1)..]
            ? bundle.Pack()
            : throw StudioError.NotFound("no such bundle");
    }

    PackedBundle? Find(string id) => _replaced.TryGetValue(id, out var bundle) ? bundle : Catalog.Bundles.GetValueOrDefault(id);

    ContentCatalog Look()
    {
        var catalog = ContentCatalog.Read(_folders);
        if (catalog != _catalog)
            Task.Run(() => catalog.Problems.ToList().ForEach(problem => log($"Content: {problem}")));
        _lookedAt = Stopwatch.GetTimestamp();
        return _catalog = catalog;
    }
}
