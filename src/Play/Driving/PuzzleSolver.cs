namespace Velvetine.Play;

/// <summary>Tries every way through a slide puzzle, so it is for boards of nine cells at most.</summary>
public static class PuzzleSolver
{
    public const int MostCells = 9;

    /// <summary>The shortest row of tiles to tap.</summary>
    public static List<int> Solve(SlideField field)
    {
        // A position is a digit for each tile, which is its cell; the gap's cell comes last.
        var tiles = field.Tiles.ToArray();
        var start = string.Concat(tiles.Select(field.CellOf).Append(field.Gap));
        var goal = string.Concat(tiles);
        var ways = new Dictionary<string, (string Before, int Tile)> { [start] = default };
        for (var open = new Queue<string>([start]); open.TryDequeue(out var position);)
        {
            if (position.StartsWith(goal, StringComparison.Ordinal))
                return WayTo(position);

            for (var index = 0; index < tiles.Length; index++)
            {
                if (!AreNeighbours(position[index] - '0', position[^1] - '0'))
                    continue;

                var moved = $"{position[..index]}{position[^1]}{position[(index + 1)..^1]}{position[index]}";
                if (ways.TryAdd(moved, (position, tiles[index])))
                    open.Enqueue(moved);
            }
        }
        throw new PlayException("This puzzle can't be solved");

        List<int> WayTo(string position) => position == start ? [] : [.. WayTo(ways[position].Before), ways[position].Tile];

        bool AreNeighbours(int a, int b) =>
            Math.Abs(a % field.Width - b % field.Width) + Math.Abs(a / field.Width - b / field.Width) == 1;
    }
}
