using System.Globalization;

namespace Velvetine.Studio;

/// <summary>What the web pages say in one language: a file "Texts/web.LANGUAGE.json".</summary>
sealed record WebTexts(Dictionary<string, WebTexts.Page> Pages, Dictionary<string, string> Shop)
{
    static readonly Dictionary<string, WebTexts> Languages = new[] { "en", "de" }.ToDictionary(language => language, Load);

    public sealed record Page(string Title, string Lead, Dictionary<string, string> Sections, string End = "");

    public static WebTexts English => Languages["en"];

    public string Language { get; private init; } = "";

    public string Grouped(int amount) => amount.ToString("N0", new NumberFormatInfo { NumberGroupSeparator = Shop["thousands"] });

    public string InDollars(int cents) =>
        Shop["price"].Replace("${dollars}", $"{cents / 100}").Replace("${cents}", $"{cents % 100:00}");

    public static WebTexts In(string language) => Languages.GetValueOrDefault(language, English);

    static WebTexts Load(string language)
    {
        using var file = typeof(WebTexts).Assembly.GetManifestResourceStream($"web.{language}.json")!;
        return StudioJson.Read<WebTexts>(new StreamReader(file).ReadToEnd(), StudioJson.HandWritten) with { Language = language };
    }
}
