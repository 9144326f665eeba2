using System.Globalization;

namespace Velvetine;

/// <summary>
/// Owns the texts and the choice of language. It works from its creation on; until <see cref="Init"/> tells it which
/// languages have content, the language is provisional and not stored.
/// </summary>
public sealed class LocalizationManager : IDisposable
{
    const string LogChannel = nameof(LocalizationManager);
    const string English = "EN";

    /// <summary>The downloaded table's name in its bundle, and also the preference that holds the chosen language.</summary>
    public const string AssetName = "localization.txt";
    public const string BundlePath = "settings/localization";

    readonly HashSet<string> _missingKeys = [];
    LocalizationData _texts = LocalizationData.BuiltIn;
    LocalizationOverridesConfig? _overrides;

    /// <summary>Holds for the run, also when the preferences are wiped with the profile.</summary>
    string _chosenCode = AppPlayerPrefs.GetString(AssetName);

    bool _isInitialized;
    bool _isActivationReported;

    /// <summary>The language or the texts have changed.</summary>
    public static event Action? OnLocalized;

    /// <summary>The languages that have content, in upper case. One can be chosen when it has texts as well.</summary>
    public IReadOnlyList<string> AvailableLanguageCodes { get; set; } = [English, "JA", "ZH"];

    /// <summary>The keys that were asked for in vain.</summary>
    public IReadOnlySet<string> MissingKeys => _missingKeys;

    /// <summary>Upper case. A choice that is no longer available gives way to the device's language, or English.</summary>
    public string CurrentLanguageCode
    {
        get
        {
            if (IsUsable(_chosenCode))
                return _chosenCode;

            var device = LocalizationUtililty.GetIsoCodeFromSystemLanguageOrDefault(Game.Platform.Device.SystemLanguage);
            var code = IsUsable(device.ToUpperInvariant()) ? device.ToUpperInvariant() : English;
            if (_isInitialized)
                Choose(code);
            return code;
        }
    }

    public CultureInfo CurrentCulture => LocalizationUtililty.GetCultureInfoOrInvariant(CurrentLanguageCode);

    public bool UseSlavicPluralizationRules => CurrentLanguageCode is "RU" or "PL" or "CS";

    /// <param name="styleLanguage">The language of the applied content style, which goes before the saved choice.</param>
    public void Init(
        IReadOnlyList<string>? contentLanguages, LocalizationOverridesConfig? overrides, string? styleLanguage = null)
    {
        _isInitialized = true;
        _overrides = overrides;
        AvailableLanguageCodes = contentLanguages ?? AvailableLanguageCodes;
        SetLanguage(styleLanguage ?? CurrentLanguageCode);
    }

    /// <summary>Lays the downloaded table over the built-in one, unless it is older.</summary>
    public async Task MergeDownloadedTexts(BundlesManager bundles)
    {
        try
        {
            var downloaded = await bundles.LoadManifest<LocalizationData>(BundlePath);
            if (downloaded is null || downloaded.timestamp < _texts.timestamp)
                return;
            _texts = _texts.MergedWith(downloaded);
        }
        catch (MissingContentException)
        {
            return; // the studio publishes texts only when it has corrections
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Tessel.LogError($"Can't load localization bundle! Reason {e.Message} Loaded from local path.", LogChannel);
            return;
        }
        OnLocalized.RaiseGuarded();
    }

    public void SetLanguage(string languageCode)
    {
        if (_isInitialized)
            Choose(languageCode.ToUpperInvariant());
        else
            Tessel.LogError("Try set language while not initialized", LogChannel);
    }

    /// <summary>A key without a text in the current language shows as "[key]": no other language steps in.</summary>
    public string GetStringByKey(string? key, params ReadOnlySpan<LocPair> pairs)
    {
        if (key.IsNullOrEmpty())
            return "";

        if (!TryGetLocalizedValue(key, out var text, logErrorOnMissingKey: true))
        {
            Tessel.LogError(
                $"Couldn't find localized string with key \"{key}\" for language code: {CurrentLanguageCode}", LogChannel);
            return $"[{key}]";
        }

        foreach (var pair in pairs)
            text = pair.ApplyTo(text);
        return text;
    }

    public bool TryGetLocalizedValue(string key, out string value, bool logErrorOnMissingKey = false)
    {
        var language = CurrentLanguageCode;
        key = ApplyOverride(language, key);
        var text = _texts.Find(language, key);
        if (text == null && logErrorOnMissingKey)
        {
            _missingKeys.Add(key);
            Tessel.LogError($"Can't find key: {key} for language code: {language}", LogChannel);
        }
        value = text ?? "";
        return text != null;
    }

    /// <summary>The key for one, for two to four (Slavic languages only) or for many.</summary>
    public string GetPluralizedKey(string key1, string key24, string keyN, int value, bool? useSlavicPluralizationRule = null)
    {
        var count = Math.Abs((long)value);
        if (!(useSlavicPluralizationRule ?? UseSlavicPluralizationRules))
            return count == 1 ? key1 : keyN;

        return (count % 100, count % 10) switch
        {
            ( >= 10 and <= 19, _) => keyN,
            (_, 1) => key1,
            (_, >= 2 and <= 4) => key24,
            _ => keyN,
        };
    }

    /// <summary>The listeners belong to the hub that is going.</summary>
    public void Dispose() => OnLocalized = null;

    bool IsUsable(string code) => _texts.HasLanguage(code) && (!_isInitialized || AvailableLanguageCodes.Contains(code));

    void Choose(string code)
    {
        if (!IsUsable(code) || code == _chosenCode)
            return;

        _chosenCode = code;
        AppPlayerPrefs.SetString(AssetName, code);
        OnLocalized.RaiseGuarded();
    }

    string ApplyOverride(string language, string key)
    {
        if (_overrides == null)
            return key;

        if (!_isActivationReported && _overrides.Activates(language, key))
        {
            _isActivationReported = true;
            Game.AnalyticsController.SendEvent(EventNames.LocalizationOverrideActivationEvent);
        }
        return _overrides.Replace(language, key);
    }
}
