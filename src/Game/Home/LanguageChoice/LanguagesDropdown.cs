namespace Velvetine;

/// <summary>The language picker of the profile tab: a row for each language that has content.</summary>
public sealed class LanguagesDropdown : Column
{
    readonly Action _close;

    /// <param name="close">Asks the profile tab to put the picker away.</param>
    public LanguagesDropdown(Action close)
    {
        _close = close;
        Spacing = Look.Gap;
    }

    protected override void OnCreate()
    {
        var available = Game.LocalizationManager.AvailableLanguageCodes;
        foreach (var code in LocalizationUtililty.PickerLanguages.Where(code => available.Contains(code.ToUpperInvariant())))
            Add(new LanguageItem(code));
    }

    protected override void OnEnable() => Game.ScreenManager.OnForceClosedScreensExceptMain += _close;

    protected override void OnDisable() => Game.ScreenManager.OnForceClosedScreensExceptMain -= _close;
}
