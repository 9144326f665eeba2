/*
 * Puts together the slash-separated ids under which bundles are loaded, along with some asset
 * names used inside them. ApplyStyle and ResetStyle change a shared static style, so a styled path
 * depends on the style at the time of the call, and localized paths likewise read the current
 * language on each call. The strings serve as exact keys, so a change in spelling or case names a
 * different bundle.
 */
namespace Velvetine;

/// <summary>Builds every bundle id, in the naming scheme that the game and the content packer share.</summary>
public static class BundlePathConstructor
{
    public const string GameSettingsRoot = "settings/game_settings";
    public const string CharacterSettingsBundleName = "characters/settings/characters_settings";

    public const string CharactersManifestPrefix = "characters_";
    public const string CharacterChatPreviewAssetName = "chat_preview_image";
    public const string CharacterIconsAssetName = "character_icons";
    public const string CharacterPrioritySettingsManifestAssetName = "characters_priority";
    public const string StylesManifestAssetName = "styles_manifest";

    static string? _currentStyleId;

    // The ids of cutscene art spell the style in lower case, all others as the styles manifest does.
    static string Style => StyleFolder(_currentStyleId);
    /// <summary>
    /// With the style "Noir" a photo lies under styles/Noir/ and an emotion under styles/noir/.
    /// </summary>
    static string CutsceneStyle => Style.ToLowerInvariant();

    public static void ApplyStyle(string? styleId) => _currentStyleId = styleId;

    public static void ResetStyle() => _currentStyleId = null;

    public static string GetLanguageCode() => Game.LocalizationManager.CurrentLanguageCode.ToLowerInvariant();

    public static string GetCharactersSourceBundlePath() => GetCharactersSourceBundlePathWithStyle(_currentStyleId);

    /// <summary>
    /// Takes the style as an argument, so settings can be named for a style other than the current
    /// one. Without a style the result equals GameSettingsRoot.
    /// </summary>
    public static string GetCharactersSourceBundlePathWithStyle(string? styleId) =>
        $"settings/{StyleFolder(styleId)}game_settings";

    public static string GetCharacterIconsAssetPath(string characterId) =>
        $"{Character(characterId)}/{Style}{CharacterIconsAssetName}";

    public static string GetCharacterChatPreviewAssetPath(string characterId) =>
        $"{Character(characterId)}/{Style}{CharacterChatPreviewAssetName}";

    public static string GetCharacterLocalizedInfoPath(string characterId) =>
        $"{Character(characterId)}/descriptions/{GetLanguageCode()}_character_info";

    public static string GetCharacterPhotoPath(string characterId, string photoId) =>
        $"{Character(characterId)}/{Style}photos/{photoId}";

    public static string GetCharacterPhotoManifestPath(string characterId) =>
        GetCharacterPhotoPath(characterId, "photo_manifest");

    public static string GetCharacterEmotionPath(string characterId, string emotionId) =>
        $"{Character(characterId)}/{CutsceneStyle}emotions/{emotionId}";

    public static string GetStoryManifestPath(string groupId, int chapterNumber) =>
        $"{Story(groupId)}/manifests/{chapterNumber}";

    /// <summary>
    /// The number isn't padded here: chapter 5 of "Anna" with the language "en" gives
    /// stories/anna/chapters/en/5, whereas the name below contains CH05.
    /// </summary>
    public static string GetLocalizedStoryChapterPath(string groupId, int chapterNumber) =>
        $"{Story(groupId)}/chapters/{GetLanguageCode()}/{chapterNumber}";

    /// <summary>The name of the compiled story inside a chapter's bundle, such as "Anna_CH05_EN".</summary>
    public static string GetLocalizedStoryChapterName(string groupId, int chapterNumber) =>
        $"{groupId}_CH{chapterNumber:00}_{GetLanguageCode().ToUpperInvariant()}";

    public static string GetCutsceneManifestPath(string groupId, string cutsceneId) =>
        $"{Story(groupId)}/manifests/cutscenes/{CutsceneStyle}{cutsceneId.ToLowerInvariant()}";

    public static string GetCutsceneBackgroundPath(string backgroundId) => $"graphics/backgrounds/{CutsceneStyle}{backgroundId}";

    public static string GetAudioMessagesManifestPath(string groupId) =>
        $"{Story(groupId)}/audio_messages/audio_messages_manifest";

    public static string GetAudioMessagePath(string groupId, string audioMessageId, string? languageCode = null)
    {
        // A language passed in is used as it is, without lowering, so it must already be spelled
        // as in the id.
        var language = languageCode.IsNullOrEmpty() ? GetLanguageCode() : languageCode;
        return $"{Story(groupId)}/audio_messages/{language}/{audioMessageId.ToLowerInvariant()}";
    }

    /// <summary>
    /// Invariant lowering gives the same id under every device culture; Turkish rules, for
    /// instance, would turn "I" into a different letter.
    /// </summary>
    static string Character(string characterId) => "characters/" + characterId.ToLowerInvariant();

    static string Story(string groupId) => "stories/" + groupId.ToLowerInvariant();

    /// <summary>
    /// Brings its own trailing slash, so callers write it directly before the next part, and a null
    /// or empty style leaves no double slash.
    /// </summary>
    static string StyleFolder(string? styleId) => styleId.IsNullOrEmpty() ? "" : $"styles/{styleId}/";
}
