namespace Velvetine;

/// <summary>Says that the server can't be reached, and offers another try.</summary>
public sealed class LostConnectionPopup : PopupScreen
{
    readonly Action _retry;

    public LostConnectionPopup(Action retry)
    {
        _retry = retry;
        Children = [
            Ui.Message(close: null, Icons.WifiSlash, "title_warning", "lost_connection_desc", [
                Ui.Button("error_retry", OnRetry).AsWayOut(),
            ]),
        ];
    }

    public static LostConnectionPopup Show(Action onRetry) => Game.ScreenManager.Show(new LostConnectionPopup(onRetry));

    void OnRetry()
    {
        CloseScreen();
        _retry();
    }
}
