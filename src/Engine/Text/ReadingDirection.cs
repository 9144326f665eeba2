namespace Velvetine.Engine;

enum ReadingDirection
{
    LeftToRight,
    RightToLeft,

    /// <summary>Read from left to right, but in its place among words from right to left.</summary>
    NumberInRightToLeft,
}

/// <summary>
/// Every text runs from left to right. Words from right to left are ordered among themselves, with all that stands between them.
/// </summary>
static class ReadingDirections
{
    /// <summary>The direction of a character, which depends on that of the one before.</summary>
    public static ReadingDirection At(string text, int at, ReadingDirection before)
    {
        var isInRightToLeft = IsRightToLeft(text[at])
            || (before != ReadingDirection.LeftToRight && IsRightToLeft(NextLetter(text, at)));
        if (!isInRightToLeft)
            return ReadingDirection.LeftToRight;
        var isInNumber = char.IsDigit(text[at])
            || (before == ReadingDirection.NumberInRightToLeft && text[at] is '.' or ',' or ':' or '/' or '-'
                && at + 1 < text.Length && char.IsDigit(text[at + 1]));
        return isInNumber ? ReadingDirection.NumberInRightToLeft : ReadingDirection.RightToLeft;
    }

    static bool IsRightToLeft(char character) =>
        character is >= '\u0590' and < '\u0900' or >= '\uFB1D' and < '\uFE00' or >= '\uFE70' and < '\uFEFF';

    /// <summary>The next letter of the paragraph.</summary>
    static char NextLetter(string text, int at)
    {
        while (at < text.Length - 1 && !char.IsLetter(text[at]) && text[at] != '\n')
            at++;
        return text[at];
    }
}
