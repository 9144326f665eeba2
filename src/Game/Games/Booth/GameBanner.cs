namespace Velvetine;

/// <summary>A cloth banner that says how a round went. It is unseen until it comes in.</summary>
public sealed class GameBanner : Node, IToned
{
    public const float FadeSeconds = 0.4f, StaySeconds = 0.5f, FlashSeconds = 2 * FadeSeconds + StaySeconds;
    const float StartScale = 0.6f, EndScale = 1.4f;

    readonly Image _cloth;

    public GameBanner()
    {
        Alpha = 0;
        IsCached = true;
        this.Sized(960, 244).Children = [
            _cloth = new Image(),
            Label = Ui.Words("", 84, Fonts.Bold, 1).OneLine().Centered().Fill((140, 20, 140, 74)),
        ];
    }

    public Tone Tone => Tone.Paper;

    public TextLocalizer Label { get; }

    /// <summary>Butter is for the biggest prize.</summary>
    public GameBanner Saying(string words, bool isButter = false)
    {
        _cloth.Sprite = GameArt.Named(isButter ? "banner-butter" : "banner");
        Label.Showing(words);
        return this;
    }

    /// <summary>Comes, stays for a moment and goes.</summary>
    public Tween Flash() => ComeIn().ThenWait(StaySeconds).Then(Leave()).BoundTo(this);

    public Tween ComeIn()
    {
        this.KillTweens();
        Alpha = 0;
        Scale = new Vector2(StartScale);
        return this.Fade(1, FadeSeconds).With(this.ScaleTo(1, FadeSeconds)).BoundTo(this);
    }

    public Tween GoOut()
    {
        this.KillTweens();
        return Leave();
    }

    Tween Leave() => this.Fade(0, FadeSeconds, Ease.InQuad).With(this.ScaleTo(EndScale, FadeSeconds, Ease.InQuad)).BoundTo(this);
}
