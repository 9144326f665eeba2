namespace Velvetine;

/// <summary>The scene of a cutscene, from the background to the answers. Left alone, it shows a hint and the way out.</summary>
public sealed class CutsceneController : Button
{
    const float AppearSeconds = 0.3f, MinIdleSeconds = 1, AnswersBottom = 72, ShadeHeight = 1000;

    readonly CutsceneConfig _config = Game.GameBalance.CutsceneConfig;
    readonly Node _blackout;
    readonly Node _tapHint;
    Routine? _idling;

    public CutsceneController(CutsceneScreen screen, Action tapped) : base(tapped)
    {
        var clear = Look.Night.WithAlpha(0);
        (CatchesTouches, ClipsChildren) = (true, true);
        Children = [
            Background,
            Npc,
            new Shade(clear, Look.Night.WithAlpha(0.86f)).DockBottom().Sized(height: ShadeHeight),
            _blackout = new Shade(clear, Look.Night).DockBottom().Sized(height: ShadeHeight).Named("blackout").Hidden(),
            Bubbles,
            _tapHint = Ui.CenteredRow(14, [Ui.Icon(Icons.HandTap), Ui.Label("cutscene_continue")]).DockBottom(96).Hidden(),
            OptionButtons = new OptionButtonsController(screen).DockBottom(AnswersBottom, Look.Margin),
            Navbar = new CutsceneNavbar(screen.ShowAbortCutsceneWarningPopup).Hidden(),
        ];
        OptionButtons.OnButtonsShown += MakeRoomForAnswers;
        OptionButtons.OnButtonsHidden += () => _blackout.IsActive = false;
    }

    public TextureBlender Background { get; } = new();

    public CutsceneNpcController Npc { get; } = new();

    public BubbleController Bubbles { get; } = new();

    public OptionButtonsController OptionButtons { get; }

    public CutsceneNavbar Navbar { get; }

    public bool IsTapHintShown { get; private set; }

    public void ShowCutscene()
    {
        (IsActive, Alpha) = (true, 0);
        this.Fade(1, AppearSeconds);
    }

    /// <summary>The player has done something: the wait for the hint begins anew.</summary>
    public void NoteInteraction()
    {
        if (IsTapHintShown)
        {
            SetActiveTapHint(false);
            Navbar.Hide(isForce: false);
        }

        _idling?.Stop();
        _idling = After(Math.Max(MinIdleSeconds, _config.GetValue(CutsceneConfig.DelayToShowNavbarKey)), () =>
        {
            SetActiveTapHint(true);
            Navbar.Show(isForce: false);
        });
    }

    protected override void OnClick()
    {
        NoteInteraction();
        base.OnClick();
    }

    // The hint stands where the answers do.
    void SetActiveTapHint(bool isShown)
    {
        (IsTapHintShown, OptionButtons.IsActive) = (isShown, !isShown);
        _blackout.IsActive = !isShown && OptionButtons.IsAnyOptionButtonActive();
        _tapHint.KillTweens();
        (_tapHint.IsActive, _tapHint.Alpha) = (true, isShown ? 0 : 1);
        _tapHint.Fade(isShown ? 1 : 0, _config.GetValue(CutsceneConfig.TapHintFadeDurationKey))
            .OnComplete(() => _tapHint.IsActive = isShown);
    }

    void MakeRoomForAnswers()
    {
        _blackout.IsActive = true;
        Bubbles.StayAbove(AnswersBottom + OptionButtons.Height + Look.Margin);
    }
}
