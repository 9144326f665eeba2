namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class LocalizationUtililty
{
    public static string GetSuitableLanguageOrDefault(string language, IEnumerable<string> availableLanguages) =>
        availableLanguages.Contains(language, StringComparer.OrdinalIgnoreCase) ? language : DefaultLanguageCode;

    public static bool IsLanguageForReplaceFontStyle(string language) => language.ToLowerInvariant() is "zh" or "ja";

    public static bool IsLanguageRtl(string language) => language.ToLowerInvariant() is "ar" or "he";

    public static bool IsArabic(string language) => language == "ar";

    public static bool IsThai(string language) => language == "th";
}
