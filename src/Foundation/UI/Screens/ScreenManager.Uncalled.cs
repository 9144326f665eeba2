using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class ScreenManager
{
    public bool TryCreateScreen<T>([NotNullWhen(true)] out T? screen) where T : BaseScreen, new() =>
        (screen = CreateScreen<T>()) != null;

    public bool TryFindScreen<T>([NotNullWhen(true)] out T? screen) where T : BaseScreen => (screen = FindScreen<T>()) != null;

    /// <summary>0 for the top screen, -1 when there is none of that class.</summary>
    public int GetScreenIndexFormTop<T>() where T : BaseScreen =>
        _screens.FindLastIndex(screen => screen is T) is var index and >= 0 ? _screens.Count - 1 - index : -1;

    public bool IsScreenInDelayedQueue(Type screenType) => _delayed.IsScreenInDelayedQueue(screenType);
}
