namespace Velvetine.Engine;

/// <summary>The one source of chance. The same seed replays the same game.</summary>
public static class Rng
{
    const int FloatSteps = 1 << 24;

    static Random _random = new();

    /// <summary>From 0 to 1, both included.</summary>
    public static float Value => _random.Next(FloatSteps + 1) / (float)FloatSteps;

    public static void Seed(int seed) => _random = new Random(seed);

    /// <summary>The upper bound is excluded; an empty range gives its lower bound.</summary>
    public static int Range(int min, int max) => max > min ? _random.Next(min, max) : min;

    /// <summary>Both bounds are included.</summary>
    public static float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>A generator of its own, for effects that draw a varying amount of numbers.</summary>
    public static Random Fork() => new(_random.Next());
}
