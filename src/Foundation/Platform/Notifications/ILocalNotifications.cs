namespace Velvetine;

public enum AuthorizationStatus { NotDetermined, Denied, Authorized, Provisional }

/// <param name="Payload">Comes back to the receiver as it was handed in.</param>
public sealed record LocalNotification(DateTime FireUtc, string Title, string Body, IReadOnlyDictionary<string, string> Payload);

public interface INotificationReceiver
{
    void OnNotificationReceive(LocalNotification notification);

    void OnNotificationClick(LocalNotification notification);
}

/// <summary>Shows notifications at their moments, outside the game, if the player allows it.</summary>
public interface ILocalNotifications
{
    AuthorizationStatus Status { get; }

    INotificationReceiver? Receiver { set; }

    /// <summary>A system that asks does so only once; a no can be taken back in its settings.</summary>
    void RequestPermission();

    void OpenSettings();

    void Add(LocalNotification notification);

    void RemoveAllPending();

    void RemoveAllDelivered();
}
