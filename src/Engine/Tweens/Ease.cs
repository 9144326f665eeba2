namespace Velvetine.Engine;

/// <summary>How a motion spends its time. Where none is named it is <see cref="OutQuad"/>.</summary>
public enum Ease
{
    OutQuad, Linear, InQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart, OutQuint,
    InSine, OutSine, InOutSine,
    InBack, OutBack, InOutBack,
}

/// <summary>The curves behind <see cref="Ease"/>, and smoothing that needs no tween.</summary>
public static class Easing
{
    const float Overshoot = 2;

    /// <summary>The share of the way that is covered at a share <paramref name="t"/> of the time.</summary>
    public static float At(this Ease ease, float t) => t <= 0 ? 0 : t >= 1 ? 1 : ease switch
    {
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        Ease.OutQuad => Out(Ease.InQuad, t),
        Ease.OutCubic => Out(Ease.InCubic, t),
        Ease.OutQuart => Out(Ease.InQuart, t),
        Ease.OutQuint => 1 - MathF.Pow(1 - t, 5),
        Ease.OutSine => Out(Ease.InSine, t),
        Ease.OutBack => Out(Ease.InBack, t),
        Ease.InOutQuad => InOut(Ease.InQuad, t),
        Ease.InOutCubic => InOut(Ease.InCubic, t),
        Ease.InOutQuart => InOut(Ease.InQuart, t),
        Ease.InOutSine => InOut(Ease.InSine, t),
        Ease.InOutBack => InOut(Ease.InBack, t),
        _ => t,
    };

    /// <summary>One step of a critically damped spring that arrives in about <paramref name="smoothTime"/> seconds.</summary>
    public static float SmoothDamp(float current, float target, ref float velocity, float smoothTime, float deltaTime)
    {
        var stiffness = 2 / Math.Max(smoothTime, 0.0001f);
        var decay = MathF.Exp(-stiffness * deltaTime);
        var distance = current - target;
        var push = (velocity + stiffness * distance) * deltaTime;
        var next = (distance + push) * decay;
        var overshot = next * distance < 0;
        velocity = overshot ? 0 : (velocity - stiffness * push) * decay;
        return overshot ? target : target + next;
    }

    /// <summary>
    /// How far something follows when pulled past its limit: less and less, and never by <paramref name="size"/>.
    /// </summary>
    public static float RubberBand(float pull, float size) =>
        size <= 0 ? 0 : MathF.CopySign(size * (1 - 1 / (Math.Abs(pull) * 0.55f / size + 1)), pull);

    static float Out(Ease inward, float t) => 1 - inward.At(1 - t);

    static float InOut(Ease inward, float t) => t < 0.5f ? inward.At(2 * t) / 2 : 1 - inward.At(2 - 2 * t) / 2;
}
