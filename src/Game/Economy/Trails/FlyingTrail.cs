namespace Velvetine;

/// <summary>A handful of icons that fly along bent paths into a counter, one after the other, and burst there.</summary>
public sealed class FlyingTrail(Sprite icon, Node target) : Node
{
    const int MaxItems = 7;
    const float MaxGapSeconds = 0.05f, VanishSeconds = 0.5f, RestSeconds = 1.4f, ItemSize = 120;

    static readonly ParticleStyle Burst = new()
    {
        Sprites = [Icons.Sparkle],
        Colors = [Look.Butter, Look.Paper],
        Burst = 4,
        Seconds = (0.3f, VanishSeconds),
        Speed = (250, 450),
    };

    public static float FlySeconds => Game.GameBalance.GeneralSettings.GemsTrailFlyDurationSecs;

    /// <summary>Starts the flight, and returns the seconds until the player has seen enough of it.</summary>
    public float Fly(int amount, Vector2 start, Action onFirstArrival)
    {
        // A generator of its own: showing a gain must not change the luck of the game.
        var random = Rng.Fork();
        var count = Math.Min(amount, MaxItems);
        var gap = Math.Min(MaxGapSeconds, FlySeconds / count);
        for (var i = 0; i < count; i++)
        {
            var flight = Launch(Scatter(start, random), random).Delay(i * gap);
            if (i == 0)
                flight.OnComplete(onFirstArrival);
        }
        return (count - 1) * gap + FlySeconds + RestSeconds;
    }

    Tween Launch(Vector2 from, Random random)
    {
        var item = Add(new Image(icon) { Alpha = 0 }.Square(ItemSize).Pin(Align.BottomLeft));
        var bend = FindBend(from, target.Center, random);

        // The target is asked at every step: another trail may push its counter down meanwhile.
        return item.Animate(() => 0, 1, FlySeconds,
                t => item.Center = Vector2.Lerp(Vector2.Lerp(from, bend, t), Vector2.Lerp(bend, target.Center, t), t),
                Ease.InOutQuad)
            .OnStart(() => item.Fade(1, 0.1f))
            .OnComplete(() => Arrive(item));
    }

    void Arrive(Node item)
    {
        Add(new Particles(Burst) { Emitter = target }).Play();
        item.ScaleTo(0, VanishSeconds).OnComplete(item.Destroy);
    }

    static Vector2 Scatter(Vector2 centre, Random random)
    {
        var (sin, cos) = float.SinCosPi(2 * random.NextSingle());
        return centre + new Vector2(cos, sin) * MathF.Sqrt(random.NextSingle()) * Stage.Size.Y / 10;
    }

    /// <summary>From half way, part of the way out to the canvas's corner: either straight outwards or nearly upright.</summary>
    static Vector2 FindBend(Vector2 from, Vector2 to, Random random)
    {
        var half = Stage.Size / 2;
        var middle = (from + to) / 2 - half;
        var degrees = random.Next(-10, 10) - 90 * random.Next(2);
        var direction = middle with { X = middle.X * float.CosPi(degrees / 180f) };
        var corner = new Vector2(direction.X > 0 ? half.X : -half.X, direction.Y > 0 ? half.Y : -half.Y);
        var steps = Vector2.Abs((corner - middle) / direction);
        var reach = float.MinNumber(steps.X, steps.Y) * (0.3f + 0.5f * random.NextSingle());
        return half + middle + (float.IsFinite(reach) ? reach * direction : Vector2.Zero);
    }
}
