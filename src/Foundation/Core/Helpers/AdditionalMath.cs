namespace Velvetine;

/// <summary>Arithmetic that <see cref="Math"/> lacks.</summary>
public static partial class AdditionalMath
{
    /// <summary>Wraps a value into 0 up to, but excluding, the size.</summary>
    public static T Cycle<T>(T value, T size) where T : INumber<T> => (value % size + size) % size;

    /// <summary>Halves go to the even multiple.</summary>
    public static int RoundToMultiplesOf(float value, int roundTo) => roundTo * (int)MathF.Round(value / roundTo);
}
