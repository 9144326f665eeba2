namespace Velvetine;

/// <summary>Says that the video the player asked for can't be shown.</summary>
public sealed class UnavailableAdsPopup : PopupScreen
{
    public UnavailableAdsPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.Sign(Icons.FilmSlate),
            Ui.PopupTitle("ads_unavailable_title"),
            Ui.PopupBody("ads_unavailable_body"),
            Ui.Buttons([Ui.Button("popup_OK_button", CloseScreen)]),
        ]),
    ];
}
