namespace Velvetine;

/// <summary>A named value of an analytics event. Can be written as a pair: <c>("source", source)</c>.</summary>
public readonly record struct EventParameter(string key, object? value)
{
    public static implicit operator EventParameter((string Key, object? Value) pair) => new(pair.Key, pair.Value);
}

public static class AnalyticsExtensions
{
    public static void Add(this List<EventParameter> list, string key, object? value) => list.Add(new(key, value));
}
