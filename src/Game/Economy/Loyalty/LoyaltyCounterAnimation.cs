namespace Velvetine;

/// <summary>The host of the regulars looks up from under a counter and gives it a hug.</summary>
public sealed class LoyaltyCounterAnimation : Node
{
    const float StepSeconds = 0.3f, HuggingScale = 1.2f, HuggingRotation = 15;

    // From the middle of the counter, for the right hand; the left one mirrors it.
    static readonly Vector2 Home = new(80, 230), Target = new(90, 60);

    readonly Node _body, _leftHand, _rightHand;

    public LoyaltyCounterAnimation()
    {
        Alpha = 0;
        this.Square(1).Pin(Align.BottomLeft);
        Children = [
            _leftHand = Hand(),
            _rightHand = Hand(),
            _body = Ui.Plate(Stock.Blush, Ui.Photo(LoyaltySystemInfoPopup.Casting.Face, corner: 90), padding: 12, corner: 102)
                .Square(204).Pin(Align.Center, y: 190),
        ];
        Reach(0);
    }

    public void Animate(Node counter, Action onComplete)
    {
        Center = counter.Center;
        this.Fade(1, StepSeconds).With(_body.ScaleTo(HuggingScale, StepSeconds)).With(Tween.Value(0, 1, StepSeconds, Reach))
            .Then(Tween.Value(1, 0, StepSeconds, Reach))
            .Then(_body.ScaleTo(1, StepSeconds).With(this.Fade(0, StepSeconds)))
            .Then(onComplete)
            .Then(Destroy)
            .BoundTo(this);
    }

    static Image Hand() => Ui.Icon(Icons.HandPalm, 96).Colored(Look.Blush);

    /// <param name="phase">From 0, at rest, to 1, with both hands on the counter.</param>
    void Reach(float phase)
    {
        var place = Vector2.Lerp(Home, Target, phase);
        var scale = float.Lerp(1, HuggingScale, phase);
        _body.Rotation = HuggingRotation * phase;
        _leftHand.Pin(Align.Center, -place.X, place.Y).Scale = new Vector2(-scale, scale);
        _rightHand.Pin(Align.Center, place.X, place.Y).Scale = new Vector2(scale);
    }
}
