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
                Ui.Buttons([Ui.Button("popup_gdpr_ok", Accept)]),
            ]),
        ];
    }

    protected override string ReportedName => nameof(UniversalPopUpView);

    void Accept()
    {
        CloseScreen();
        _accepted();
    }
}
