namespace Velvetine.Engine;

/// <summary>
/// Lines its children up from left to right. When they are too wide, those without a width of their own give way,
/// the widest first.
/// </summary>
public class Row : Group
{
    float[] _widths = [];

    public Row() => Alignment = Align.Left;

    /// <summary>Whether children without a height of their own are as high as the row, or only as their content.</summary>
    public bool Stretches { get; set => SetAndLayOut(ref field, value); }

    protected override Vector2 MeasureContent(float maxWidth)
    {
        var members = Members();
        ShareOut(members, maxWidth - Padding.Total.X);
        var size = new Vector2(Gaps(members.Count), 0);
        for (var i = 0; i < members.Count; i++)
        {
            var wanted = members[i].Measure(_widths[i]);
            size = new Vector2(size.X + Math.Min(wanted.X, _widths[i]), Math.Max(size.Y, wanted.Y));
        }
        return size + Padding.Total;
    }

    protected override void Arrange()
    {
        var members = Members();
        var inner = Size - Padding.Total;
        var x = Padding.Left + Aligned(new Vector2(ShareOut(members, inner.X))).X;
        for (var i = 0; i < members.Count; i++)
        {
            var child = members[i];
            var height = Stretches && child.PreferredHeight is null ? inner.Y : child.Measure(_widths[i]).Y;
            var size = new Vector2(_widths[i], height);
            Place(child, new Vector2(x, Padding.Top + Aligned(inner - size).Y), size);
            x += size.X + Spacing;
        }
    }

    /// <summary>Decides each child's width and returns the room that stays empty.</summary>
    float ShareOut(List<Node> members, float width)
    {
        if (_widths.Length < members.Count)
            _widths = new float[members.Count];

        var (left, flex) = (width - Gaps(members.Count), 0f);
        for (var i = 0; i < members.Count; i++)
        {
            var grows = members[i].Flex > 0 && float.IsFinite(width);
            _widths[i] = grows ? members[i].MinWidth : members[i].Measure().X;
            left -= _widths[i];
            flex += grows ? members[i].Flex : 0;
        }

        if (left < 0)
            return GiveWay(members, -left);
        if (flex == 0)
            return left;

        for (var i = 0; i < members.Count; i++)
            _widths[i] += left * members[i].Flex / flex;
        return 0;
    }

    float GiveWay(List<Node> members, float excess)
    {
        var yielding = Enumerable.Range(0, members.Count)
            .Where(i => members[i].PreferredWidth is null)
            .OrderBy(i => _widths[i])
            .ToList();
        var room = yielding.Sum(i => _widths[i]) - excess;
        for (var done = 0; done < yielding.Count; done++)
        {
            var i = yielding[done];
            _widths[i] = Math.Max(members[i].MinWidth, Math.Min(_widths[i], room / (yielding.Count - done)));
            room -= _widths[i];
        }
        return room;
    }
}
