namespace Velvetine;

/// <summary>A question to the player in the message box. Header and body are words; the buttons take keys.</summary>
/// <param name="SubType">The name under which analytics hears of it.</param>
public sealed record YesNoQuestion(string SubType, string Body, string? Header = null)
{
    public string YesKey { get; init; } = "button_yes";
    public string NoKey { get; init; } = "button_no";

    /// <summary>Stands in the place of the warning sign.</summary>
    public Sprite? Icon { get; init; }

    public bool HasCloseButton { get; init; }

    /// <summary>Ends when the popup has closed. Anything but the yes button is a no.</summary>
    public async Task<bool> Ask()
    {
        var isYes = false;
        var popup = UniversalPopUpView.Create(SubType);
        popup.ShowErrorPopupTwoButtons(
            Body, NoKey.Localize(), null, YesKey.Localize(), () => isYes = true, Header, HasCloseButton);
        if (Icon != null)
            popup.SetImage(Icon);
        await popup.ClosedAsync;
        return isYes;
    }
}
