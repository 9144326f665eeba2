namespace Velvetine.Engine;

/// <summary>A way through points, straight from one to the next or in a curve.</summary>
public sealed class MotionPath
{
    const int StepsPerCurve = 12;

    readonly List<(float Distance, Vector2 Point)> _marks = [];

    public MotionPath(IReadOnlyList<Vector2> points, bool curved = false, bool closed = false)
    {
        ArgumentOutOfRangeException.ThrowIfZero(points.Count);
        _marks.Add((0, points[0]));
        var steps = curved ? StepsPerCurve : 1;
        for (var i = 0; i < (closed ? points.Count : points.Count - 1); i++)
        {
            for (var step = 1; step <= steps; step++)
            {
                var point = CatmullRom(Point(i - 1), Point(i), Point(i + 1), Point(i + 2), (float)step / steps);
                _marks.Add((Length + Vector2.Distance(_marks[^1].Point, point), point));
            }
        }

        Vector2 Point(int i) => points[closed ? (i + points.Count) % points.Count : Math.Clamp(i, 0, points.Count - 1)];
    }

    public float Length => _marks[^1].Distance;

    /// <summary>The point at a share of the length.</summary>
    public Vector2 At(float share)
    {
        var distance = Math.Clamp(share, 0, 1) * Length;
        var next = 0;
        while (_marks[next].Distance < distance)
            next++;
        if (next == 0)
            return _marks[0].Point;
        var (from, to) = (_marks[next - 1], _marks[next]);
        return Vector2.Lerp(from.Point, to.Point, (distance - from.Distance) / (to.Distance - from.Distance));
    }

    static Vector2 CatmullRom(Vector2 before, Vector2 from, Vector2 to, Vector2 after, float t) =>
        from + 0.5f * t * (to - before + t * (2 * before - 5 * from + 4 * to - after + t * (3 * (from - to) + after - before)));
}
