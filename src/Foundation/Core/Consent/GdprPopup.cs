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
            Ui.Message(close: null, Icons.ShieldCheck, "popup_gdpr_header", "popup_gdpr_text_velvet", [
                Ui.Button("popup_gdpr_ok", Accept),
            ]),
        ];
    }

    protected override Type ReportedClass => typeof(UniversalPopUpView);

    void Accept()
    {
        CloseScreen();
        _accepted();
    }
}
