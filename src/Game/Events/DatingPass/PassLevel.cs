namespace Velvetine;

/// <summary>How far a pass has come: the highest level reached, and the points on the way to the next.</summary>
/// <param name="Index">From 0.</param>
/// <param name="Progress">At the last level as much as is <paramref name="Needed"/>, for a full bar.</param>
public readonly record struct PassLevel(int Index, int Progress, int Needed, bool IsLast)
{
    public static readonly PassLevel None = new(-1, 0, 0, IsLast: false);

    public static PassLevel For(int points, IReadOnlyList<int> requirements)
    {
        foreach (var (index, needed) in requirements.Index())
        {
            if (points < needed)
                return new(index - 1, points, needed, IsLast: false);
            points -= needed;
        }
        return new(requirements.Count - 1, requirements[^1], requirements[^1], IsLast: true);
    }
}
