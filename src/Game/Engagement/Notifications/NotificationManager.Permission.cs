namespace Velvetine;

/// <summary>How often the player was asked for permission. Class and field names are keys in the save file.</summary>
public sealed class NotificationManagerData
{
    public DateTime pushNotificationsPopupLastViewedDate;
    public int specialPushNotificationsPopupViewedCount;

    /// <summary>Where the player last went to allow notifications, until that has been reported.</summary>
    public string? notificationEnablingSource;
}

// Asking for permission: once at the first start, and twice more at moments when a notification would help.
public sealed partial class NotificationManager
{
    const int DaysBetweenSpecialPopups = 7;

    bool IsAllowed => service.Status >= AuthorizationStatus.Authorized;

    /// <summary>Ends at once, or when the popup has closed.</summary>
    public async Task ShowPushNotificationsPopupIfNeed(PushPopupSource source)
    {
        if (IsAllowed || !IsTimeToAsk(source))
            return;

        if (source != PushPopupSource.GameStart)
            _data.specialPushNotificationsPopupViewedCount++;
        _data.pushNotificationsPopupLastViewedDate = clock.UtcNow;
        await Game.ScreenManager.Show(new PushNotificationsPopup(service.Status, source)).ClosedAsync;
        Game.AdManager.KeepPeace();
    }

    /// <summary>Asks the system for permission or, once that has been refused, leads to its settings.</summary>
    public void EnableNotifications(PushPopupSource source)
    {
        _data.notificationEnablingSource = source switch
        {
            PushPopupSource.GameStart => "game_start",
            PushPopupSource.Reward => "reward",
            PushPopupSource.BlowKiss => "blow_kiss",
            PushPopupSource.CharacterOffline => "character_offline",
            _ => "not_determined",
        };
        if (service.Status == AuthorizationStatus.NotDetermined)
            service.RequestPermission();
        else
            service.OpenSettings();
    }

    bool IsTimeToAsk(PushPopupSource source) => source == PushPopupSource.GameStart
        ? _data.pushNotificationsPopupLastViewedDate == default
        : _data.specialPushNotificationsPopupViewedCount switch
        {
            0 => true,
            1 => DaysSinceLastView() >= DaysBetweenSpecialPopups,
            _ => false,
        };

    int DaysSinceLastView()
    {
        var now = clock.UtcNow;
        var viewed = now - Stamps.Since(_data.pushNotificationsPopupLastViewedDate, now);
        return (now.Date - viewed.Date).Days;
    }

    void ReportPermissionIfNew()
    {
        if (!IsAllowed || _data.notificationEnablingSource.IsNullOrEmpty())
            return;
        Game.AnalyticsController.SendEvent(EventNames.PushAllowed, ParameterNames.Type, _data.notificationEnablingSource);
        _data.notificationEnablingSource = null;
    }
}
