namespace Velvetine;

/// <summary>Picks and shuffles with the game's one seeded generator.</summary>
public static class RandomExtensions
{
    /// <summary>The default value, without a draw, when there is nothing to pick.</summary>
    public static T? GetRandomElement<T>(this IEnumerable<T> items)
    {
        var list = items as IReadOnlyList<T> ?? [.. items];
        return list.Count == 0 ? default : list[Rng.Range(0, list.Count)];
    }

    public static List<T> Shuffle<T>(this List<T> list)
    {
        for (var last = list.Count - 1; last > 0; last--)
        {
            var other = Rng.Range(0, last + 1);
            (list[other], list[last]) = (list[last], list[other]);
        }
        return list;
    }
}
