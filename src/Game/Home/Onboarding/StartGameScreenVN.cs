namespace Velvetine;

/// <summary>Onboarding: four questions, one at a time. All but the first can be skipped.</summary>
public sealed class StartGameScreenVN : BaseScreen
{
    const string DefaultName = "Alex";

    readonly OnboardingSelector[] _stages = [
        new OnboardingNameAndAvatarSelectorVN(),
        new OnboardingGenderSelector(),
        new OnboardingZodiacSelectorVN(),
        new OnboardingInterestsSelector(),
    ];

    readonly Shape[] _segments;
    readonly TextLocalizer _step;
    readonly Node _back;
    readonly Node _skip;
    int _stageIndex;

    public StartGameScreenVN()
    {
        _segments = [.. _stages.Select(_ => new Shape(Look.Seat2, Corners.Full).Sized(height: 16).Grow())];
        Children = [
            .. _stages.Select(stage => stage.Hidden().With(self => self.OnDone += NextStage)),
            Ui.Row(12, _segments).DockTop(72, Look.Margin),
            _step = Ui.Label().Soft().Centered().DockTop(108).Sized(height: 104),
            _back = Ui.Back(() => ShowStage(_stageIndex - 1)).Toned(under => under.Ghost).Pin(Align.TopLeft, 24, 108),
            _skip = Ui.GhostButton("onboarding_skip", AskToSkip).Pin(Align.TopRight, 12, 112),
        ];
        _stages[^1].OnReadyChanged += RefreshProgressBar;
        ShowStage(0);
    }

    public override Moment Moment => Moment.Bound;

    static void GoHome() => Game.ScreenManager.CreateScreenAndDestroyOthers<MainScreenVN>();

    void NextStage()
    {
        if (_stageIndex + 1 < _stages.Length)
            ShowStage(_stageIndex + 1);
        else
            GoHome();
    }

    void ShowStage(int index)
    {
        _stages[_stageIndex].IsActive = false;
        _stageIndex = index;
        _stages[index].IsActive = true;
        if (IsEnabled)
            _stages[index].SlideIn();
        _back.IsActive = _skip.IsActive = index > 0;
        _step.Localize("startscreen_velvet_step", "num", index + 1);
        RefreshProgressBar();
    }

    void RefreshProgressBar()
    {
        var completed = _stages[^1].IsReady ? _stages.Length : _stageIndex;
        foreach (var (index, segment) in _segments.Index())
            segment.Color = index < completed ? Look.Cherry : index == _stageIndex ? Look.Paper : Look.Seat2;
    }

    void AskToSkip() => UniversalPopUpView.Create(UniversalPopUpView.SkipOnboardingConfirmPopup).ShowImageMessageWithTwoButtons(
        Icons.Hourglass, null, "skip_onboarding_desc".Localize(),
        "skip_onboarding_stay".Localize(), null, "skip_onboarding_skip".Localize(), SkipOnboarding,
        "skip_onboarding_title".Localize(), enableCloseButton: true);

    void SkipOnboarding()
    {
        foreach (var stage in _stages[_stageIndex..])
            stage.ApplySkipParameters();
        if (Game.Player.Name.IsNullOrEmpty())
            Game.Player.Name = DefaultName;
        Game.Player.CardSwipeOnboardingCompleted = true;
        Game.AnalyticsController.SendEvent(EventNames.OnboardingSkip);
        GoHome();
    }
}
