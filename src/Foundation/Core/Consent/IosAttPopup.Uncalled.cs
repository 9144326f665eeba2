namespace Velvetine;

/// <summary>Explains the system's tracking question before it is asked, on phones that have one.</summary>
public sealed class IosAttPopup : PopupScreen
{
    public IosAttPopup() => Children = [
        Ui.Message(close: null, Icons.ShieldCheck, "allow_tracking_title", "allow_tracking_desc", [
            Ui.Button("btn_continue", CloseScreen),
        ]),
    ];

    public static void ShowAttPopup(Action buttonAction) => Game.ScreenManager.Show(new IosAttPopup()).OnClose += buttonAction;
}
