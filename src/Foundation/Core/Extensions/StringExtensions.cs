using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace Velvetine;

/// <summary>Tests and rewrites of texts.</summary>
public static partial class StringExtensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? value) => string.IsNullOrEmpty(value);

    public static bool IsNullOrEmptyOrWhiteSpace([NotNullWhen(false)] this string? value) => string.IsNullOrWhiteSpace(value);

    public static string ContentBasedColorize(this string value) => $"<color=#{Tessel.GetColorStringFor(value)}>{value}</color>";

    /// <summary>For texts that leave the game. A tag with an unknown name is dropped; an unclosed one stays as text.</summary>
    public static string ReplaceSpriteNameTagsToEmojiUnicode(this string phrase) =>
        SpriteTag.Replace(phrase, tag =>
            GameEmojiToUnicode.TryGetEmojiUnicodeByName(tag.Groups[1].Value.Trim('"'), out var emoji) ? emoji : "");

    [GeneratedRegex("<sprite name=([^>]*)>")]
    static partial Regex SpriteTag { get; }
}
