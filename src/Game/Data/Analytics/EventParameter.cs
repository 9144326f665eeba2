namespace Velvetine;

/// <summary>A named value of an analytics event. Can be written as a pair: <c>("source", source)</c>.</summary>
public readonly record struct EventParameter(string key, object? value)
{
    public static implicit operator EventParameter((string Key, object? Value) pair) => new(pair.Key, pair.Value);
}

/// <summary>Which services get an event. A "clear" one goes without the standard parameters.</summary>
[Flags]
public enum AnalyticsOptions : uint
{
    FirebaseEvent = 1,
    AppsflyerEvent = 2,
    FirebaseClear = 4,
    AppsflyerClear = 8,
    All = FirebaseEvent | AppsflyerEvent,
    Clear = FirebaseClear | AppsflyerClear,
    AllClear = All | Clear,
}

public static class AnalyticsExtensions
{
    public static void Add(this List<EventParameter> list, string key, object? value) => list.Add(new(key, value));
}
