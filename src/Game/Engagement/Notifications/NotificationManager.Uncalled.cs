namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class NotificationManager
{
    public int CountReceivedNotifications(string type) => _receivedTypes.Count(received => received == type);

    public int CountClickedNotifications(string type) => _clickedTypes.Count(clicked => clicked == type);

    /// <summary>For developers: one of that type, ten seconds from now. Leave the window first, or it is taken back.</summary>
    public void ScheduleDebugNotification(string type)
    {
        var named = balance.Characters.AllCharInfos().Where(it => it.IsPlayable && it.IsLocalizedInfoLoaded);
        var soon = clock.Now.AddSeconds(10);
        if (Prepare(new(type, soon) { RelatedChar = named.GetRandomElement() }) is { } notification)
            service.Add(notification);
    }
}
