namespace Velvetine;

/// <summary>The buttons of a card. They step aside while it is dragged.</summary>
public sealed class CardFooter : Node, IToned
{
    const float FadeSeconds = 0.3f;

    readonly Node _swipeBack;

    public CardFooter(Tone tone, int price, Action<CardChoose> choose)
    {
        (Tone, IsCached) = (tone, true);
        var isTinted = tone == Tone.Butter || tone == Tone.Lilac;
        var like = Ui.Button("card_like", () => choose(CardChoose.Approve), isTinted ? Tone.Ink : Tone.Cherry)
            .WithIcon(Icons.Heart);
        var dislikeTone = isTinted ? Tone.Paper : tone.IsLight ? Tone.Ink : Tone.Seat;
        var dislike = Ui.Button("", () => choose(CardChoose.Decline), dislikeTone);
        Children = [
            Ui.Row(Look.Gap, [
                // PENDING(SwipeBackButton): _swipeBack = the swipe-back button, 144 square, in place of the next line
                _swipeBack = new Node().Hidden(),
                dislike.WithIcon(Icons.X).AsIcon(144, Look.Corner).Sized(width: 220).Named("card_dislike"),
                (price > 0 ? like.Costing(price) : like).Grow(),
            ]),
        ];
    }

    public Tone Tone { get; }

    public void Show(bool isShown)
    {
        BlocksTouches = isShown;
        this.KillTweens();
        this.Fade(isShown ? 1 : 0, FadeSeconds);
    }

    // PENDING(SwipeBackButton): _swipeBack.UpdateSwipeBackButton(isShown), in place of the body
    public void ShowSwipeBack(bool isShown) => _swipeBack.IsActive = isShown && _swipeBack.Children.Count > 0;
}
