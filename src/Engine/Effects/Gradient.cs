namespace Velvetine.Engine;

/// <summary>
/// Colours along a line. Colours and opacities have their own keys, each at a share of the way, in rising order.
/// </summary>
public sealed record Gradient((float At, Color Color)[] Colors)
{
    public Gradient(Color from, Color to) : this([(0, from), (1, to)]) { }

    /// <summary>They multiply the colours' own alpha.</summary>
    public (float At, float Alpha)[] Alphas { get; init; } = [(0, 1)];

    /// <summary>Where it starts, as shares of the rectangle.</summary>
    public Vector2 From { get; init; } = Align.Top;

    public Vector2 To { get; init; } = Align.Bottom;

    public Color At(float share)
    {
        var color = Keyframes.At(Colors, share, Color.Lerp);
        return color.WithAlpha(color.A * Keyframes.At(Alphas, share, float.Lerp));
    }

    public SKShader CreateShader(SKRect box)
    {
        float[] stops = [.. Colors.Select(key => key.At).Union(Alphas.Select(key => key.At)).Union([0, 1]).Order()];
        return SKShader.CreateLinearGradient(Point(From), Point(To), [.. stops.Select(stop => (SKColor)At(stop))], stops,
            SKShaderTileMode.Clamp);

        SKPoint Point(Vector2 share) => new(box.Left + box.Width * share.X, box.Bottom - box.Height * share.Y);
    }
}
