namespace Velvetine;

/// <summary>Says that a VIP has every chat theme for free.</summary>
public sealed class FreeThemesPopup : PopupScreen
{
    /// <param name="character">The one whose chat is open.</param>
    public FreeThemesPopup(CharacterInfo? character = null) => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle("vip_themes_title"),
            Ui.PopupBody("vip_themes_body"),
            Ui.Buttons([
                Ui.QuietButton("vip_not_now", CloseScreen).AsWayOut(),
                Ui.Button("vip_more_info", () => OpenVipScreen(character)),
            ]),
        ], new Presentation(Occasion.Vip, Icons.Crown)),
    ];

    void OpenVipScreen(CharacterInfo? character)
    {
        Game.ScreenManager.Show(new SubscriptionScreen("free_themes_popup", character: character));
        CloseImmediately();
    }
}
