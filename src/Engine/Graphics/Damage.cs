namespace Velvetine.Engine;

/// <summary>The few areas of the window, in pixels, that must be drawn again.</summary>
sealed class Damage
{
    const int MaxAreas = 6;

    public List<SKRectI> Areas { get; } = [];

    /// <summary>A union in which an empty rectangle counts for nothing.</summary>
    public static SKRect Join(SKRect a, SKRect b) =>
        b.Width <= 0 || b.Height <= 0 ? a : a.Width <= 0 || a.Height <= 0 ? b : SKRect.Union(a, b);

    public void Add(SKRect area, in SKMatrix toWindow, SKRect clip)
    {
        if (area.IsEmpty)
            return;

        // Smoothed edges and snapped pictures reach a little past their bounds.
        var pixels = SKRect.Intersect(SKRect.Inflate(toWindow.MapRect(area), 2, 2), clip);
        if (pixels is { Width: > 0, Height: > 0 })
            Add(SKRectI.Ceiling(pixels, outwards: true));
    }

    public void Add(SKRectI area)
    {
        for (var i = Areas.Count - 1; i >= 0; i--)
        {
            if (!Areas[i].IntersectsWith(area) && Areas.Count < MaxAreas)
                continue;
            area = SKRectI.Union(area, Areas[i]);
            Areas.RemoveAt(i);
            i = Areas.Count;
        }
        Areas.Add(area);
    }
}
