namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class BundlesManager
{
    public void UnloadAll()
    {
        foreach (var entry in _entries.Values)
            entry.Unload();
    }
}
