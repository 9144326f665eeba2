namespace Velvetine;

public enum PushPopupSource { GameStart, Reward, BlowKiss, CharacterOffline }

/// <summary>Says what notifications are good for, and asks whether the player wants them.</summary>
public sealed class PushNotificationsPopup : PopupScreen
{
    readonly PushPopupSource _source;

    public PushNotificationsPopup(AuthorizationStatus status, PushPopupSource source)
    {
        _source = source;
        var (title, description) = source switch
        {
            PushPopupSource.GameStart => ("notifs_title", "notifs_subtitle"),
            PushPopupSource.Reward => ("notifs_reward_title", "notifs_reward_desc"),
            _ => ("notifs_match_title", "notifs_match_desc"),
        };
        var action = status == AuthorizationStatus.Denied ? "notifs_open_settings" : "notifs_continue";
        Children = [
            Ui.Message(CloseScreen, Icons.Bell, title, description, [Ui.Button(action, Enable)]),
        ];
    }

    void Enable()
    {
        Game.NotificationManager.EnableNotifications(_source);
        CloseScreen();
    }
}
