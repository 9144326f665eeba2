namespace Velvetine;

/// <summary>A screen on which the curtain opens: a circular wipe, and then the content fades in.</summary>
public abstract class CeremonyScreen : BaseScreen
{
    const float ContentDelay = 0.5f, ContentFadeSeconds = 1;

    readonly UITransitionCircle _wipe;
    readonly Node _ui;

    protected CeremonyScreen() => Children = [
        new Curtain(),
        Backdrop,
        _ui = Ui.Stack([Content, CloseButton = Ui.Close(CloseScreen).OverPicture().InRightCorner()]),
        _wipe = new UITransitionCircle { BlocksTouches = false }.Holding(new Shape(Look.Room)),
    ];

    /// <summary>Holds what plays between the curtain and the content.</summary>
    protected Node Backdrop { get; } = new();

    /// <summary>Holds all that the player reads and taps.</summary>
    protected Node Content { get; } = new();

    protected Node CloseButton { get; }

    protected virtual float WipeSeconds => 0.5f;

    protected override bool SlidesIn => false;

    /// <summary>The counter takes the corner of the close button, which moves to the left.</summary>
    protected void ShowGemCounter()
    {
        CloseButton.InLeftCorner();
        this.ShowCounters(CurrencyType.Gems);
    }

    protected override void Open()
    {
        base.Open();
        if (IsDestroyed)
            return;

        _ui.Alpha = 0;
        _ui.Interactable = false;
        _ui.IsCached = true;
        _wipe.FadeOut(WipeSeconds);
        _ui.Fade(1, ContentFadeSeconds, Ease.Linear).Delay(ContentDelay).OnComplete(() =>
        {
            _ui.Interactable = true;
            _ui.IsCached = false;
        });
    }
}
