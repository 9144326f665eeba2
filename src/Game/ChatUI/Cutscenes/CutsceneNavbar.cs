namespace Velvetine;

/// <summary>The way out and the gems, which stay away until a tap on their place, or Escape, calls them.</summary>
public sealed class CutsceneNavbar : Button
{
    const float BarHeight = 240, FadeSeconds = 0.5f;

    readonly Node _content;

    public CutsceneNavbar(Action back)
    {
        Children = [
            _content = new Node { Alpha = 0, BlocksTouches = false }.Holding(
                new Shade(Look.Night.WithAlpha(0.6f), Look.Night.WithAlpha(0)),
                Ui.Back(back).InLeftCorner(),
                Ui.GemCounter()),
        ];
        this.DockTop().Sized(height: BarHeight).AsWayOut().CatchesTouches = true;
    }

    public bool IsShowing => _content.BlocksTouches;

    /// <summary>Only a forced hide takes it away.</summary>
    public bool IsForcedShowing { get; private set; }

    public void Show(bool isForce)
    {
        IsForcedShowing |= isForce;
        if (!IsShowing)
            Turn(isShown: true);
    }

    public void Hide(bool isForce, float delay = 0)
    {
        IsForcedShowing &= !isForce;
        if (IsShowing && !IsForcedShowing)
            Turn(isShown: false).Delay(delay);
    }

    protected override void OnClick()
    {
        if (IsShowing)
            Hide(isForce: true);
        else
            Show(isForce: true);
    }

    Tween Turn(bool isShown)
    {
        _content.BlocksTouches = isShown;
        return _content.FadeAnew(isShown ? 1 : 0, FadeSeconds);
    }
}
