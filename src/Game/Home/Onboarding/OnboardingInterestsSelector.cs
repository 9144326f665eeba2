namespace Velvetine;

/// <summary>Asks for the player's interests.</summary>
public sealed class OnboardingInterestsSelector : OnboardingSelector
{
    readonly InterestsSelector _interests = new(alreadyPicked: []);

    public OnboardingInterestsSelector() : base("startscreen_velvet_interests", "", "onboarding_done")
    {
        Prompt.Localize("onboarding_interests_prompt", "num", InterestsSelector.Required);
        SetAnswers([_interests], roomBelow: 70);
        Add(_interests.Counter.DockBottom(280).Hidden());
        _interests.OnChanged += () =>
        {
            Refresh();
            _interests.Counter.IsActive = _interests.Picked.Length > 0;
            Prompt.IsActive = !_interests.Counter.IsActive;
        };
    }

    public override bool IsReady => _interests.IsComplete;

    public override void ApplySkipParameters() => Game.Player.Interests =
        [.. Game.GameBalance.PlayerConfigReader.GetPlayerInterests().ToList().Shuffle().Take(InterestsSelector.Required)];

    protected override void Save() => _interests.Save();
}
