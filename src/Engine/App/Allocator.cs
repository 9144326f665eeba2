using System.Runtime.InteropServices;

namespace Velvetine.Engine;

/// <summary>
/// Looks after the memory in which pixels lie. Left alone, glibc keeps the room of freed pictures for ever, in a heap
/// for each worker; other systems lack these calls and don't need them.
/// </summary>
static unsafe class Allocator
{
    const long SkiaCacheBytes = 64 << 20;

    /// <summary>Photos get pages of their own. For the smaller layers of each frame, that would be too slow.</summary>
    const int OwnPagesFromBytes = 5 << 20;

    const int TrimThreshold = -1, MapThreshold = -3, MostHeaps = -8;

    static readonly delegate* unmanaged<nuint, int> Trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");
    static int _collections;

    public static void Configure()
    {
        SKGraphics.SetResourceCacheTotalByteLimit(SkiaCacheBytes);
        if (Trim == null)
            return;

        var setOption = (delegate* unmanaged<int, int, int>)Find("mallopt");
        setOption(MostHeaps, 1);
        setOption(MapThreshold, OwnPagesFromBytes);
        setOption(TrimThreshold, 2 * OwnPagesFromBytes);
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
