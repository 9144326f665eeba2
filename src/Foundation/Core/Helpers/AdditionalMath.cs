namespace Velvetine;

/// <summary>Arithmetic that <see cref="Math"/> lacks.</summary>
public static class AdditionalMath
{
    /// <summary>Wraps a value into 0 up to, but excluding, the size.</summary>
    public static T Cycle<T>(T value, T size) where T : INumber<T> => (value % size + size) % size;

    /// <summary>Halves go to the even multiple.</summary>
    public static int RoundToMultiplesOf(float value, int roundTo) => roundTo * (int)MathF.Round(value / roundTo);

    public static float InverseLerpUnclamped(float a, float b, float value) => a == b ? 0 : (value - a) / (b - a);

    public static bool Approximately(this float a, float b) =>
        Math.Abs(b - a) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);

    public static bool Approximately(this Vector2 a, Vector2 b) => a.X.Approximately(b.X) && a.Y.Approximately(b.Y);
}
