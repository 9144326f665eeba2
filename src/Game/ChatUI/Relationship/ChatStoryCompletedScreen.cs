namespace Velvetine;

/// <summary>The curtain call after a whole story, with its rewards.</summary>
public sealed class ChatStoryCompletedScreen : BaseScreen
{
    const float FadeSeconds = 0.6f;

    readonly Payout _rewards = new(Game.GameBalance.StoryCompletionRewardConfig.rewards, BoosterUnits.Hours);
    readonly Action _onRewardCollected;

    public ChatStoryCompletedScreen(CharacterInfo character, Action onRewardCollected)
    {
        _onRewardCollected = onRewardCollected;
        Children = [
            new Curtain(),
            new Shape(Color.Clear),
            Ui.Confetti(),
            Ui.CenteredColumn(28, [
                new CeremonyPortrait(character, Icons.Trophy, Tone.Butter),
                Ui.Display("story_end_title").Centered(),
                Ui.Body("story_end_reward").Naming(character).Soft().Centered(),
                Ui.Card(Ui.Grid(3, [.. _rewards.Rewards.Select(RewardView)])).Sized(width: Ui.PopupWidth),
            ]).Fill((80, 120, 80, 280)),
            Ui.RewardButton("reward_collect", Collect).AsMainAction(),
        ];
    }

    protected override bool IsFullscreenOpaqueInitialValue => false;

    protected override void OnStart()
    {
        Alpha = 0;
        this.Fade(1, FadeSeconds).OnComplete(() => IsFullscreenOpaque = true);
    }

    static Node RewardView(Reward reward) =>
        Ui.Amount(Art.Of(reward.currency), Ui.Heading().Showing(reward.GetFormattedReward())).Sized(height: 112);

    void Collect()
    {
        if (IsDestroyed)
            return;

        _rewards.Grant("character_ending", mark: _onRewardCollected);
        CloseScreen();
        _rewards.Fly();
    }
}
