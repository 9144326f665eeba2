namespace Velvetine;

public enum AdultContentPopupShowingType { None, FirstMatch, Always }

/// <summary>When to ask for the player's age, and in which words.</summary>
[BalanceConfig(FirebaseNames.AdultContentPopupConfig)]
public sealed class AdultContentPopupConfig : ConfigBase
{
    public AdultContentPopupShowingType adultContentPopupShowingType = AdultContentPopupShowingType.FirstMatch;
    public string? titleLocalizationKey;
    public string? descriptionLocalizationKey;
}

/// <summary>The last yes. Class and field names are keys in the save file.</summary>
public sealed class AdultContentPopupManagerData
{
    public DateTime lastAcceptedDate;
}

/// <summary>Asks whether the player is an adult before a character's content opens.</summary>
public static class AdultContentPopupManager
{
    static AdultContentPopupConfig Config => Game.GameBalance.AdultContentPopupConfig;

    static AdultContentPopupManagerData Data => Game.Storage.GetOrNew<AdultContentPopupManagerData>();

    public static bool IsAbleToShow() => Config.adultContentPopupShowingType switch
    {
        AdultContentPopupShowingType.None => false,
        AdultContentPopupShowingType.FirstMatch => Data.lastAcceptedDate == default,
        _ => true,
    };

    /// <summary>True when the player may go on.</summary>
    public static async Task<bool> ProcessAdultContent()
    {
        if (!IsAbleToShow())
            return true;

        var body = TextOf(Config.descriptionLocalizationKey, "adult_desc");
        var header = TextOf(Config.titleLocalizationKey, "adult_popup");
        var isAccepted = await new YesNoQuestion(UniversalPopUpView.AdultContentPopup, body, header) { Icon = Icons.Wine }.Ask();
        if (isAccepted)
        {
            Data.lastAcceptedDate = Time.DeviceUtcNow;
            Game.Storage.Save();
        }

        Game.AnalyticsController.SendEvent(EventNames.AdultContentPopup, ParameterNames.Consent, isAccepted);
        return isAccepted;
    }

    static string TextOf(string? key, string fallbackKey) =>
        key is { Length: > 0 } && Game.LocalizationManager.TryGetLocalizedValue(key, out var text, logErrorOnMissingKey: true)
            ? text
            : fallbackKey.Localize();
}
