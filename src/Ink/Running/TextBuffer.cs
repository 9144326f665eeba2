namespace Velvetine.Ink;

/// <summary>Collects a line, a tag or a string by the language's rules for line breaks, glue and functions.</summary>
sealed class TextBuffer
{
    const int None = -1;

    readonly Stack<(int Length, bool HasContent)> _functionStarts = [];
    char[] _characters = new char[256];
    int _length;

    // Behind this there is only white space.
    int _wordsEnd;
    int _lineBreak = None;
    bool _hasContent;
    bool _hasTag;
    bool _isGlued;

    public bool EndsInLineBreak => _lineBreak != None;

    public static bool IsBlank(ReadOnlySpan<char> text) => !text.ContainsAnyExcept(' ', '\t');

    public void Clear()
    {
        _functionStarts.Clear();
        _length = _wordsEnd = 0;
        _lineBreak = None;
        _hasContent = _hasTag = _isGlued = false;
    }

    public void Write(ReadOnlySpan<char> text)
    {
        Append(text);
        if (IsBlank(text))
            return;

        _wordsEnd = _length;
        _lineBreak = None;
        _isGlued = false;
    }

    /// <summary>A tag is enough to make a line.</summary>
    public void NoteTag() => _hasTag = true;

    public void BreakLine()
    {
        var isFunctionSilent = _functionStarts.TryPeek(out var start) && start.Length >= _wordsEnd;
        if (!(_hasContent || _hasTag) || _isGlued || EndsInLineBreak || isFunctionSilent)
            return;

        _lineBreak = _length;
        Append("\n");
    }

    public void Glue()
    {
        if (EndsInLineBreak)
            CutAt(_lineBreak);
        _isGlued = true;
    }

    public void BeginFunction() => _functionStarts.Push((_length, _hasContent));

    /// <summary>A function's output has no white space at its end. It may have begun on an earlier line.</summary>
    public void EndFunction()
    {
        _functionStarts.TryPop(out var start);
        CutAt(Math.Max(_wordsEnd, start.Length));
        _hasContent = start.HasContent || _wordsEnd > 0;
    }

    public override string ToString() => new(_characters, 0, _length);

    /// <summary>The text before the line break, trimmed, with one blank for each run of white space.</summary>
    public string ToTidyString()
    {
        var text = _characters.AsSpan(0, _wordsEnd).Trim(" \t");
        if (!text.Contains('\t') && text.IndexOf("  ") < 0)
            return text.ToString();
        return string.Join(' ', text.ToString().Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries));
    }

    void Append(ReadOnlySpan<char> text)
    {
        Limits.CheckText(_length + text.Length);
        if (_length + text.Length > _characters.Length)
            Array.Resize(ref _characters, 2 * (_length + text.Length));
        text.CopyTo(_characters.AsSpan(_length));
        _length += text.Length;
        _hasContent = true;
    }

    void CutAt(int length)
    {
        _length = Math.Min(_length, length);
        if (_lineBreak >= _length)
            _lineBreak = None;
    }
}
