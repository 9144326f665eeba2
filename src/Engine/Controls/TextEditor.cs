using System.Globalization;

namespace Velvetine.Engine;

/// <summary>One line of text with a caret and a selection, which never split a letter or an emoji.</summary>
sealed class TextEditor
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }

    /// <summary>The other end of the selection; at the caret when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public Range Selection => Math.Min(Caret, Anchor)..Math.Max(Caret, Anchor);

    /// <summary>Every place where the caret may stand.</summary>
    public int[] Stops => [.. StringInfo.ParseCombiningCharacters(Text), Text.Length];

    public void Reset(string text) => (Text, Caret, Anchor) = (text, text.Length, text.Length);

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void MoveTo(int index, bool selects)
    {
        Caret = index;
        if (!selects)
            Anchor = index;
    }

    public void Move(int direction, bool selects)
    {
        if (Caret != Anchor && !selects)
            MoveTo((direction < 0 ? Selection.Start : Selection.End).Value, selects);
        else
            MoveTo(Neighbour(direction), selects);
    }

    public void Delete(int direction)
    {
        if (Caret == Anchor)
            Caret = Neighbour(direction);
        Insert("", 0);
    }

    /// <summary>Replaces the selection with as much of a text as the limit allows; a limit of 0 is none.</summary>
    public void Insert(string text, int limit)
    {
        var (before, after) = (Text[..Selection.Start], Text[Selection.End..]);
        var room = limit > 0 ? Math.Max(0, limit - before.Length - after.Length) : int.MaxValue;
        if (text.Length > room)
            text = text[..StringInfo.ParseCombiningCharacters(text).Last(start => start <= room)];
        Text = before + text + after;
        MoveTo(before.Length + text.Length, selects: false);
    }

    int Neighbour(int direction) =>
        direction < 0 ? Stops.LastOrDefault(stop => stop < Caret, 0) : Stops.FirstOrDefault(stop => stop > Caret, Text.Length);
}
