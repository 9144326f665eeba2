namespace Velvetine.Engine;

/// <summary>Sets its children like words: side by side, on as many lines as they need.</summary>
public class Flow : Group
{
    protected override Vector2 MeasureContent(float maxWidth)
    {
        var lines = BreakLines(maxWidth - Padding.Total.X);
        var widest = lines.Select(line => line.Size.X).DefaultIfEmpty().Max();
        return new Vector2(widest, lines.Sum(line => line.Size.Y) + Gaps(lines.Count)) + Padding.Total;
    }

    protected override void Arrange()
    {
        var (width, y) = (Width - Padding.Total.X, Padding.Top);
        foreach (var (members, size) in BreakLines(width))
        {
            var x = Padding.Left + Alignment.X * (width - size.X);
            foreach (var child in members)
            {
                var own = child.Measure(width);
                Place(child, new Vector2(x, y + (size.Y - own.Y) / 2), own);
                x += own.X + Spacing;
            }
            y += size.Y + Spacing;
        }
    }

    List<(List<Node> Members, Vector2 Size)> BreakLines(float width)
    {
        List<(List<Node> Members, Vector2 Size)> lines = [];
        foreach (var child in Members())
        {
            var own = child.Measure(width);
            if (lines.Count == 0 || lines[^1].Size.X + Spacing + own.X > width + 0.01f)
                lines.Add(([], new Vector2(-Spacing, 0)));

            var (members, size) = lines[^1];
            members.Add(child);
            lines[^1] = (members, new Vector2(size.X + Spacing + own.X, Math.Max(size.Y, own.Y)));
        }
        return lines;
    }
}
