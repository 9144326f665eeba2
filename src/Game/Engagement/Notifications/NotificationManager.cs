namespace Velvetine;

/// <summary>Leaves notifications behind whenever the player leaves, and takes them back when the player returns.</summary>
public sealed partial class NotificationManager(
    Storage storage, GameBalance balance, ITimeManager clock, ILocalNotifications service)
    : INotificationReceiver
{
    public const string LogChannel = "Notifications";
    public const string TypeKey = "Type";

    readonly NotificationManagerData _data = storage.GetOrNew<NotificationManagerData>();
    readonly NotificationsConfig _config = balance.NotificationsConfig;
    readonly NotificationScheduler _scheduler = new(balance.NotificationsConfig, balance.GeneralSettings);
    readonly NotificationContent _content = new(balance.NotificationsConfig);
    readonly List<string> _receivedTypes = [], _clickedTypes = [];

    bool HasNotifications => _config.Notifications.Count > 0;

    public void InitOnStart()
    {
        service.Receiver = this;
        Game.Instance.OnApplicationFocusChanged += OnFocus;
        OnFocus(true);
        if (HasNotifications)
            GetReadyToPlan().Forget();
    }

    public void OnClose()
    {
        // A window that is minimised loses the focus twice.
        service.RemoveAllPending();
        if (HasNotifications)
            ScheduleAllNotifications();
    }

    public void OnNotificationReceive(LocalNotification notification) =>
        Record(notification, _receivedTypes, EventNames.PushRecieved);

    public void OnNotificationClick(LocalNotification notification) =>
        Record(notification, _clickedTypes, EventNames.PushClicked);

    static void Record(LocalNotification notification, List<string> types, string eventName)
    {
        var type = notification.Payload.GetValueOrDefault(TypeKey, "Unknown");
        types.Add(type);
        Game.AnalyticsController.SendEvent(eventName, ParameterNames.Type, type);
    }

    async Task GetReadyToPlan()
    {
        var cancellation = Game.Instance.GetCancellationToken();
        await NotificationScheduler.LoadNames();

        // The player may have turned to another window while the game was loading.
        if (!Stage.HasFocus && !cancellation.IsCancellationRequested)
            OnClose();
    }

    void OnFocus(bool focus)
    {
        if (!focus)
        {
            OnClose();
            return;
        }
        service.RemoveAllDelivered();
        service.RemoveAllPending();
        ReportPermissionIfNew();
    }

    void ScheduleAllNotifications()
    {
        var leftAt = clock.Now;
        var notifications = _scheduler.ScheduleNotifications()
            .Where(planned => planned.FireTime >= leftAt)
            .Select(Prepare).OfType<LocalNotification>()
            .DistinctBy(notification => (notification.Title, notification.FireUtc.Trim(TimeSpan.TicksPerMinute)));
        foreach (var notification in notifications)
            service.Add(notification);
    }

    LocalNotification? Prepare(NotificationEventData planned)
    {
        var payload = new Dictionary<string, string> { [TypeKey] = planned.Type };
        if (_content.Compose(planned) is var (title, body))
            return new(planned.FireTime.ToUniversalTime(), title, body, payload);

        Tessel.LogError($"Cancel notification, it has no texts. Type: {planned.Type}; Time: {planned.FireTime}", LogChannel);
        return null;
    }
}
