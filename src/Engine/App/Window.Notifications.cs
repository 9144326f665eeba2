using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velvetine.Engine;

// The desktop's notifications. The C# package binds only their click event, so the two calls are declared here.
public sealed unsafe partial class Window
{
    const string NotificationIconProperty = "SDL.notification.header_icon";

    readonly Dictionary<uint, Action> _notifications = [];

    /// <summary>A click on it brings the window back. A desktop without a notification service shows nothing.</summary>
    public void ShowNotification(string title, string body, Action clicked)
    {
        var id = SDL_ShowNotification(title, body, image: null, actions: null, actionCount: 0);
        if (id != 0)
            _notifications[id] = clicked;
    }

    public void RemoveNotifications()
    {
        foreach (var id in _notifications.Keys)
            SDL_RemoveNotification(id);
        _notifications.Clear();
    }

    static void SignNotifications(string name, string? iconPath)
    {
        SDL_SetAppMetadataProperty(SDL_PROP_APP_METADATA_NAME_STRING, name);
        SDL_SetStringProperty(SDL_GetGlobalProperties(), NotificationIconProperty, iconPath);
    }

    void FollowNotification(uint id)
    {
        if (!_notifications.Remove(id, out var clicked))
            return;
        Raise();
        Enqueue(clicked);
    }

    [LibraryImport("SDL3", StringMarshalling = StringMarshalling.Utf8)]
    private static partial uint SDL_ShowNotification(
        string title, string message, SDL_Surface* image, void* actions, int actionCount);

    [LibraryImport("SDL3")]
    [return: MarshalAs(UnmanagedType.U1)]
    private static partial bool SDL_RemoveNotification(uint id);
}
