namespace Velvetine;

/// <summary>The paper of a tapped answer, which flies up and becomes the player's bubble. A stub falls off first.</summary>
public sealed class AnswerFlight : Plate
{
    const float FlightSeconds = 0.22f, RevealSeconds = 0.1f;

    readonly SentAnswer _answer;
    readonly ChatObject _bubble;
    readonly Node _words;

    public AnswerFlight(SentAnswer answer, ChatObject bubble) : base(answer.Tone, ChatObject.OutCorners)
    {
        _answer = answer;
        _bubble = bubble;
        CatchesTouches = false;
        ClipsChildren = true;
        var paper = answer.Place.Size;
        Children = [_words = ChatOptionButton.WordsOf(answer.Choice).Sized(paper.X, paper.Y).Pin(Align.Left)];
        this.Pin(Align.Center);
    }

    protected override void OnStart()
    {
        Fly(0);
        _bubble.Alpha = 0;
        this.Animate(() => 0, 1, FlightSeconds, Fly, Ease.OutCubic)
            .Then(() => _bubble.Alpha = 1)
            .Then(this.Fade(0, RevealSeconds))
            .Delay(_answer.WasPaid ? TornStub.FallSeconds : 0)
            .OnComplete(Destroy).BoundTo(this);
    }

    // The bubble is still sliding to its place meanwhile.
    void Fly(float share)
    {
        Size = Vector2.Lerp(_answer.Place.Size, _bubble.Body.Size, share);
        Center = Vector2.Lerp(_answer.Place.Center, _bubble.Body.Center, share);
        _words.Alpha = 1 - share * share;
    }
}

/// <summary>An answer that was tapped, and the place on the canvas where its paper lay.</summary>
public sealed record SentAnswer(InkChoiceVO Choice, Rect Place, Tone Tone, bool WasPaid);
