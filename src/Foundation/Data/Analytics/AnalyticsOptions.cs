namespace Velvetine;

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
