namespace Velvetine;

/// <summary>The scene of a cutscene, from the background to the answers. Left alone, it shows a hint and the way out.</summary>
public sealed class CutsceneController : Button
{
    const float AppearSeconds = 0.3f, MinIdleSeconds = 1, AnswersBottom = 72, ShadeHeight = 1000;

    readonly CutsceneConfig _config = Game.GameBalance.CutsceneConfig;
    readonly Node _blackout;
    readonly CutsceneTapHint _tapHint;
    Routine? _idling, _asking;
    bool _isLeftAlone, _isStandingStill;

    public CutsceneController(CutsceneScreen screen, Action tapped) : base(tapped)
    {
        var clear = Look.Night.WithAlpha(0);
        CatchesTouches = true;
        ClipsChildren = true;
        Children = [
            Background,
            Npc,
            new Shade(clear, Look.Night.WithAlpha(0.86f)).DockBottom().Sized(height: ShadeHeight),
            _blackout = new Shade(clear, Look.Night).DockBottom().Sized(height: ShadeHeight).Named("blackout").Hidden(),
            _tapHint = new CutsceneTapHint().Pin(Align.Bottom, y: AnswersBottom),
            OptionButtons = new OptionButtonsController(screen).DockBottom(AnswersBottom, Look.Margin),
            Bubbles, // in front of the answers, which come up while it still gives way to them
            Navbar = new CutsceneNavbar(screen.ShowAbortCutsceneWarningPopup).Hidden(),
        ];
        OptionButtons.OnButtonsShown += MakeRoomForAnswers;
        OptionButtons.OnButtonsHidden += () => _blackout.IsActive = false;
    }

    public TextureBlender Background { get; } = new();

    public CutsceneNpcController Npc { get; } = new();

    public BubbleController Bubbles { get; } = new() { BlocksTouches = false };

    public OptionButtonsController OptionButtons { get; }

    public CutsceneNavbar Navbar { get; }

    public void ShowCutscene()
    {
        IsActive = true;
        Alpha = 0;
        this.Fade(1, AppearSeconds);
    }

    /// <summary>The wait for the hint begins anew.</summary>
    public void NoteInteraction()
    {
        if (_isLeftAlone)
        {
            SetLeftAlone(false);
            Navbar.Hide(isForce: false);
        }

        _idling?.Stop();
        _idling = StartRoutine(Idle());

        IEnumerator Idle()
        {
            yield return Seconds(Math.Max(MinIdleSeconds, _config.GetValue(CutsceneConfig.DelayToShowNavbarKey)));
            yield return Until(() => !Pointer.IsDown); // what is being pressed comes first
            SetLeftAlone(true);
            Navbar.Show(isForce: false);
            yield return Until(() => OptionButtons.Alpha == 0 && !Pointer.IsDown); // and so does a hand that was on its way
            OptionButtons.IsActive = false;
        }
    }

    /// <summary>No new words follow a new background, so the hint comes as soon as a tap would be heard.</summary>
    public void AskForTapAfterBackground()
    {
        _asking?.Stop();
        _asking = StartRoutine(Ask());

        IEnumerator Ask()
        {
            yield return Until(() => !Background.IsAnimating);
            _isStandingStill = true;
            RefreshTapHint();
        }
    }

    protected override void OnClick()
    {
        _asking?.Stop();
        _isStandingStill = false;
        NoteInteraction();
        RefreshTapHint();
        base.OnClick();
    }

    // The hint stands where the answers do.
    void SetLeftAlone(bool isLeftAlone)
    {
        _isLeftAlone = isLeftAlone;
        OptionButtons.IsActive = true;
        OptionButtons.FadeAnew(isLeftAlone ? 0 : 1, _config.GetValue(CutsceneConfig.TapHintFadeDurationKey));
        _blackout.IsActive = !isLeftAlone && OptionButtons.IsAnyOptionButtonActive();
        RefreshTapHint();
    }

    void RefreshTapHint()
    {
        if (_isLeftAlone || _isStandingStill)
            _tapHint.Show(OptionButtons.IsAnyOptionButtonActive() ? "cutscene_show_answers" : "cutscene_continue");
        else
            _tapHint.Hide();
    }

    void MakeRoomForAnswers()
    {
        _blackout.IsActive = true;
        Bubbles.StayAbove(AnswersBottom + OptionButtons.Height + Look.Margin);
    }
}
