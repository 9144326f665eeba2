namespace Velvetine;

public static partial class Ui
{
    static readonly ParticleStyle PaperHearts = new()
    {
        Sprites = [Icons.Heart],
        Colors = [Look.Butter, Look.Cherry, Look.Paper, Look.Kiss, Look.Mint],
        Burst = 26,
        Seconds = (3, 4.5f),
        Size = (28, 56),
        Speed = (20, 230),
        Direction = (240, 300),
        Spin = (-50, 50),
        Gravity = 10,
        Drag = 1.3f,
    };

    /// <summary>Paper hearts that drift in at the top of a ceremony, and are gone before they reach any words.</summary>
    public static Particles Confetti(bool playsAtOnce = true) =>
        new Particles(PaperHearts) { PlaysOnEnable = playsAtOnce }.DockTop().Sized(height: 20);

    /// <summary>The face that a ceremony is about, as a tilted print. Its sign says what the occasion is.</summary>
    public static Plate Keepsake(Node photo, Plate? sign = null, Tone? frame = null)
    {
        var print = Plate(frame ?? Tone.Paper, photo, padding: 20, corner: Look.CardCorner + 20).Square(640);
        print.Rotation = 3;
        return sign is null ? print : print.Holding(sign.Pin(Align.BottomRight, -48, -12).Floating());
    }

    /// <summary>An icon on a disc; at its full size, for the corner of a <see cref="Keepsake"/>.</summary>
    public static Plate Medal(Sprite icon, Tone tone, float size = 184) =>
        new Plate(tone, Corners.Full).Square(size).Holding(Icon(icon, MathF.Round(size * 0.61f)));
}
