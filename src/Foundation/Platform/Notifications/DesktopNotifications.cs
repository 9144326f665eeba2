namespace Velvetine;

/// <summary>Keeps the notifications in a list, and hands each to the desktop when it is due. Nothing outlives the game.</summary>
public sealed class DesktopNotifications(PreferenceStore store) : ILocalNotifications
{
    const string StatusKey = "notifications.permission";

    // What fell due while the computer slept would come all at once: out of date, and perhaps at night.
    static readonly TimeSpan LongestDelay = TimeSpan.FromMinutes(10);

    readonly List<LocalNotification> _pending = [];
    readonly List<LocalNotification> _delivered = [];
    Alarm? _watch;

    /// <summary>Null for tests and scripted runs, which look at the lists instead.</summary>
    public Window? Desktop { get; set; }

    public INotificationReceiver? Receiver { get; set; }

    public IReadOnlyList<LocalNotification> Pending => _pending;

    public IReadOnlyList<LocalNotification> Delivered => _delivered;

    public AuthorizationStatus Status
    {
        get => (AuthorizationStatus)store.Get(StatusKey, 0);
        set
        {
            store.Set(StatusKey, (int)value);
            store.Flush();
        }
    }

    bool IsAllowed => Status >= AuthorizationStatus.Authorized;

    /// <summary>A desktop asks nothing itself, so the yes that the player has just given the game is enough.</summary>
    public void RequestPermission() => Allow(true);

    public void OpenSettings() => SystemDialog.Ask<bool>(close => [
        Ui.Sign(Icons.Bell),
        Ui.PopupTitle("notifs_settings_title"),
        Ui.Row(Look.Gap, [
            Ui.Strong("notifs_settings_allow").Grow(),
            new Switch { IsOn = IsAllowed }.With(toggle => toggle.ValueChanged += Allow),
        ]).Padded((0, Look.Gap)),
        Ui.Buttons([Ui.QuietButton("notifs_settings_done", () => close(true)).AsWayOut()]),
    ]).Forget();

    public void Add(LocalNotification notification)
    {
        _pending.Add(notification);
        _watch ??= Time.Every(1, DeliverDue, firstAfter: 1);
    }

    public void RemoveAllPending()
    {
        _pending.Clear();
        _watch?.Cancel();
        _watch = null;
    }

    public void RemoveAllDelivered()
    {
        _delivered.Clear();
        Desktop?.RemoveNotifications();
    }

    public void Click(LocalNotification notification) => Receiver?.OnNotificationClick(notification);

    void Allow(bool isAllowed) => Status = isAllowed ? AuthorizationStatus.Authorized : AuthorizationStatus.Denied;

    // The moments were planned by the game's clock; by a device's clock that is ahead, all would be due at once.
    void DeliverDue()
    {
        var now = Game.TimeManager.UtcNow;
        foreach (var due in _pending.FindAll(notification => notification.FireUtc <= now))
        {
            _pending.Remove(due);
            if (IsAllowed && now - due.FireUtc <= LongestDelay)
                Deliver(due);
        }
    }

    void Deliver(LocalNotification notification)
    {
        _delivered.Add(notification);
        Desktop?.ShowNotification(notification.Title, notification.Body, clicked: () => Click(notification));
        Receiver?.OnNotificationReceive(notification);
    }
}
