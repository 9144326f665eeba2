using System.Globalization;

namespace Velvetine;

/// <summary>What the game knows about languages. Codes are two lower-case letters unless a name says otherwise.</summary>
public static partial class LocalizationUtililty
{
    public const string DefaultLanguageCode = "en";

    static readonly string[] DeviceLanguages =
    [
        "af", "ar", "eu", "bg", "ca", "zh", "cs", "da", "nl", "en", "et", "fo", "fi", "fr", "de", "el", "he", "hu", "is",
        "id", "it", "ja", "ko", "lv", "lt", "no", "pl", "pt", "ro", "ru", "sr", "sk", "sl", "es", "sv", "th", "tr", "vi",
    ];

    /// <summary>The languages that the picker can offer, in the order of their English names.</summary>
    public static IReadOnlyList<string> PickerLanguages { get; } =
        ["zh", "cs", "en", "fr", "de", "el", "it", "ja", "pl", "pt", "ro", "ru", "es", "tr"];

    public static string GetIsoCodeFromSystemLanguageOrDefault(CultureInfo device) => device.TwoLetterISOLanguageName switch
    {
        "be" or "uk" => "ru",
        "nb" or "nn" => "no",
        "hr" or "bs" => "sr",
        var code => DeviceLanguages.Contains(code) ? code : DefaultLanguageCode,
    };

    /// <summary>"German" for a device set to German, whatever its region.</summary>
    public static string GetEnglishName(CultureInfo device) =>
        device.Name == "" ? "Unknown" : GetCultureInfoOrInvariant(device.TwoLetterISOLanguageName).EnglishName;

    /// <summary>"Deutsch" for "de".</summary>
    public static string GetNativeName(string language)
    {
        var culture = GetCultureInfoOrInvariant(language);
        return culture.TextInfo.ToTitleCase(culture.NativeName);
    }

    public static CultureInfo GetCultureInfoOrInvariant(string language)
    {
        try
        {
            return CultureInfo.GetCultureInfo(language, predefinedOnly: true);
        }
        catch (CultureNotFoundException)
        {
            return CultureInfo.InvariantCulture;
        }
    }

    /// <summary>English has the most content, so a change to it needs no warning.</summary>
    public static bool IsLanguagePreferredToChange(string language) => language == DefaultLanguageCode;
}
