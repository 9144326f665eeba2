namespace Velvetine;

/// <summary>Stands in for the chats while there is nobody to chat with.</summary>
public sealed class NoMatchesYetPopup : PopupScreen
{
    public NoMatchesYetPopup() => Children = [
        Ui.Popup(close: null, [
            Ui.Sign(Icons.ChatsCircle),
            Ui.PopupTitle("no_matches_title"),
            Ui.PopupBody("no_matches_desc"),
            Ui.Buttons([Ui.Button("no_matches_ok", CloseScreen)]),
        ]),
    ];
}
