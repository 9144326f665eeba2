namespace Velvetine.Engine;

/// <summary>What a <see cref="Particles"/> node throws out. Each pair is the least and the most of a random value.</summary>
public sealed record ParticleStyle
{
    /// <summary>Each particle is one of them; without any, a dot.</summary>
    public Sprite[] Sprites { get; init; } = [];

    /// <summary>Each particle has one of them. Pictures keep their own colours.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    /// <summary>How many come at once when it starts to play.</summary>
    public int Burst { get; init; }

    /// <summary>How many come each second while it plays.</summary>
    public float Rate { get; init; }

    public (float Min, float Max) Seconds { get; init; } = (0.6f, 1);
    public (float Min, float Max) Size { get; init; } = (24, 48);
    public (float Min, float Max) Speed { get; init; } = (200, 600);

    /// <summary>Degrees, anticlockwise from the right.</summary>
    public (float Min, float Max) Direction { get; init; } = (0, 360);

    /// <summary>Degrees a second.</summary>
    public (float Min, float Max) Spin { get; init; } = (-180, 180);

    /// <summary>Downwards, in units a second each second.</summary>
    public float Gravity { get; init; }

    /// <summary>How quickly the air slows a particle down; 0 not at all.</summary>
    public float Drag { get; init; } = 2;
}

/// <summary>Small pictures that start anywhere in this rectangle, fly out of it and fade. It catches no touches.</summary>
public sealed class Particles(ParticleStyle style) : Node
{
    static readonly SKPaint Paint = new() { IsAntialias = true };
    static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    readonly List<Particle> _alive = [];
    Random? _random;
    SKRect _covered;
    float _owed;

    public ParticleStyle Style { get; set; } = style;

    public bool PlaysOnEnable { get; init; }

    /// <summary>Particles start at this node's middle instead, and stay behind as a trail when it moves.</summary>
    public Node? Emitter { get; set; }

    public bool IsEmitting { get; private set; }

    public int Count => _alive.Count;

    protected override SKRect DrawBounds => _covered;

    public void Play()
    {
        IsEmitting = Style.Rate > 0;
        Emit(Style.Burst);
    }

    /// <summary>Those in the air fly on.</summary>
    public void Stop() => IsEmitting = false;

    public void Emit(int count)
    {
        for (var i = 0; i < count; i++)
            _alive.Add(Create());
        Stage.RequestFrame();
    }

    protected override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }

    protected override void OnDisable()
    {
        Stop();
        _alive.Clear();
        _covered = SKRect.Empty;
        Invalidate();
    }

    protected override void OnLateUpdate()
    {
        if (!IsEmitting && _alive.Count == 0)
            return;

        var seconds = Math.Min(Time.Delta, Style.Seconds.Max);
        _owed += IsEmitting ? Style.Rate * seconds : 0;
        Emit((int)_owed);
        _owed %= 1;

        _covered = SKRect.Empty;
        foreach (var particle in _alive)
        {
            particle.Age += seconds;
            particle.Velocity = particle.Velocity * MathF.Exp(-Style.Drag * seconds) + new Vector2(0, Style.Gravity * seconds);
            particle.Position += particle.Velocity * seconds;
            var corner = particle.Position - new Vector2(particle.Size);
            _covered = Damage.Join(_covered, SKRect.Create(corner.X, corner.Y, 2 * particle.Size, 2 * particle.Size));
        }
        _alive.RemoveAll(particle => particle.Age >= particle.Seconds);
        Invalidate();
    }

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var particle in _alive)
        {
            var life = particle.Age / particle.Seconds;
            var natural = particle.Sprite?.Size ?? Vector2.One;
            Paint.Color = particle.Color.WithAlpha(particle.Color.A * Math.Min(1, 3 * (1 - life)));

            canvas.Save();
            canvas.Translate(particle.Position);
            canvas.RotateDegrees(particle.Spin * particle.Age);
            canvas.Scale(particle.Size * Ease.OutQuad.At(life * 8) / Math.Max(natural.X, natural.Y));
            canvas.Translate(-natural / 2);
            if (particle.Sprite is null)
                canvas.DrawCircle(0.5f, 0.5f, 0.5f, Paint);
            else if (particle.Sprite.Outline is { } outline)
                canvas.DrawPath(outline, Paint);
            else if (particle.Sprite.Picture is { } picture)
                canvas.DrawImage(picture, 0, 0, Sampling, Paint);
            canvas.Restore();
        }
    }

    Particle Create()
    {
        // A generator of its own: how many frames an effect gets must not change the luck of the game.
        var random = _random ??= Rng.Fork();
        var (sin, cos) = float.SinCosPi(Between(Style.Direction) / 180);
        var sprite = Style.Sprites.Length > 0 ? Style.Sprites[random.Next(Style.Sprites.Length)] : null;
        var color = Style.Colors[random.Next(Style.Colors.Length)];
        return new(sprite, color, Between(Style.Seconds), Between(Style.Size), Between(Style.Spin))
        {
            Position = Emitter.Exists() ? ToDrawing(Emitter.Center) : Size * new Vector2(Between((0, 1)), Between((0, 1))),
            Velocity = new Vector2(cos, -sin) * Between(Style.Speed),
        };

        float Between((float Min, float Max) range) => float.Lerp(range.Min, range.Max, random.NextSingle());
    }

    sealed record Particle(Sprite? Sprite, Color Color, float Seconds, float Size, float Spin)
    {
        public Vector2 Position, Velocity;
        public float Age;
    }
}
