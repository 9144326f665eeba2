namespace Velvetine;

/// <summary>Tiles of which the player picks one. Once there is a pick, the others step back.</summary>
public sealed class ChoiceSet<T>(Action<T> picked) where T : notnull
{
    readonly Dictionary<T, Choice> _tiles = [];
    readonly ToggleGroup _group = new();

    public bool HasPick => _group.Current != null;

    public Choice Add(T value, Choice tile)
    {
        _tiles[value] = tile;
        tile.Group = _group;
        return tile.Named($"{value}").WhenChosen(() =>
        {
            Show(value);
            picked(value);
        });
    }

    /// <summary>Marks a value without telling anybody; one that has no tile clears the pick.</summary>
    public void Show(T? value)
    {
        foreach (var (own, tile) in _tiles)
            tile.SetWithoutNotify(own.Equals(value));
        foreach (var tile in _tiles.Values)
            tile.Plate.Alpha = tile.IsOn || !HasPick ? 1 : 0.5f;
    }
}
