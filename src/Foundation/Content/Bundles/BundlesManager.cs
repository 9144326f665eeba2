using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Owns every loaded bundle: counts its holders and unloads it when the last one gives it back.</summary>
public sealed partial class BundlesManager
{
    readonly Dictionary<string, Entry> _entries = [];
    readonly BundlesLoader _loader;
    readonly CancellationToken _cancellation;
    int _nextRequestId;

    public BundlesManager(BundlesLoader loader, CancellationToken cancellation)
    {
        _loader = loader;
        _cancellation = cancellation;
        Game.ServiceInitializeAnnouncer.NotifyOnInitialize(this);
    }

    /// <summary>Raised for the loads that have to wait for at least one bundle.</summary>
    public event Action<int, RequestStatus, IReadOnlyList<string>>? OnRequestChanged;

    /// <summary>The number of holders of each bundle that has any.</summary>
    public Dictionary<string, int> CountHolders() => _entries.ToDictionary(entry => entry.Key, entry => entry.Value.Holders);

    public bool TryGetLoadedBundle(string bundleId, [NotNullWhen(true)] out LoadedBundle? bundle)
    {
        bundle = _entries.GetValueOrDefault(bundleId)?.Bundle;
        return bundle is not null;
    }

    /// <summary>Takes one holder for each id, or none when it throws or the game is closing (an empty list).</summary>
    public async Task<List<LoadedBundle>> Load(IReadOnlyList<string> bundleIds, bool checkLatestOnlyOncePerSession = false)
    {
        var entries = bundleIds.Select(Hold).ToList();
        var bundles = new List<LoadedBundle>();
        try
        {
            if (entries.Any(entry => entry.Bundle is null))
                await LoadMissing(entries, checkLatestOnlyOncePerSession);
            _cancellation.ThrowIfCancellationRequested();
            bundles.AddRange(entries.Select(entry => entry.Bundle).OfType<LoadedBundle>());
        }
        catch (Exception)
        {
            entries.ForEach(GiveBack);
            if (!_cancellation.IsCancellationRequested)
                throw;
        }
        return bundles;
    }

    public async Task<LoadedBundle?> LoadAndReturnBundleOrNull(string bundleId, bool checkLatestOnlyOncePerSession = false) =>
        (await Load([bundleId], checkLatestOnlyOncePerSession)).FirstOrDefault();

    /// <summary>Reads the JSON that a manifest bundle consists of, and holds nothing afterwards.</summary>
    public async Task<T?> LoadManifest<T>(string bundleId) where T : class
    {
        var bundle = await LoadAndReturnBundleOrNull(bundleId);
        try
        {
            return bundle?.ReadText<T>();
        }
        finally
        {
            UnloadBundle(bundle);
        }
    }

    /// <summary>Takes a holder of the cached copy without asking the server; null when there is none.</summary>
    public async Task<LoadedBundle?> LoadFromDiskAsync(string bundleId)
    {
        if (!TryGetLoadedBundle(bundleId, out var bundle))
            bundle = await _loader.LoadFromDiskAsync(bundleId);
        return bundle is null ? null : Hold(bundleId).Adopt(bundle);
    }

    public void UnloadBundle(LoadedBundle? bundle)
    {
        if (bundle is not null && _entries.TryGetValue(bundle.Name, out var entry) && entry.Bundle == bundle)
            GiveBack(entry);
    }

    public void UnloadBundles(IEnumerable<LoadedBundle> bundles)
    {
        foreach (var bundle in bundles)
            UnloadBundle(bundle);
    }

    async Task LoadMissing(List<Entry> entries, bool checkOnlyOnce)
    {
        var requestId = _nextRequestId++;
        var ids = entries.ConvertAll(entry => entry.Id);
        var missing = entries.Where(entry => entry.Bundle is null).Distinct().ToList();

        var idle = missing.FindAll(entry => entry.Loading.IsCompleted);
        var check = _loader.CheckForUpdates(requestId, idle.ConvertAll(entry => entry.Id), checkOnlyOnce);
        foreach (var entry in idle)
            entry.Loading = Fill(entry, check);
        var loads = Task.WhenAll(missing.Select(entry => entry.Loading));

        await check;
        OnRequestChanged.RaiseGuarded(requestId, RequestStatus.Start, ids);
        var status = RequestStatus.Exception;
        try
        {
            await loads;
            status = RequestStatus.Finish;
        }
        finally
        {
            OnRequestChanged.RaiseGuarded(requestId, status, ids);
        }
    }

    async Task Fill(Entry entry, Task<BundleOffers> check) => entry.Adopt(await _loader.Load(entry.Id, await check));

    Entry Hold(string bundleId)
    {
        if (!_entries.TryGetValue(bundleId, out var entry))
            _entries[bundleId] = entry = new Entry(bundleId);
        entry.Holders++;
        return entry;
    }

    void GiveBack(Entry entry)
    {
        if (--entry.Holders > 0)
            return;
        entry.Unload();
        _entries.Remove(entry.Id);
    }

    /// <summary>A bundle that somebody holds, loaded or still on its way.</summary>
    sealed class Entry(string id)
    {
        public string Id => id;
        public int Holders { get; set; }
        public Task Loading { get; set; } = Task.CompletedTask;
        public LoadedBundle? Bundle { get; private set; }

        /// <summary>A load from disk can cross one from the server: the copy that came first stays.</summary>
        public LoadedBundle Adopt(LoadedBundle bundle)
        {
            Bundle ??= bundle;
            if (Bundle != bundle)
                bundle.Unload();
            return Bundle;
        }

        public void Unload()
        {
            Bundle?.Unload();
            Bundle = null;
        }
    }
}

public enum RequestStatus
{
    Start,
    Finish,
    Exception,
}
