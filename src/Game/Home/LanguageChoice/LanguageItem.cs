namespace Velvetine;

/// <summary>One language of the picker, under its own name. Any but English may have fewer stories, so it warns first.</summary>
public sealed class LanguageItem : Node
{
    readonly string _code;
    readonly Plate _plate;
    readonly Image _check;

    public LanguageItem(string code)
    {
        _code = code;
        var name = Ui.Heading().Showing(LocalizationUtililty.GetNativeName(code));
        _plate = Ui.Plate(Tone.Unchosen, Ui.Row(Look.Gap, [name.Grow(), _check = Ui.Icon(Icons.Check)]), Look.Margin);
        Children = [Ui.Tap(Choose, _plate).Named($"language_{code}")];
    }

    public bool IsOn => BundlePathConstructor.GetLanguageCode() == _code;

    protected override void OnEnable()
    {
        LocalizationManager.OnLocalized += Refresh;
        Refresh();
    }

    protected override void OnDisable() => LocalizationManager.OnLocalized -= Refresh;

    void Refresh()
    {
        _plate.Tone = IsOn ? Tone.Paper : Tone.Unchosen;
        _check.IsActive = IsOn;
    }

    void Choose()
    {
        if (IsOn)
            return;

        if (LocalizationUtililty.IsLanguagePreferredToChange(_code))
            SwitchOn();
        else
            AskFirst();
    }

    void AskFirst()
    {
        var popup = UniversalPopUpView.Create(UniversalPopUpView.ChangeLanguageConfirmPopup);
        popup.ShowMessagePopupSingleButton("lang_change_warning".Localize(), ButtonType.YesLong, "popup_OK_button".Localize(),
            SwitchOn, "lang_change_title".Localize(), enableCloseButton: true);
        popup.EnableWarningImage();
    }

    void SwitchOn() => Game.LocalizationManager.SetLanguage(_code);
}
