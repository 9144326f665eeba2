namespace Velvetine;

/// <summary>The privacy agreement. It opens on the first frame, before there are saves or a remote configuration.</summary>
public sealed class GdprPopup : PopupScreen
{
    readonly Action _accepted;

    public GdprPopup(Action accepted)
    {
        _accepted = accepted;
        SubType = UniversalPopUpView.GdprPopup;
        Children = [
            Ui.Popup(close: null, [
                Ui.Sign(Icons.ShieldCheck),
                Ui.PopupTitle("popup_gdpr_header"),
                Ui.PopupBody("popup_gdpr_text_velvet"),
                Ui.Buttons([
                    Ui.QuietButton("popup_gdpr_terms", () => Game.Links.Open(Pages.termsUrl)).Small(),
                    Ui.QuietButton("popup_gdpr_privacy", () => Game.Links.Open(Pages.privacyPolicyUrl)).Small(),
                ]),
                Ui.Button("popup_gdpr_ok", Accept),
            ]),
        ];
    }

    static AppExternalUrlsConfig Pages => AppExternalUrlsConfig.Current;

    void Accept()
    {
        CloseScreen();
        _accepted();
    }
}
