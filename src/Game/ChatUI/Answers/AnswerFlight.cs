namespace Velvetine;

/// <summary>The paper of a tapped answer, which flies up and becomes the player's bubble.</summary>
public sealed class AnswerFlight : Shape
{
    const float FlightSeconds = 0.2f, RevealSeconds = 0.1f;

    readonly Rect _start;
    readonly ChatObject _bubble;

    /// <param name="start">On the canvas.</param>
    public AnswerFlight(Rect start, ChatObject bubble) : base(Look.Paper, ChatObject.OutCorners)
    {
        (_start, _bubble, CatchesTouches) = (start, bubble, false);
        this.Pin(Align.Center).Themed((_, theme) => Color = theme.OutBubbleStyle.BackgroundColor);
    }

    protected override void OnStart()
    {
        Fly(0);
        _bubble.Alpha = 0;
        this.Animate(() => 0, 1, FlightSeconds, Fly, Ease.OutCubic)
            .Then(() => _bubble.Alpha = 1)
            .Then(this.Fade(0, RevealSeconds))
            .OnComplete(Destroy).BoundTo(this);
    }

    // The bubble is still sliding to its place meanwhile.
    void Fly(float share)
    {
        Size = Vector2.Lerp(_start.Size, _bubble.Body.Size, share);
        Center = Vector2.Lerp(_start.Center, _bubble.Body.Center, share);
    }
}
