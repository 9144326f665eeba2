using System.Runtime.InteropServices;

namespace Velvetine.Engine;

/// <summary>Looks after the memory in which pixels lie, outside the collector's heap.</summary>
static unsafe class Allocator
{
    const long SkiaCacheBytes = 64 << 20;

    /// <summary>Left alone, glibc keeps the room of freed pictures for ever, in a heap for each worker. Zero elsewhere.</summary>
    static readonly nint Trim;

    static int _collections;

    static Allocator()
    {
        SKGraphics.SetResourceCacheTotalByteLimit(SkiaCacheBytes);
        NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out Trim);
    }

    /// <summary>After each full collection, a worker hands what that has freed back to the system.</summary>
    public static void ReturnFreedMemory()
    {
        var collections = GC.CollectionCount(GC.MaxGeneration);
        if (Trim == 0 || collections == _collections)
            return;

        _collections = collections;
        Task.Run(() =>
        {
            GC.WaitForPendingFinalizers();
            ((delegate* unmanaged<nuint, int>)Trim)(0);
        });
    }
}
