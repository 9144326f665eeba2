namespace Velvetine;

/// <summary>A membership: the card, and under it the letter that lists the benefits. Without one it heads a screen.</summary>
public sealed class MemberCard : Form
{
    const float CardHeight = 580, PictureWidth = 540, LetterTop = 284;

    public MemberCard(Casting casting, Sprite emblem, Action? close, IReadOnlyList<Node>? letter) : base(casting, 1008)
    {
        Title = Ui.Words(casting.Title, 92, Fonts.Bold, 1).OneLine();
        Joke = Ui.PopupBody(casting.Joke);
        Clock = new TimerTag(casting.Stock.Sunk).Large().Pin(Align.BottomLeft, 604, 48).Hidden();
        var card = new Plate(casting.Stock, Look.CardCorner) { Rotation = 3 }.DockTop().Sized(height: CardHeight).Holding(
            new Scenery(casting, Look.TabCorner, rises: true).DockLeft(24, 24).Sized(PictureWidth),
            Ui.CenteredColumn(0, [Ui.Icon(emblem, 106), Ui.Space(8), Mark, Title])
                .Aligned(Align.TopLeft).Fill((604, 52, 32, 0)),
            Clock,
            CloseButton(close, casting.Stock.Sunk).Pin(Align.TopRight, 28, 28),
            SealPlace.Square(200).Pin(Align.BottomLeft, -24, -32));
        if (letter is null)
        {
            Children = [card];
            return;
        }

        // Paper on paper would have no edge.
        card.Shadow = casting.Stock == Stock.Paper ? Look.Lift : null;
        Children = [Letter(letter).Fill((40, LetterTop, 40, 0)), card];
    }

    public override TextLocalizer Title { get; }

    public override TextLocalizer Joke { get; }

    /// <summary>Hidden until the card is <see cref="Marked"/>.</summary>
    public TextLocalizer Mark { get; } = Ui.Words("", 168, Fonts.Bold, 0.95f).OneLine().Hidden();

    protected override Node Clock { get; }

    /// <summary>Puts one short word, very large, above the rest of the title.</summary>
    public MemberCard Marked(string markKey, string restKey)
    {
        Mark.Localize(markKey);
        Mark.IsActive = true;
        Title.FontSize = 72;
        Title.Localize(restKey);
        return this;
    }

    Plate Letter(IReadOnlyList<Node> content) =>
        new Plate(Tone.Paper, Look.CardCorner) { Shadow = Look.Lift }
            .Holding(Ui.Column(24, [Joke, .. content]).Fill((Ui.PopupPadding, 352, Ui.PopupPadding, 40)));
}
