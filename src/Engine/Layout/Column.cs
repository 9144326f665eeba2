namespace Velvetine.Engine;

/// <summary>Stacks its children from the top down.</summary>
public class Column : Group
{
    /// <summary>Whether children without a width of their own are as wide as the column, or only as their content.</summary>
    public bool Stretches { get; set => SetAndLayOut(ref field, value); } = true;

    protected override Vector2 MeasureContent(float maxWidth)
    {
        var members = Members();
        var size = new Vector2(0, Gaps(members.Count));
        foreach (var child in members)
        {
            var wanted = child.Measure(maxWidth - Padding.Total.X);
            size = new Vector2(Math.Max(size.X, wanted.X), size.Y + wanted.Y);
        }
        return size + Padding.Total;
    }

    protected override void Arrange()
    {
        var members = Members();
        var inner = Size - Padding.Total;
        var (left, flex) = (inner.Y - Gaps(members.Count), 0f);
        foreach (var child in members)
        {
            left -= child.Flex > 0 ? 0 : child.Measure(inner.X).Y;
            flex += child.Flex;
        }

        var y = Padding.Top + (flex > 0 ? 0 : Aligned(new Vector2(left)).Y);
        foreach (var child in members)
        {
            var size = child.Measure(inner.X);
            if (Stretches && child.PreferredWidth is null)
                size.X = Math.Min(inner.X, child.MaxWidth);
            if (child.Flex > 0)
                size.Y = Math.Max(child.MinHeight, left * child.Flex / flex);

            Place(child, new Vector2(Padding.Left + Aligned(inner - size).X, y), size);
            y += size.Y + Spacing;
        }
    }
}
