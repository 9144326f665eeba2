/*
 * Drives the start of the game from its settings bundles: it reads the cached settings as the
 * previous data, then repeats loading the current ones until a try succeeds. A try loads the
 * general and character settings, checks the minimum client version, applies the art style and
 * reads the manifest and languages from the styled bundle. ContentLoaderErrorHandler sorts a
 * failure into the error kind that selects the popup shown before the next try. A cancellation
 * isn't retried but leaves InitOnStart as an exception.
 */
namespace Velvetine;

/// <summary>Makes the game settings current and usable at start-up, and remembers what they held before the update.</summary>
public sealed class AppConfigLoader(BundlesManager bundles, ContentStyleController styles)
{
    const string LogChannel = nameof(AppConfigLoader);
    const string CriticallyMinimumClientVersionFileName = "critically_minimum_client_version";

    bool _isFeedbackSent;

    /// <summary>Upper-case codes, such as "EN". The previous ones are empty on a first start.</summary>
    public List<string> AvailableLanguageCodes { get; private set; } = [];

    public List<string> PreviousAvailableLanguageCodes { get; private set; } = [];
    public CharactersManifest? CurrentCharactersManifest { get; private set; }
    public CharactersManifest? PreviousCharactersManifest { get; private set; }

    /// <summary>Ends only when the content is usable: each failed try is followed by a popup and another try.</summary>
    public async Task InitOnStart()
    {
        // Must come first: loading the current settings can overwrite the cached copy that the
        // previous values are read from.
        await LoadPreviousData();
        while (await TryLoadCurrentData() is { } error)
            await ShowPopupAfterError(error);
    }

    public void CleanCachedValues() => PreviousCharactersManifest = CurrentCharactersManifest = null;

    async Task LoadPreviousData()
    {
        LoadedBundle? settings = null;
        try
        {
            var path = BundlePathConstructor.GetCharactersSourceBundlePathWithStyle(styles.AppliedStyleId);
            settings = await bundles.LoadFromDiskAsync(path);
            if (settings is null)
                return;
            PreviousCharactersManifest = ReadManifest(settings);
            PreviousAvailableLanguageCodes = GetLanguageCodes(settings);
        }
        catch (Exception e)
        {
            Tessel.LogError($"The cached game settings can't be read ({e.Message}), going on without them", LogChannel);
        }
        // Also reached after a failed read. Were the bundle still held, the manager would return
        // it without asking the server, and since the path without a style equals
        // GameSettingsRoot, the old settings would pass for current.
        bundles.UnloadBundle(settings);
    }

    /// <summary>The bundles of a successful try stay loaded for the character database.</summary>
    async Task<BundlesLoadingError?> TryLoadCurrentData()
    {
        List<LoadedBundle> held = [];
        try
        {
            held = await bundles.Load(
                [BundlePathConstructor.GameSettingsRoot, BundlePathConstructor.CharacterSettingsBundleName]);
            // The manager returns an empty list when the game is closing. The exception thrown
            // here isn't caught below, so no popup follows.
            if (held is not [var gameSettings, _])
                throw new OperationCanceledException();
            await RequireSupportedVersion(gameSettings);

            var (styled, reason) = await styles.TryApplyStyle(gameSettings);
            // The styled bundle joins the list so that the catch gives it back too if reading it
            // fails. A missing one ends as BundlesLoadingError.Unknown.
            held.Add(styled ?? throw new InvalidDataException(
                "[AppConfigLoader] Error app config preparation, can't Load stylizedGameSettings error description:" + reason));
            CurrentCharactersManifest = ReadManifest(styled);
            AvailableLanguageCodes = GetLanguageCodes(styled);
            return null;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            // A bundle that stays held is never asked about again, and the next try could not see a repair.
            bundles.UnloadBundles(held);
            Tessel.LogError("Error app config preparation: " + e, LogChannel);
            return ContentLoaderErrorHandler.LogException(e);
        }
    }

    static async Task RequireSupportedVersion(LoadedBundle gameSettings)
    {
        var appVersion = Game.Platform.Device.AppVersion;
        var minimum = gameSettings.HasAsset(CriticallyMinimumClientVersionFileName)
            ? gameSettings.ReadText<CriticallyMinimumClientVersion>(CriticallyMinimumClientVersionFileName)
            : null;
        // A missing minimum, an app version that can't be parsed and one equal to the minimum all
        // let the start go on.
        if (minimum is null || Version.FromString(appVersion) is not { } version || version >= minimum.version)
            return;

        Game.AnalyticsController.SendEvent(EventNames.CriticalClientVersionUpdateWarning, ParameterNames.AppVersion, appVersion);
        var popup = UniversalPopUpView.Create(UniversalPopUpView.UnsupportedAppVersionPopup);
        popup.ShowErrorPopup("new_version_content".Localize("version", minimum.version), "app_update_button".Localize(),
            UpdateGame.OpenStorePage, "critical_content_update_header".Localize());
        popup.IsNeedCloseOnButtonClick = false;
        await popup.ClosedAsync;
    }

    Task ShowPopupAfterError(BundlesLoadingError error)
    {
        // A network error while the internet is available is treated like an unknown one. The same
        // error without internet, a full disk or missing content gets the plain popup with a retry
        // button.
        var isOurFault = error == BundlesLoadingError.Unknown
            || (error == BundlesLoadingError.Network && Game.Connection.IsInternetAvailable());
        if (!isOurFault)
            return Bundles.ShowBundlesErrorPopup(error, retry: true);

        var (header, body, retry) = ("error_title".Localize(), "error_desc".Localize(), "error_retry".Localize());
        var popup = UniversalPopUpView.Create(
            _isFeedbackSent ? UniversalPopUpView.AppConfigErrorPopup : UniversalPopUpView.AppConfigFeedbackPopup);
        if (_isFeedbackSent)
            popup.ShowErrorPopup(body, retry, null, header);
        else
            popup.ShowErrorPopupTwoButtons(body, "error_email_us".Localize(), SendFeedback, retry, null, header);
        return popup.ClosedAsync;
    }

    void SendFeedback()
    {
        FeedbackSender.SendFeedback(FeedbackSender.AppConfigLoaderSource);
        // From now on the popup offers only the retry.
        _isFeedbackSent = true;
    }

    CharactersManifest? ReadManifest(LoadedBundle settings)
    {
        var name = BundlePathConstructor.CharactersManifestPrefix + styles.LanguageInUse;
        // Null when the bundle has no manifest for the language in use; the try still counts as
        // successful.
        return settings.HasAsset(name) ? settings.ReadText<CharactersManifest>(name) : null;
    }

    /// <summary>
    /// The name "characters_en" splits into "characters" and "en" and yields "EN". The code is read
    /// after the first underscore, so names must begin with the prefix.
    /// </summary>
    static List<string> GetLanguageCodes(LoadedBundle settings) =>
    [
        .. settings.AssetNames
            .Where(name => name.Contains(BundlePathConstructor.CharactersManifestPrefix))
            .Select(name => string.Concat(name.Split('_')[1].Take(2)).ToUpperInvariant()),
    ];
}

/// <summary>The oldest release of the game that can play the published content.</summary>
public sealed class CriticallyMinimumClientVersion
{
    public Version version;
}
