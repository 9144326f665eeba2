namespace Velvetine;

/// <summary>The texts and the rank of each type of notification, and the live events that have some.</summary>
[BalanceConfig(FirebaseNames.NotificationsConfig)]
public sealed class NotificationsConfig : ConfigBase
{
    public List<NotificationConfig> Notifications = [];
    public EventNotificationConfig[]? EventNotificationItems;

    public NotificationConfig? GetNotificationConfig(string type) => Notifications.Find(entry => entry.Type == type);
}

public sealed class NotificationConfig
{
    /// <summary>The priority of types that have their own moments and don't compete for the day's windows.</summary>
    public const int OutsideThePlan = -1;

    public string Type = "";

    /// <summary>Smaller numbers are planned first.</summary>
    public int Priority;

    public bool OnlyOnce;

    /// <summary>One is picked by chance for each notification.</summary>
    public List<ContentData> Contents = [];

    /// <summary>For an event's type: it tells of the running event, counted from leaving, and not of its start.</summary>
    public bool IsNotifiesDuringTheEvent;

    /// <summary>For an event's type: a notification after each of these hours. Without any, one comes at once.</summary>
    public int[]? HoursToRepeat;

    public sealed class ContentData
    {
        // Text keys.
        public string Title = "";
        public string Body = "";

        // Part of the format; nothing shows them.
        public string? Icon;
        public string? Banner;
    }
}

public sealed class EventNotificationConfig
{
    public string eventId = "";

    /// <summary>Tells of the start as many hours later as the day was old when the player left.</summary>
    public bool isNeedToAddHoursOffset;
}
