namespace Velvetine;

/// <summary>Stands in for the chats while there is nobody to chat with.</summary>
public sealed class NoMatchesYetPopup : PopupScreen
{
    public NoMatchesYetPopup() => Children = [
        Ui.Message(close: null, Icons.ChatsCircle, "no_matches_title", "no_matches_desc", [
            Ui.Button("no_matches_ok", CloseScreen).AsWayOut(),
        ]),
    ];
}
