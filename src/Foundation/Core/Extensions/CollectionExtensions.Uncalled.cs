using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class CollectionExtensions
{
    public static bool ContainsIgnoreCase(this IEnumerable<string?> items, string? element) =>
        items.Contains(element, StringComparer.InvariantCultureIgnoreCase);

    public static bool IsElementsEquals<T>(this IEnumerable<T>? self, IEnumerable<T>? other) =>
        self is null || other is null ? self is null && other is null : self.SequenceEqual(other);

    public static bool TryGetFirst<T>(this IEnumerable<T>? items, Func<T, bool> predicate, [MaybeNullWhen(false)] out T result)
    {
        foreach (var item in items?.Where(predicate) ?? [])
        {
            result = item;
            return true;
        }
        result = default;
        return false;
    }

    public static bool TryGetByIndex<T>(this IReadOnlyList<T> self, int index, [MaybeNullWhen(false)] out T result)
    {
        var exists = index >= 0 && index < self.Count;
        result = exists ? self[index] : default;
        return exists;
    }

    public static string JoinToString<T>(this IEnumerable<T> self, string? separator) => string.Join(separator, self);

    public static void AddFromRangeIfNotPresent<T>(this List<T> list, IEnumerable<T> range)
    {
        foreach (var element in range)
            list.AddIfNotPresent(element);
    }

    public static List<T> AppendNotNull<T>(this List<T> list, T? element)
    {
        if (element is not null)
            list.Add(element);
        return list;
    }

    /// <summary>Moves the elements that satisfy the predicate to the front; both groups keep their order.</summary>
    public static List<T> SortBy<T>(this List<T> list, Func<T, bool> predicate)
    {
        var sorted = list.OrderByDescending(predicate).ToArray();
        list.Clear();
        list.AddRange(sorted);
        return list;
    }

    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? items) => items is null || !items.Any();

    public static void AddRange<T>(this HashSet<T> set, IEnumerable<T>? items) => set.UnionWith(items ?? []);
}
