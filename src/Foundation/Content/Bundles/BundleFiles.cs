using Velvetine.Archives;

namespace Velvetine;

/// <summary>The disk cache: one file for each bundle, and the hash of the version that it holds.</summary>
public sealed class BundleFiles(string folder, LocalStorage localStorage)
{
    readonly BundlesCache _hashes = localStorage.GetOrNew<BundlesCache>();

    /// <summary>Ids come from downloaded manifests, so one that could lead out of the cache is refused.</summary>
    public string BundlePath(string bundleId) =>
        bundleId.AsSpan().ContainsAny('\\', ':', '\0') || bundleId.Split('/').Any(segment => segment is "" or "." or "..")
            ? throw new InvalidDataException($"\"{bundleId}\" is not a bundle id")
            : Path.Combine(folder, bundleId);

    public bool Has(string bundleId) => File.Exists(BundlePath(bundleId));

    public bool IsCurrent(string bundleId, string? hash) =>
        _hashes.TryGetValue(bundleId, out var cached) && cached == hash && Has(bundleId);

    /// <summary>A file that fails to open, or holds something else than was filed, loses its hash and so comes again.</summary>
    public async Task<LoadedBundle> Open(string bundleId)
    {
        var path = BundlePath(bundleId);
        var hash = _hashes.GetValueOrDefault(bundleId);
        try
        {
            return new LoadedBundle(bundleId, await Work.Run(() => Verified(BundleArchive.Open(path), bundleId, hash)));
        }
        catch (Exception)
        {
            if (_hashes.Remove(bundleId))
                localStorage.Save();
            throw;
        }
    }

    /// <summary>Throws, and writes nothing, unless it is the announced bundle. A failed write costs only the caching.</summary>
    public async Task<LoadedBundle> Store(string bundleId, string? hash, byte[] bytes, CancellationToken cancellation)
    {
        var path = BundlePath(bundleId);
        var archive = await Work.Run(() => Verified(BundleArchive.Open(bytes), bundleId, hash));
        try
        {
            await Work.Run(() => Write(path, bytes));
            if (hash is not null && !cancellation.IsCancellationRequested)
            {
                _hashes[bundleId] = hash;
                localStorage.Save();
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            var report = $"SavingBundleException: Exception: {e.Message}. When saving the file: {path}";
            Game.CrashReporting.ReportException(report, e.StackTrace ?? "");
        }
        return new LoadedBundle(bundleId, archive);
    }

    static void Write(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(SafeFile.TempPath(path), bytes); // unflushed: what a power cut spoils comes again
        SafeFile.Move(SafeFile.TempPath(path), path);
    }

    // An archive with a flipped byte opens, and so does a wrong one: both only show when every asset is read.
    static BundleArchive Verified(BundleArchive archive, string bundleId, string? announcedHash)
    {
        try
        {
            var hash = BundleFormat.Hash(bundleId, archive.ReadAssets());
            return announcedHash is null || hash == announcedHash
                ? archive
                : throw new InvalidDataException($"The bundle {bundleId} has the hash {hash} in place of {announcedHash}");
        }
        catch (InvalidDataException)
        {
            archive.Dispose();
            throw;
        }
    }
}

/// <summary>The hash of each cached file by bundle id. The class name is a key in the local save file.</summary>
public sealed class BundlesCache : Dictionary<string, string>;
