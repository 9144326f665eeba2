namespace Velvetine.Ink;

/// <summary>
/// A knot, a branch or another block of the story. Its instructions lie in one run: Enter, the content, Leave, and
/// then the containers that can be reached by name only.
/// </summary>
sealed class Container(int number, Container? parent, int start)
{
    Dictionary<string, Container>? _childrenByName;
    Container? _lastChild;
    Container? _previousSibling;

    public int Number { get; } = number;
    public Container? Parent { get; } = parent;

    /// <summary>The address of its Enter.</summary>
    public int Start { get; } = start;

    /// <summary>The address after everything that belongs to it.</summary>
    public int End { get; set; }

    public string? Name { get; set; }
    public Counting Counting { get; set; }

    /// <summary>Part of its parent's content: the flow runs into it and out of it again.</summary>
    public bool IsInline { get; init; }

    public int FirstContent => Start + 1;

    /// <summary>Its named children, in content order.</summary>
    public IEnumerable<string> ChildNames =>
        (_childrenByName ??= IndexChildren()).OrderBy(child => child.Value.Start).Select(child => child.Key);

    public bool Contains(int address) => address > Start && address < End;

    public void Add(Container child)
    {
        child._previousSibling = _lastChild;
        _lastChild = child;
    }

    public Container? Child(ReadOnlySpan<char> name)
    {
        _childrenByName ??= IndexChildren();
        return _childrenByName.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var child) ? child : null;
    }

    Dictionary<string, Container> IndexChildren()
    {
        var children = new Dictionary<string, Container>();
        for (var child = _lastChild; child is not null; child = child._previousSibling)
            if (child.Name is not null)
                children[child.Name] = child;
        return children;
    }
}

[Flags]
enum Counting
{
    None = 0,
    Visits = 1,
    Turns = 2,
    AtStartOnly = 4,
}
