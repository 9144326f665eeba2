namespace Velvetine;

/// <summary>Says that the video the player asked for can't be shown.</summary>
public sealed class UnavailableAdsPopup : PopupScreen
{
    public UnavailableAdsPopup() => Children = [
        Ui.Message(CloseScreen, Icons.FilmSlate, "ads_unavailable_title", "ads_unavailable_body", [
            Ui.Button("popup_OK_button", CloseScreen),
        ]),
    ];
}
