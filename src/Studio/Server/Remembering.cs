namespace Velvetine.Studio;

static class Remembering
{
    /// <summary>Keeps the newest entries, of which there are never more than so many.</summary>
    public static void Remember<TKey, TValue>(this OrderedDictionary<TKey, TValue> newest, TKey key, TValue value, int atMost)
        where TKey : notnull
    {
        newest.Remove(key);
        while (newest.Count >= atMost)
            newest.RemoveAt(0);
        newest.Add(key, value);
    }
}
