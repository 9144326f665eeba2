namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class NotificationManager
{
    public int CountReceivedNotifications(string type) => _receivedTypes.Count(received => received == type);

    public int CountClickedNotifications(string type) => _clickedTypes.Count(clicked => clicked == type);
}
