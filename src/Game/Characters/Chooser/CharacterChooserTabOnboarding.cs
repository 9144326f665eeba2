namespace Velvetine;

/// <summary>Teaches the first swipe, reminds an idle player of it, and explains each kind of card once.</summary>
public sealed class CharacterChooserTabOnboarding(CharacterChooserTab tab) : Node
{
    const float HintDelaySeconds = 10, FadeSeconds = 0.33f;
    const int ShownLimit = 1;

    /// <summary>The preference of an older tutorial, and the step of it from which the player knew how to swipe.</summary>
    const string LegacyKey = "match_onboarding";
    const int LegacySwipedStep = 2;

    CardHintWithAnimation? _hint;
    CardSwiper? _hintedCard;
    double _lastInputTime;
    bool _isTeaching;
    bool _isBarBehind;

    /// <summary>Darkens all but the cards, so the tab places it behind them.</summary>
    public Node Fade { get; } = new Shape(Look.Scrim) { Alpha = 0 }.Fill(new Insets(Bottom: -Look.NavigationHeight)).Hidden();

    static Player Player => Game.Player;

    static BaseScreen? TopPage => Game.ScreenManager.Screens.LastOrDefault(screen => screen is not PopupScreen);

    protected override void OnCreate()
    {
        if (AppPlayerPrefs.GetInt(LegacyKey) < LegacySwipedStep)
            return;
        CompleteOnboarding();
        AppPlayerPrefs.SetInt(LegacyKey, 0);
    }

    protected override void OnEnable()
    {
        tab.OnCardSwiped += CompleteOnboarding;
        tab.OnNextCardShown += ExplainCurrentCard;
        Pointer.Pressed += NoteInput;
        _lastInputTime = Time.Now;
        ExplainCurrentCard();
    }

    protected override void OnDisable()
    {
        tab.OnCardSwiped -= CompleteOnboarding;
        tab.OnNextCardShown -= ExplainCurrentCard;
        Pointer.Pressed -= NoteInput;
        _hint?.Destroy();
        _hint = null;
        _isTeaching = false;
        Fade.KillTweens();
        Fade.Alpha = 0;
        SetDark(false);
    }

    protected override void OnUpdate()
    {
        PlaceNavigationBar();
        if (Pointer.IsDown)
            NoteInput(default);
        if (_hint is CardExplanation && tab.CurrentCard != _hintedCard)
            _hint.TryHiding();
        var isCovered = _hint != null || Game.ScreenManager.Screens.Count > 1;
        if (isCovered || tab.CurrentCard is not { IsDraggable: true, IsUnfolded: false })
            _lastInputTime = Time.Now;
        else if (!Player.CardSwipeOnboardingCompleted && Player.WelcomeBonusCollected && !_isTeaching)
            TeachFirstSwipe();
        else if (Player.IsCharacterSelectionCompleted && Time.Now - _lastInputTime > HintDelaySeconds)
            Show(new CardSwipeHint());
    }

    void NoteInput(PointerEvent _)
    {
        _lastInputTime = Time.Now;
        (_hint as CardSwipeHint)?.TryHiding();
    }

    void TeachFirstSwipe()
    {
        _isTeaching = true;
        Show(new CardSwipeHint());
    }

    void CompleteOnboarding()
    {
        if (Player.CardSwipeOnboardingCompleted)
            return;

        Player.CardSwipeOnboardingCompleted = true;
        Game.Storage.Save();
        _isTeaching = false;
        UpdateFade();
    }

    /// <summary>A card that comes up under another hint is explained when that has gone.</summary>
    void ExplainCurrentCard()
    {
        if (_hint is null && tab.CurrentCard is { State: LoadingState.Ready } card && TakeExplanation(card) is { } explanation)
            Show(explanation);
    }

    static CardExplanation? TakeExplanation(CardSwiper card)
    {
        switch (card.Info)
        {
            case CharacterInfo { IsEpic: true } when Player.ShownEpicCardOnboardingCount < ShownLimit:
                Player.ShownEpicCardOnboardingCount++;
                return new(card.Info.TypeIcon, "card_epic", "card_hint_epic");
            case CharacterInfo { IsPremium: true } when Player.ShownPremiumCardOnboardingCount < ShownLimit:
                Player.ShownPremiumCardOnboardingCount++;
                return new(card.Info.TypeIcon, "card_premium", "card_hint_premium");
            case CharacterInfo { IsUltimate: true } when Player.ShownUltimateCardOnboardingCount < ShownLimit:
                Player.ShownUltimateCardOnboardingCount++;
                return new(card.Info.TypeIcon, "card_ultimate", "card_hint_ultimate");
            case CharacterInfo when card.IsBlindDate && Player.ShownBlindDateOnboardingCount < ShownLimit:
                Player.ShownBlindDateOnboardingCount++;
                return new(Icons.EyeSlash, "blind_date_name", "card_hint_blind_date");
            case SwipeableMechanicObject mechanic when !Game.SwipeableMechanicsManager.HasSeenOnboarding(mechanic.Id):
                Game.SwipeableMechanicsManager.AddSeenOnboardingTimes(mechanic.Id);
                return new(icon: null, mechanic.Info.tutorialHeaderKey, mechanic.Info.tutorialDescriptionKey);
            default:
                return null;
        }
    }

    void Show(CardHintWithAnimation hint)
    {
        _hint = Add(hint);
        _hintedCard = tab.CurrentCard;
        UpdateFade();
        hint.OnHide += () =>
        {
            _hint = null;
            UpdateFade();
            ExplainCurrentCard();
        };
    }

    void UpdateFade()
    {
        var isDark = _isTeaching || _hint is CardExplanation;
        if (!isDark && !Fade.IsActive)
            return;

        SetDark(true);
        Fade.FadeAnew(isDark ? 1 : 0, FadeSeconds).OnComplete(() => SetDark(isDark));
    }

    void SetDark(bool isDark)
    {
        Fade.IsActive = isDark;
        PlaceNavigationBar();
    }

    /// <summary>Behind the screens only while the fade covers it: the store has no other way out.</summary>
    void PlaceNavigationBar()
    {
        var isBehind = Fade.IsActive && TopPage is MainScreenVN;
        if (isBehind == _isBarBehind)
            return;

        _isBarBehind = isBehind;
        if (Game.Find<MainNavigationBar>() is { IsDestroyed: false } bar)
            bar.SetLayer(isBehind ? MainNavigationBarLayer.Back : MainNavigationBarLayer.Front);
    }
}
