namespace Velvetine;

/// <summary>Which screens may open above one screen: either only those listed, or all but them.</summary>
public sealed class ScreenLockDependency
{
    public string id = "";
    public bool isAllowedScreenIdsMode;
    public HashSet<string> dependentScreenIds = [];
}

/// <summary>Keeps a popup from breaking into a screen that must not be interrupted.</summary>
public sealed class ScreenLockDependencyController(IEnumerable<ScreenLockDependency> rows)
{
    /// <summary>In a list of ids, this stands for every screen that opens without the player asking for it.</summary>
    public const string Unasked = nameof(Unasked);

    readonly Dictionary<string, ScreenLockDependency> _rows = rows.ToDictionary(row => row.id);

    public static ScreenLockDependencyController Shipped() =>
        new(Resources.Load<List<ScreenLockDependency>>("Assets/ScreenLockDependencyConfig"));

    public bool IsPossibleToShowAnotherScreen(string? existingScreenId, string screenToShowId, bool isUnasked = false)
    {
        if (existingScreenId is null || !_rows.TryGetValue(existingScreenId, out var row))
            return true;

        var isListed = row.dependentScreenIds.Contains(screenToShowId) || (isUnasked && row.dependentScreenIds.Contains(Unasked));
        return isListed == row.isAllowedScreenIdsMode;
    }
}
