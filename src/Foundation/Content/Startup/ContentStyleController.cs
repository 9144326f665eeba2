using Newtonsoft.Json;

namespace Velvetine;

/// <summary>Chooses the art style for the player's language at start-up and remembers it. A style is never taken off.</summary>
public sealed class ContentStyleController : IDisposable
{
    const string LogChannel = nameof(ContentStyleController);
    const string StaticDataKey = "ContentStyleController.StaticDataKey";
    const string FallbackLangCode = "en";

    readonly BundlesManager _bundles;
    readonly Storage _storage;

    public ContentStyleController(BundlesManager bundles, Storage storage)
    {
        _bundles = bundles;
        _storage = storage;
        BundlePathConstructor.ResetStyle();
        LocalizationManager.OnLocalized += FollowLanguage;
    }

    /// <summary>The applied style for those who ask before the save file is read; null when there is none.</summary>
    public static string? AppliedStyleIdStatic
    {
        get
        {
            try
            {
                return Json.ReadOrNull<ContentStyleControllerData>(AppPlayerPrefs.GetString(StaticDataKey))?.appliedStyleId;
            }
            catch (JsonException e)
            {
                Tessel.LogError($"Error while parse static data: {e}", LogChannel);
                return null;
            }
        }
    }

    public static bool IsStyleAppliedStatic => !AppliedStyleIdStatic.IsNullOrEmpty();

    public bool IsStyleApplied => !AppliedStyleId.IsNullOrEmpty();
    public string? AppliedStyleId => StyleData.appliedStyleId;
    public string? AppliedLangCode => StyleData.langCode;

    /// <summary>The language whose content is wanted, in lower case.</summary>
    public string LanguageInUse =>
        IsStyleApplied && AppliedLangCode is { } code ? code.ToLowerInvariant() : BundlePathConstructor.GetLanguageCode();

    ContentStyleControllerData StyleData => _storage.GetOrNew<ContentStyleControllerData>();

    /// <summary>Gives the style's own game settings, which the caller holds, or else the reason why there are none.</summary>
    public async Task<(LoadedBundle? Settings, string Reason)> TryApplyStyle(LoadedBundle gameSettings)
    {
        var result = await TryFindAndApply(gameSettings);
        if (result.Settings is null)
            Tessel.LogError("Can't reset style on Velvetine build type, critical error while style config applying", LogChannel);
        return result;
    }

    /// <summary>The first style that lists the language or English wins, even when a later one lists the language.</summary>
    public static (string StyleId, string Language)? FindSuitableConfiguration(IEnumerable<StyleConfigVO> styles, string language)
    {
        foreach (var style in styles)
        {
            if (!style.IsValid())
                Tessel.LogError("Style configuration is invalid, check id, and languages list", LogChannel);
            else if (style.languages.Contains(language))
                return (style.styleId, language);
            else if (style.languages.Contains(FallbackLangCode))
                return (style.styleId, FallbackLangCode);
        }
        return null;
    }

    public void Dispose() => LocalizationManager.OnLocalized -= FollowLanguage;

    async Task<(LoadedBundle? Settings, string Reason)> TryFindAndApply(LoadedBundle gameSettings)
    {
        if (!gameSettings.HasAsset(BundlePathConstructor.StylesManifestAssetName))
        {
            return (null, IsStyleApplied
                ? "No styles_manifest file inside game_settings bundle! it's ok if planned"
                : "Reason not defined");
        }

        var manifest = gameSettings.ReadText<StylesManifest>(BundlePathConstructor.StylesManifestAssetName);
        if (manifest is null || !manifest.IsValid())
            return (null, "stylesManifest is not valid");
        if (FindSuitableConfiguration(manifest.configurations, LanguageInUse) is not var (styleId, language))
            return (null, "Can't find style configuration for target language");

        try
        {
            var path = BundlePathConstructor.GetCharactersSourceBundlePathWithStyle(styleId);
            if (await _bundles.LoadAndReturnBundleOrNull(path) is not { } settings)
                return (null, "stylizedGameSettingsBundle is not loaded properly and it's null!");
            ApplyStyle(styleId, language);
            return (settings, "");
        }
        catch (MissingContentException e)
        {
            return (null, e.Message);
        }
    }

    void ApplyStyle(string styleId, string language)
    {
        if (AppliedStyleId != styleId)
        {
            Game.AnalyticsController.SendEvent(EventNames.ContentStyleApplied, ParameterNames.StyleId, styleId);
            StyleData.appliedStyleId = styleId;
            StyleData.langCode = language;
        }
        AppPlayerPrefs.SetString(StaticDataKey, Json.Write(StyleData));
        BundlePathConstructor.ApplyStyle(styleId);
    }

    void FollowLanguage()
    {
        var language = Game.LocalizationManager.CurrentLanguageCode;
        if (!IsStyleApplied || language == AppliedLangCode)
            return;

        // The next start puts this before the preference.
        StyleData.langCode = language;
        _storage.Save();
    }
}

/// <summary>The applied style and its language. Class and field names are keys in the save file.</summary>
public sealed class ContentStyleControllerData
{
    public string? appliedStyleId;
    public string? langCode;
}
