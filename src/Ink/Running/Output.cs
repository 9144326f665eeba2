namespace Velvetine.Ink;

/// <summary>Sends text to the line or the innermost open string or tag, and tells a line's tags from a choice's.</summary>
sealed class Output
{
    readonly List<TextBuffer> _buffers = [new()];
    readonly List<string> _lineTags = [];
    readonly List<string> _choiceTags = [];
    int _depth;

    public TextBuffer Line => _buffers[0];
    public TextBuffer Current => _buffers[_depth];

    /// <summary>Whatever is written or tagged now would belong to the next line.</summary>
    public bool IsLineComplete => _depth == 0 && Line.EndsInLineBreak;

    public void Clear()
    {
        _depth = 0;
        Line.Clear();
        _lineTags.Clear();
        _choiceTags.Clear();
    }

    public void Open()
    {
        if (_depth == Limits.Nesting)
            throw new StoryException($"Strings or tags are nested {Limits.Nesting} deep");
        if (++_depth == _buffers.Count)
            _buffers.Add(new TextBuffer());
        Current.Clear();
    }

    public string CloseString() => Close().ToString();

    public void CloseTag()
    {
        if (_lineTags.Count + _choiceTags.Count == Limits.Tags)
            throw new StoryException($"A line has more than {Limits.Tags} tags");

        var tag = Close().ToTidyString();
        if (tag.Length > 0)
            (_depth == 0 ? _lineTags : _choiceTags).Add(tag);
        Current.NoteTag();
    }

    public string[] LineTags() => [.. _lineTags];

    public string[] TakeChoiceTags()
    {
        string[] tags = [.. _choiceTags];
        _choiceTags.Clear();
        return tags;
    }

    TextBuffer Close() => _depth > 0 ? _buffers[_depth--] : throw new StoryException("A string or tag ends that never began");
}
