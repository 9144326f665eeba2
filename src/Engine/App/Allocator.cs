using System.Runtime.InteropServices;

namespace Velvetine.Engine;

/// <summary>
/// Looks after the memory in which pixels lie. Left alone, glibc keeps the room of freed pictures for ever, in a heap
/// for each worker; other systems lack these calls and don't need them.
/// </summary>
static unsafe class Allocator
{
    const long SkiaCacheBytes = 24 << 20;

    /// <summary>Photos get pages of their own. The upper bound is the most that glibc accepts.</summary>
    const int OwnPagesFromBytes = 5 << 20, OwnPagesAtLatest = 32 << 20;

    const int TrimThreshold = -1, MapThreshold = -3, MostHeaps = -8;

    static readonly delegate* unmanaged<nuint, int> Trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");
    static readonly delegate* unmanaged<int, int, int> SetOption = (delegate* unmanaged<int, int, int>)Find("mallopt");
    static int _collections;

    public static void Configure()
    {
        SKGraphics.SetResourceCacheTotalByteLimit(SkiaCacheBytes);
        if (Trim != null)
            SetOption(MostHeaps, 1);
    }

    /// <summary>Layers as large as the canvas come and go in every frame: they stay in the heap, as new pages are slow.</summary>
    public static void FollowCanvas(SKSize pixels)
    {
        if (Trim == null)
            return;

        var layerBytes = pixels.Width * pixels.Height * sizeof(uint);
        var ownPagesFrom = (int)Math.Clamp(2 * layerBytes, OwnPagesFromBytes, OwnPagesAtLatest);
        SetOption(MapThreshold, ownPagesFrom);
        SetOption(TrimThreshold, 2 * ownPagesFrom);
    }

    /// <summary>After each full collection, a worker hands what that has freed back to the system.</summary>
    public static void ReturnFreedMemory()
    {
        var collections = GC.CollectionCount(GC.MaxGeneration);
        if (Trim == null || collections == _collections)
            return;

        _collections = collections;
        Task.Run(() =>
        {
            GC.WaitForPendingFinalizers();
            Trim(0);
        });
    }

    static nint Find(string function) =>
        NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), function, out var address) ? address : 0;
}
