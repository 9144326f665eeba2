namespace Velvetine;

// How far the player has come through onboarding and the hints.
public sealed partial class Player
{
    public bool OnboardingCompleted { get => _data.OnboardingCompleted; set => _data.OnboardingCompleted = value; }
    public bool WelcomeBonusCollected { get => _data.WelcomeBonusCollected; set => _data.WelcomeBonusCollected = value; }
    public bool FirstChatStarted { get => _data.FirstChatStarted; set => _data.FirstChatStarted = value; }
    public bool FreeBlowAKissUsed { get => _data.FreeBlowAKissUsed; set => _data.FreeBlowAKissUsed = value; }
    public bool BlowAKissTutorCompleted { get => _data.BlowAKissTutorCompleted; set => _data.BlowAKissTutorCompleted = value; }

    public bool CardSwipeOnboardingCompleted
    {
        get => _data.CardSwipeOnboardingCompleted;
        set => _data.CardSwipeOnboardingCompleted = value;
    }

    public int ShownEpicCardOnboardingCount
    {
        get => _data.ShownEpicCardOnboardingCount;
        set => _data.ShownEpicCardOnboardingCount = value;
    }

    public int ShownPremiumCardOnboardingCount
    {
        get => _data.ShownPremiumCardOnboardingCount;
        set => _data.ShownPremiumCardOnboardingCount = value;
    }

    public int ShownBlindDateOnboardingCount
    {
        get => _data.ShownBlindDateOnboardingCount;
        set => _data.ShownBlindDateOnboardingCount = value;
    }

    public int ShownUltimateCardOnboardingCount
    {
        get => _data.ShownUltimateCardOnboardingCount;
        set => _data.ShownUltimateCardOnboardingCount = value;
    }

    public bool IsCharacterSelectionCompleted
    {
        get => _data.ShownCharacterSelectionCount > 0;
        set => Mark(ref _data.ShownCharacterSelectionCount, value);
    }

    public bool PinOnboardingCompleted
    {
        get => _data.PinOnboardingShowCount > 0;
        set => Mark(ref _data.PinOnboardingShowCount, value);
    }

    public bool UnmatchOnboardingCompleted
    {
        get => _data.UnmatchOnboardingShowCount > 0;
        set => Mark(ref _data.UnmatchOnboardingShowCount, value);
    }

    public bool SearchUnfoldingOnboardingCompleted
    {
        get => _data.SearchUnfoldOnboardingShowCount > 0;
        set => Mark(ref _data.SearchUnfoldOnboardingShowCount, value);
    }

    public void StartTutorial()
    {
        if (!OnboardingCompleted)
            Game.AnalyticsController.SendEvent(EventNames.RegistrationStart);
    }

    public void FinishTutorial()
    {
        OnboardingCompleted = true;
        Game.AnalyticsController.SendEvent(EventNames.RegistrationCompleted);
    }

    static void Mark(ref int timesShown, bool isCompleted) => timesShown = isCompleted ? timesShown + 1 : 0;
}
