using System.Globalization;
using System.Text;

namespace Velvetine.Engine;

/// <summary>Where lines may end: in a text of words, and in one of ideographs, which has no blanks.</summary>
static class LineBreaks
{
    /// <summary>
    /// Where the line ends that begins at a letter: after the last word that fits, or within one that is too long for any line.
    /// Blanks may reach past the width.
    /// </summary>
    public static int EndOfLine(List<Letter> letters, int start, float maxWidth)
    {
        var (end, width) = (start, 0f);
        for (var i = start; i < letters.Count; i++)
        {
            var character = letters[i].Character;
            if (i > start && IsAllowed(letters[i - 1].Character, character))
                end = i;
            width += letters[i].Width;
            if (width > maxWidth && i > start && !IsBlank(character))
                return end > start ? end : i;
            if (character == '\n')
                return i + 1;
        }
        return letters.Count;
    }

    public static bool SplitsWord(List<Letter> letters, int end) =>
        end < letters.Count && !IsAllowed(letters[end - 1].Character, letters[end].Character);

    public static bool IsBlank(int character) => character is ' ' or '\n' or '\r' or '\u200B' or '\u3000';

    static bool IsAllowed(int before, int after)
    {
        if (IsBlank(before) || IsBlank(after))
            return !IsBlank(after);
        if (before is '-' or '–' or '—' or '/' or '…' && Rune.IsLetter(new(after)))
            return true;
        return (IsIdeographic(before) || IsIdeographic(after)) && !ClingsToNext(before) && !ClingsToLast(after);
    }

    /// <summary>Emoji and pictures break like ideographs.</summary>
    static bool IsIdeographic(int character) => character is >= 0x2300 and < 0x2C00 or >= 0x2E80 and < 0xA4D0
        or >= 0xAC00 and < 0xFB00 or >= 0xFF00;

    static bool ClingsToNext(int character) => Rune.GetUnicodeCategory(new(character)) == UnicodeCategory.OpenPunctuation;

    static bool ClingsToLast(int character) => Rune.IsPunctuation(new(character)) && !ClingsToNext(character);
}
