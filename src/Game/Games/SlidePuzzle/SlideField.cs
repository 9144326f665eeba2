namespace Velvetine;

/// <summary>Where a puzzle's tiles lie. Cells count row by row from the bottom left; a tile is known by its home cell.</summary>
public sealed class SlideField(int width, int height, int missingTile)
{
    const int ScrambleMoves = 1000;

    // The cell of each tile. That of the missing one is the gap.
    readonly int[] _cells = [.. Enumerable.Range(0, width * height)];

    public int Width => width;

    public int Height => height;

    public IEnumerable<int> Tiles => Enumerable.Range(0, _cells.Length).Where(tile => tile != missingTile);

    public int Gap => _cells[missingTile];

    public bool IsSolved => Tiles.All(IsHome);

    /// <summary>The share of the tiles that are at home; halves round to even.</summary>
    public int Percent => (int)Math.Round(100.0 * Tiles.Count(IsHome) / Tiles.Count());

    /// <summary>A whole picture but for one corner, any of the four.</summary>
    public static SlideField WithoutACorner(int width, int height)
    {
        int[] corners = [0, width - 1, width * (height - 1), width * height - 1];
        return new(width, height, corners.GetRandomElement());
    }

    public int CellOf(int tile) => _cells[tile];

    public (int X, int Y) PlaceOf(int cell) => (cell % width, cell / width);

    /// <summary>Only a tile beside the gap can move.</summary>
    public bool TryMove(int tile)
    {
        if (!CellsBesideGap().Contains(CellOf(tile)))
            return false;
        PutIntoGap(tile);
        return true;
    }

    /// <summary>From anywhere, which may leave a puzzle that can't be solved.</summary>
    public void PutIntoGap(int tile) => (_cells[tile], _cells[missingTile]) = (Gap, CellOf(tile));

    /// <summary>By legal moves alone, so that there is always a way back.</summary>
    public void Scramble()
    {
        do
        {
            for (var move = 0; move < ScrambleMoves; move++)
                PutIntoGap(Array.IndexOf(_cells, CellsBesideGap().GetRandomElement()));
        }
        while (IsSolved);
    }

    bool IsHome(int tile) => CellOf(tile) == tile;

    IEnumerable<int> CellsBesideGap()
    {
        var (x, y) = PlaceOf(Gap);
        if (x > 0)
            yield return Gap - 1;
        if (x < width - 1)
            yield return Gap + 1;
        if (y > 0)
            yield return Gap - width;
        if (y < height - 1)
            yield return Gap + width;
    }
}
