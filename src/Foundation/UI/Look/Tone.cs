namespace Velvetine;

/// <summary>A surface with the colours that go on it. Texts and icons take theirs from the plate they stand on.</summary>
/// <param name="Well">Stubs, tracks and the pressed state.</param>
public sealed record Tone(Color Fill, Color Text, Color Soft, Color Well)
{
    public static readonly Tone Night = Dark(Look.Night, Look.Seat), Room = Dark(Look.Room, Look.Seat2);
    public static readonly Tone Seat = Dark(Look.Seat, Look.Seat2), Seat2 = Dark(Look.Seat2, Look.Thread);
    public static readonly Tone Paper = Light(Look.Paper, Look.Paper2), Paper2 = Light(Look.Paper2, Look.Line);
    public static readonly Tone Butter = Light(Look.Butter, Look.Butter2), Silver = Light(Look.Silver, Look.Paper);
    public static readonly Tone Lilac = Light(Look.Lilac, Look.Paper), Ink = Dark(Look.Ink, Look.Seat);
    public static readonly Tone Cherry = Bright(Look.Cherry, Look.Cherry2), Kiss = Bright(Look.Kiss, Look.Cherry2);
    public static readonly Tone Ember = Bright(Look.Ember, Look.Cherry2);
    public static readonly Tone Mint = new(Look.Mint, Look.MintInk, Look.MintInk, Look.Mint2);

    /// <summary>A tab or chip that is not chosen.</summary>
    public static readonly Tone Unchosen = Seat with { Text = Look.Soft };

    public bool IsLight => Text.R < 0.5f;

    /// <summary>What a second button or a fact is made of on this surface.</summary>
    public Tone Quiet => IsLight ? Paper2 : Fill == Look.Seat ? Seat2 : Seat;

    /// <summary>Nothing but soft words on this surface.</summary>
    public Tone Ghost => this with { Fill = Color.Clear, Text = Soft, Well = Color.Clear };

    /// <summary>The surface that a node stands on.</summary>
    public static Tone Under(Node node) => node.Parent?.GetInParents<IToned>()?.Tone ?? Room;

    static Tone Dark(Color fill, Color well) => new(fill, Look.Text, Look.Soft, well);

    static Tone Light(Color fill, Color well) => new(fill, Look.Ink, Look.InkSoft, well);

    static Tone Bright(Color fill, Color well) => new(fill, Color.White, Look.Paper2, well);
}

/// <summary>A node that is a surface for all that stands inside it.</summary>
public interface IToned
{
    Tone Tone { get; }
}

/// <summary>Dresses its node for the surface it stands on, whenever it appears and whenever that surface changes.</summary>
public sealed class FollowsTone(Action<Tone> dress) : Component
{
    public Action<Tone> Dress { get; set; } = dress;

    public void Apply() => Dress(Tone.Under(Node));

    protected override void OnEnable() => Apply();
}
