namespace Velvetine;

/// <summary>The build of a drum.</summary>
/// <param name="Step">Degrees from one face to the next.</param>
/// <param name="Overrun">Degrees that it runs too far before it drops into place.</param>
/// <param name="Place">How far above the middle a face stands at an angle, and the share of its height that shows.</param>
public sealed record DrumShape(
    float Step, int VisibleOnEachSide, float SymbolSize, float Overrun, Func<float, (float Y, float Height)> Place)
{
    /// <summary>Eight faces round a cylinder.</summary>
    public static readonly DrumShape Reel =
        new(45, 2, 200, 5, angle => (280 * float.SinPi(angle / 180), float.CosPi(angle / 180)));

    /// <summary>One large face fills the window.</summary>
    public static readonly DrumShape Barrel = new(120, 1, 256, 12, angle => (376 * angle / 120, 1));
}

/// <summary>Symbols on a drum that turns downwards behind a window. The few faces in sight are used over and over.</summary>
public sealed class SpinningDrum : Node
{
    const float DropSeconds = 0.25f;

    readonly DrumShape _shape;
    readonly IReadOnlyList<Sprite> _symbols;
    readonly Sprite? _blank;
    readonly Image[] _faces;
    float _maxReachedAngle;

    /// <param name="blank">Fills the window before the first spin, and never comes round again.</param>
    public SpinningDrum(DrumShape shape, IReadOnlyList<Sprite> symbols, int shownSymbol = 0, Sprite? blank = null)
    {
        _shape = shape;
        _symbols = symbols;
        _blank = blank;
        _faces = [.. Enumerable.Range(0, 2 * shape.VisibleOnEachSide + 1).Select(_ => new Image().Pin(Align.Center))];
        _maxReachedAngle = shownSymbol * shape.Step;
        ClipsChildren = true;
        Children = _faces;
        SetAngle(_maxReachedAngle);
    }

    /// <summary>Only ever grows, but for the drop at the end of a spin.</summary>
    public float Angle { get; private set; }

    /// <summary>The picture in the middle of the window.</summary>
    public Sprite? Shown => MiddleFace.Sprite;

    Image MiddleFace => _faces[_shape.VisibleOnEachSide];

    int MiddlePosition => (int)MathF.Round(Angle / _shape.Step);

    int FirstSymbolPosition => _blank is null ? 0 : 1;

    /// <summary>Passes all symbols so many times, and goes on to the one that is asked for.</summary>
    public Tween Spin(int targetId, int fullRotations, float seconds)
    {
        var start = Math.Max(MiddlePosition, FirstSymbolPosition);
        var rest = AdditionalMath.Cycle(targetId - (start - FirstSymbolPosition), _symbols.Count);
        var target = _shape.Step * (start + fullRotations * _symbols.Count + rest);
        this.KillTweens();
        return this.Animate(() => Angle, target + _shape.Overrun, seconds - DropSeconds, SetAngle, Ease.OutCubic)
            .Then(this.Animate(() => Angle, target, DropSeconds, SetAngle, Ease.InOutSine))
            .BoundTo(this);
    }

    /// <summary>The symbol in the middle jumps for joy.</summary>
    public Tween Hop() => MiddleFace.MoveY(24, 0.14f).Loop(2, yoyo: true).BoundTo(this);

    void SetAngle(float angle)
    {
        if (MathF.Floor(_maxReachedAngle / _shape.Step) < MathF.Floor(angle / _shape.Step))
            GameSound.DrumTick.Play();
        Angle = angle;
        _maxReachedAngle = Math.Max(_maxReachedAngle, angle);
        foreach (var (index, face) in _faces.Index())
            Show(face, MiddlePosition + index - _shape.VisibleOnEachSide);
    }

    void Show(Image face, int position)
    {
        var (y, height) = _shape.Place(position * _shape.Step - Angle);
        var isBlank = _blank != null && position <= 0;
        var size = isBlank ? _blank!.Size : new Vector2(_shape.SymbolSize);
        face.Sprite = isBlank ? _blank : _symbols[AdditionalMath.Cycle(position - FirstSymbolPosition, _symbols.Count)];
        face.Sized(size.X, size.Y);
        face.Y = y;
        face.Scale = new Vector2(1, height);
        face.Alpha = height > 0 ? 1 : 0;
    }
}
