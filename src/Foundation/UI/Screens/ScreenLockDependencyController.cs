namespace Velvetine;

/// <summary>Which screens may open above one screen: either only those listed, or all but them.</summary>
public sealed class ScreenLockDependency
{
    public string id = "";
    public bool isAllowedScreenIdsMode;
    public HashSet<string> dependentScreenIds = [];
}

/// <summary>Which screen may not cover which other. Whether anything may come at all is told by <see cref="Moment"/>.</summary>
public sealed class ScreenLockDependencyController(IEnumerable<ScreenLockDependency> rows)
{
    readonly Dictionary<string, ScreenLockDependency> _rows = rows.ToDictionary(row => row.id);

    public static ScreenLockDependencyController Shipped() =>
        new(Resources.Load<List<ScreenLockDependency>>("Assets/ScreenLockDependencyConfig"));

    public bool IsPossibleToShowAnotherScreen(string? existingScreenId, string screenToShowId) =>
        existingScreenId is null || !_rows.TryGetValue(existingScreenId, out var row)
        || row.dependentScreenIds.Contains(screenToShowId) == row.isAllowedScreenIdsMode;
}
