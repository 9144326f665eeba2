namespace Velvetine;

/// <summary>The paper hearts of a win. They fall down both sides of a booth, clear of its keeper's face.</summary>
public sealed class WinningHearts : Node
{
    static readonly ParticleStyle Half = new()
    {
        Sprites = [Icons.Heart],
        Colors = [Look.Butter, Look.Paper, Look.Kiss, Look.Mint, Look.Soft],
        Burst = 12,
        Seconds = (1.2f, 1.2f),
        Size = (40, 72),
        Speed = (60, 260),
        Direction = (255, 285),
        Spin = (-90, 90),
        Gravity = 700,
        Drag = 1,
    };

    public WinningHearts() => Children = [
        new Particles(Half).Sized(220, 560).Pin(Align.TopLeft, 20, 150),
        new Particles(Half).Sized(220, 560).Pin(Align.TopRight, 20, 150),
    ];

    public void Drop()
    {
        foreach (var side in Children.OfType<Particles>())
            side.Play();
    }
}
