namespace Velvetine;

/// <summary>One card, from the dealer's hand to the table and back. It gets its face only as it is turned over.</summary>
public sealed class LuckyHandCard : TapButton
{
    const float FlightSeconds = 0.28f, FlipSeconds = 0.3f, CheerSeconds = 0.25f;
    const float InHandScale = 0.3f, OpenScale = 1.1f, Border = 10, BurstReach = 64, MostAskew = 2;

    readonly Node _body, _front;
    readonly FlippableTile _tile;
    readonly Image _burst;
    readonly Shape _border;
    readonly Vector2 _wayToDealer;

    public LuckyHandCard(Sprite back, Vector2 wayToDealer)
    {
        _wayToDealer = wayToDealer;
        IsSilent = true;
        LooksOnWhenOff = true;
        Interactable = false;
        this.Sized(CardFaces.Width, CardFaces.Height).Children = [
            _body = Ui.Stack([
                _burst = new Image(GameArt.Named("card-burst")) { IsCached = true }.Fill(-BurstReach).Hidden(),
                _border = new Shape(Look.Butter, CardFaces.Corner + Border).Fill(-Border).Hidden(),
                _tile = new FlippableTile(new Image(back) { IsCached = true }, _front = new Node()),
            ]),
        ];
        _body.BlocksTouches = false;
        _body.Alpha = 0;
    }

    public bool IsOpen { get; private set; }

    public Tween FadeIn()
    {
        _body.AnchoredPosition = _wayToDealer;
        _body.Scale = new Vector2(InHandScale);
        return _body.Move(Vector2.Zero, FlightSeconds, Ease.OutCubic).OnStart(GameSound.CardDraw.Play)
            .With(_body.ScaleTo(1, FlightSeconds, Ease.OutCubic))
            .With(_body.Rotate(Rng.Range(-MostAskew, MostAskew), FlightSeconds))
            .With(_body.Fade(1, FlightSeconds / 4))
            .Then(() => Interactable = !IsOpen);
    }

    public Tween FadeOut() =>
        _body.Move(_wayToDealer, FlightSeconds, Ease.InQuad)
            .With(_body.ScaleTo(InHandScale, FlightSeconds, Ease.InQuad))
            .With(_body.Fade(0, FlightSeconds, Ease.InQuart));

    public Tween Flip(Node face)
    {
        IsOpen = true;
        Interactable = false;
        _front.Children = [face];
        return _tile.Flip(180, FlipSeconds, Ease.InOutSine);
    }

    /// <summary>The card that the player has picked is lifted as it turns.</summary>
    public Tween Reveal(Node face)
    {
        BringToFront();
        GameSound.CardFlip.Play();
        return Flip(face).With(_body.ScaleTo(OpenScale, FlipSeconds));
    }

    public void WinCardOpenAnimation(Color border)
    {
        GameSound.CardWin.Play();
        _border.Color = border;
        _border.IsActive = true;
        _burst.IsActive = true;
        _burst.Scale = new Vector2(0.8f);
        _burst.ScaleTo(1, CheerSeconds, Ease.OutBack);
    }

    public Tween FailCardOpenAnimation()
    {
        GameSound.CardFail.Play();
        return _body.ShakeRotation(3, FlipSeconds, swings: 4).Then(_body.ScaleTo(1, FlipSeconds));
    }
}
