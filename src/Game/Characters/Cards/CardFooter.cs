namespace Velvetine;

/// <summary>The buttons of a card. They step aside while it is dragged.</summary>
public sealed class CardFooter : Node, IToned
{
    const float FadeSeconds = 0.3f;

    readonly PlateButton _like;

    public CardFooter(Tone tone, int price, Action<CardChoose> choose)
    {
        Tone = tone;
        IsCached = true;
        var isTinted = tone == Tone.Butter || tone == Tone.Lilac;
        _like = Ui.Button("card_like", () => choose(CardChoose.Approve), isTinted ? Tone.Ink : Tone.Cherry)
            .WithIcon(Icons.Heart);
        var dislikeTone = isTinted ? Tone.Paper : tone.IsLight ? Tone.Ink : Tone.Seat;
        var dislike = Ui.Button("", () => choose(CardChoose.Decline), dislikeTone);
        Children = [
            Ui.Row(Look.Gap, [
                dislike.WithIcon(Icons.X).AsIcon(144, Look.Corner).Sized(width: 220).Named("card_dislike"),
                (price > 0 ? _like.Costing(price) : _like).Grow(),
            ]),
        ];
    }

    public Tone Tone { get; }

    public void ShowPrice() => _like.OnStrayPress();

    public void Show(bool isShown)
    {
        BlocksTouches = isShown;
        this.FadeAnew(isShown ? 1 : 0, FadeSeconds);
    }
}
