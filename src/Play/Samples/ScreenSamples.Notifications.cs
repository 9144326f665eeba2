namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static PushNotificationsPopup PushNotifications(TestGame _) =>
        new(AuthorizationStatus.NotDetermined, PushPopupSource.GameStart);
}
