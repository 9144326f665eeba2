namespace Velvetine;

/// <summary>A sparkle that runs round the edge of its parent while that is shown, and rests after each round.</summary>
public sealed class SurroundingParticlesController : Node
{
    const float UnitsPerSecond = 1100, RestSeconds = 3;

    readonly float _corner;
    readonly Node _head = new Node().Pin(Align.BottomLeft).Square(0);
    readonly Particles _trail = new(new()
    {
        Sprites = [Icons.Sparkle],
        Colors = [Look.Butter, Look.Paper],
        Rate = 14,
        Seconds = (0.3f, 0.6f),
        Size = (20, 44),
        Speed = (10, 70),
    });

    public SurroundingParticlesController(float corner = Look.Corner, Color? color = null)
    {
        _corner = corner;
        if (color is { } only)
            _trail.Style = _trail.Style with { Colors = [only] };
        _trail.Emitter = _head;
        IgnoresLayout = true;
        BlocksTouches = false;
        Children = [_trail, _head];
    }

    protected override void OnEnable() => StartRoutine(Circle());

    protected override void OnDisable() => _trail.Stop();

    IEnumerator Circle()
    {
        yield return Seconds(0.5);
        while (true)
        {
            var edge = Edge();
            _head.AnchoredPosition = edge.At(0);
            _trail.Play();
            yield return _head.MoveAlong(edge, edge.Length / UnitsPerSecond).BoundTo(this, TweenLink.KillOnDisable);
            _trail.Stop();
            yield return Seconds(RestSeconds);
        }
    }

    MotionPath Edge()
    {
        var (cut, right, top) = (_corner * 0.6f, Width, Height);
        return new([
            new(cut, top), new(right - cut, top), new(right, top - cut), new(right, cut),
            new(right - cut, 0), new(cut, 0), new(0, cut), new(0, top - cut),
        ], closed: true);
    }
}
