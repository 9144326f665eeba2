namespace Velvetine;

/// <summary>The cut-out in which a host appears. Passers-by have none and come as their portrait.</summary>
public enum Pose { Portrait, Smile, Happy, Flirty, Surprised, Sad }

/// <summary>The opening of a playbill through which its scene is seen.</summary>
public enum BillWindow { Arch, Frame, Round, Card }

/// <summary>What stands behind a host.</summary>
/// <param name="Depth">How far down the picture its best part lies, from 0 to 1.</param>
/// <param name="IsBeside">A close-up stands beside the host; a place fills the picture.</param>
public sealed record Backdrop(string File, float Depth, bool IsBeside)
{
    public Sprite Picture => Art.Named(File);

    public static Backdrop Place(string name, float depth = 0.32f) => new($"Places/{name}.webp", depth, IsBeside: false);

    public static Backdrop Snapshot(string name, float depth = 0.4f) => new($"Snapshots/{name}.webp", depth, IsBeside: true);
}

/// <summary>
/// How an offer or event looks wherever it appears: on its popup, its plate, its tile and its reminder.
/// The pictures of its host and scene must be listed in Cast.props.
/// </summary>
/// <param name="Title">The key of its name.</param>
/// <param name="Joke">The key of its second line.</param>
/// <param name="Stock">One of <see cref="Velvetine.Stock"/>.</param>
public sealed record Casting(string Title, string Joke, Tone Stock, string Host, Pose Pose, Backdrop Scene)
{
    public BillWindow Window { get; init; }

    /// <summary>Where the host stands, from 0 at the left to 1 at the right: off the scene's best part.</summary>
    public float Stand { get; init; } = 0.5f;

    /// <summary>A cut-out that takes the host's place, for somebody known only at run time.</summary>
    public Sprite? Guest { get; init; }

    public Sprite Face => Art.Face(Host);

    /// <summary>The host's cut-out or portrait.</summary>
    public Sprite Likeness => Guest ?? (Pose == Pose.Portrait ? Art.Portrait(Host) : Art.Figure(Host, Pose));
}
