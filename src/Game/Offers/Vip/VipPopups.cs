namespace Velvetine;

/// <summary>Says what a VIP gets here, and leads to the VIP screen.</summary>
public sealed class VipPopup : PopupScreen
{
    public VipPopup(string headerLocKey, string bodyLocKey) => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle(headerLocKey),
            Ui.PopupBody(bodyLocKey),
            Ui.Buttons([Ui.Button("vip_more_info", OpenVipScreen)]),
        ], new Presentation(Occasion.Vip, Icons.Crown)),
    ];

    void OpenVipScreen()
    {
        Game.ScreenManager.CreateScreen<SubscriptionScreen>();
        CloseScreen();
    }
}

/// <summary>Lists what a VIP gets.</summary>
public sealed class VipWithBenefitsPopup : PopupScreen
{
    public VipWithBenefitsPopup(string bodyText) => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle("vip_screen_title"),
            Ui.PopupBody().Showing(bodyText),
            new BenefitsWidget().Sized(height: 380),
            Ui.Buttons([Ui.Button("popup_OK_button", CloseScreen)]),
        ], new Presentation(Occasion.Vip, Icons.Crown)),
    ];
}

/// <summary>Tells a VIP that the discount is already in the price.</summary>
public sealed class HasVipDiscountPopup : PopupScreen
{
    public HasVipDiscountPopup(int discount) => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle("vip_has_discount_title"),
            Ui.PopupBody().With(body => body.Localize("vip_has_discount_body", "coefficient", discount)),
            Ui.Buttons([Ui.Button("popup_OK_button", CloseScreen)]),
        ], new Presentation(Occasion.Vip, Icons.Crown, $"-{discount}%")),
    ];
}

/// <summary>Says that a VIP has every chat theme for free.</summary>
public sealed class FreeThemesPopup : PopupScreen
{
    /// <param name="character">The one whose chat is open.</param>
    public FreeThemesPopup(CharacterInfo? character = null) => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle("vip_themes_title"),
            Ui.PopupBody("vip_themes_body"),
            Ui.Buttons([Ui.QuietButton("vip_not_now", CloseScreen), Ui.Button("vip_more_info", () => OpenVipScreen(character))]),
        ], new Presentation(Occasion.Vip, Icons.Crown)),
    ];

    void OpenVipScreen(CharacterInfo? character)
    {
        Game.ScreenManager.Show(new SubscriptionScreen("free_themes_popup", character: character));
        CloseImmediately();
    }
}
