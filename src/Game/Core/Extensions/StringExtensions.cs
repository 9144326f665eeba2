using System.Diagnostics.CodeAnalysis;
using System.Text;
using System.Text.RegularExpressions;

namespace Velvetine;

/// <summary>Tests and rewrites of texts.</summary>
public static partial class StringExtensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? value) => string.IsNullOrEmpty(value);

    public static bool IsNullOrEmptyOrWhiteSpace([NotNullWhen(false)] this string? value) => string.IsNullOrWhiteSpace(value);

    public static string FirstCharToUpperOrEmty(this string? input) =>
        input.IsNullOrEmpty() ? "" : char.ToUpperInvariant(input[0]) + input[1..];

    public static string ContentBasedColorize(this string value) => $"<color=#{Tessel.GetColorStringFor(value)}>{value}</color>";

    public static string Base64Encode(this string plainText) => Convert.ToBase64String(Encoding.UTF8.GetBytes(plainText));

    public static string Base64Decode(this string base64EncodedData) =>
        Encoding.UTF8.GetString(Convert.FromBase64String(base64EncodedData));

    /// <summary>For texts that leave the game. A tag with an unknown name is dropped; an unclosed one stays as text.</summary>
    public static string ReplaceSpriteNameTagsToEmojiUnicode(this string phrase) =>
        SpriteTag.Replace(phrase, tag =>
            GameEmojiToUnicode.TryGetEmojiUnicodeByName(tag.Groups[1].Value.Trim('"'), out var emoji) ? emoji : "");

    /// <summary>The form of a noun after a number, in languages that have three.</summary>
    public static string GetNumeralDeclensionForm(this int number, string oneForm, string twoForm, string fiveForm) =>
        (Tens: number / 10 % 10, Ones: number % 10) switch
        {
            (not 1, 1) => oneForm,
            (not 1, >= 2 and <= 4) => twoForm,
            _ => fiveForm,
        };

    [GeneratedRegex("<sprite name=([^>]*)>")]
    static partial Regex SpriteTag { get; }
}
