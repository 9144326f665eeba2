namespace Velvetine;

/// <summary>Counting in, merging and comparing dictionaries.</summary>
public static class DictionaryExtensions
{
    public static void AddOrIncrease<K, V>(this Dictionary<K, V> totals, K key, V value) where K : notnull where V : INumber<V> =>
        totals[key] = totals.GetValueOrDefault(key, V.Zero) + value;

    /// <summary>A new dictionary with the entries of both; the second wins.</summary>
    public static Dictionary<K, V> MergeWith<K, V>(this IReadOnlyDictionary<K, V> origin, IReadOnlyDictionary<K, V> another)
        where K : notnull
    {
        var merged = origin.ToDictionary();
        foreach (var (key, value) in another)
            merged[key] = value;
        return merged;
    }

    /// <summary>What the second dictionary changed, then what it added. Removed keys are not reported.</summary>
    public static Dictionary<K, V> CompareWith<K, V>(this IReadOnlyDictionary<K, V> origin, IReadOnlyDictionary<K, V> compared)
        where K : notnull
    {
        var changed = origin.Keys.Where(key => compared.TryGetValue(key, out var value) && !Equals(origin[key], value));
        var added = compared.Keys.Where(key => !origin.ContainsKey(key));
        return changed.Concat(added).ToDictionary(key => key, key => compared[key]);
    }

    public static void RemoveWhere<K, V>(this Dictionary<K, V> dictionary, Func<KeyValuePair<K, V>, bool> predicate)
        where K : notnull
    {
        foreach (var (key, _) in dictionary.Where(predicate).ToArray())
            dictionary.Remove(key);
    }
}
