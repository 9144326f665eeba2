namespace Velvetine;

public static partial class Ui
{
    public const float PopupWidth = 992, PopupPadding = 56;

    /// <summary>
    /// The paper of a popup, in the middle of the screen. Without <paramref name="close"/> the player must answer.
    /// A <paramref name="picture"/> fills the top from edge to edge and needs a height.
    /// </summary>
    public static Plate Popup(Action? close, IReadOnlyList<Node> content, Node? picture = null)
    {
        var words = Column(Look.Gap, content).Padded((PopupPadding, picture is null ? 72 : 44, PopupPadding, PopupPadding));
        var body = picture is null ? words : Column(0, [picture as Presentation ?? (Node)PopupPicture(picture), words]);
        var paper = Plate(Tone.Paper, body, corner: Look.CardCorner).Pin(Align.Center).Sized(PopupWidth);
        paper.Shadow = Look.Lift;
        return close is null ? paper : paper.Holding(Close(close).Pin(Align.TopRight, 28, 28));
    }

    /// <summary>A popup that only has something to say or to ask.</summary>
    public static Plate Message(
        Action? close, Sprite sign, string titleKey, string bodyKey, IReadOnlyList<Node> buttons) =>
        Popup(close, [Sign(sign), PopupTitle(titleKey), PopupBody(bodyKey), Buttons(buttons)]);

    /// <summary>An icon in a circle, above a popup's title.</summary>
    public static Node Sign(Sprite icon) => Stack([
        new Plate(Tone.Paper2, Corners.Full).Square(184).Pin(Align.Top)
            .Dressed(under => under.Quiet)
            .Holding(icon.Outline is null ? Icon(icon, 128) : Icon(icon, 112).Colored(Look.Cherry)),
    ]).Sized(184, 200);

    public static TextLocalizer PopupTitle(string key = "") => Words(key, 64, Fonts.Bold, 1.08f).Centered();

    public static TextLocalizer PopupBody(string key = "") => Body(key).Soft().Centered();

    /// <summary>A popup's answers, equally wide: "no" first, the kind one last.</summary>
    public static Row Buttons(IReadOnlyList<Node> buttons) =>
        Row(Look.Gap, [.. buttons.Select(button => button.Grow())]).Padded(new Insets(Top: 32));

    /// <summary>Takes its own tone from the surface it stands on.</summary>
    public static Plate Dressed(this Plate plate, Func<Tone, Tone> pick) =>
        plate.Dressed<Plate>(under => plate.Tone = pick(under));

    internal static Plate PopupPicture(Node picture) =>
        new(Tone.Room, new Corners(Look.CardCorner, Look.CardCorner)) { ClipsChildren = true, Children = [picture.Fill()] };
}
