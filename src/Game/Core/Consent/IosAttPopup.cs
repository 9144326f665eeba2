namespace Velvetine;

/// <summary>Explains the system's tracking question before it is asked, on phones that have one.</summary>
public sealed class IosAttPopup : PopupScreen
{
    public IosAttPopup() => Children = [
        Ui.Popup(close: null, [
            Ui.Sign(Icons.ShieldCheck),
            Ui.PopupTitle("allow_tracking_title"),
            Ui.PopupBody("allow_tracking_desc"),
            Ui.Buttons([Ui.Button("btn_continue", CloseScreen)]),
        ]),
    ];

    public static void ShowAttPopup(Action buttonAction) => Game.ScreenManager.Show(new IosAttPopup()).OnClose += buttonAction;
}
