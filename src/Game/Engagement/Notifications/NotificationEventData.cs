namespace Velvetine;

/// <summary>Something worth telling a player who has left, from <paramref name="FireTime"/> on. All times are local.</summary>
public sealed record NotificationEventData(string Type, DateTime FireTime)
{
    /// <summary>The moment after which it is pointless.</summary>
    public DateTime? WontBeRelevant { get; init; }

    public CharacterInfo? RelatedChar { get; init; }
}

/// <summary>The types of the everyday game. Live events name theirs in their settings.</summary>
public static class NotificationEventType
{
    public const string Unmatch = "Unmatch";
    public const string CharOnline = "CharOnline";
    public const string SwipesReady = "SwipesReady";
    public const string DailyQuests = "DailyQuests";
    public const string DailyBonusReady = "DailyBonusReady";
    public const string NightBonusReady = "NightBonusReady";
    public const string Spam = "Spam";
    public const string Booster = "Booster";
    public const string BlindDateUnmatch = "BlindDateUnmatch";
    public const string Event = "Event";
    public const string EpicRetentionEvent = "EpicRetentionEvent";
}
