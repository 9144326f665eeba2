namespace Velvetine;

/// <summary>The curtain call after a whole story, with its rewards.</summary>
public sealed class ChatStoryCompletedScreen : BaseScreen
{
    const float FadeSeconds = 0.6f;

    readonly CharacterInfo _character;
    readonly Action _onRewardCollected;
    readonly Node _collect;

    public ChatStoryCompletedScreen(CharacterInfo character, Action onRewardCollected)
    {
        _character = character;
        _onRewardCollected = onRewardCollected;
        var goods = Game.GameBalance.StoryCompletionRewardConfig.ToPayout();
        Children = [
            new Curtain(),
            new Shape(Color.Clear),
            Ui.Confetti(),
            Ui.CenteredColumn(28, [
                new CeremonyPortrait(character, Icons.Trophy, Tone.Butter),
                Ui.Display("story_end_title").Centered(),
                Ui.Body("story_end_reward").Naming(character).Soft().Centered(),
                Ui.Card(Ui.Grid(3, [.. goods.Rewards.Select(RewardView)])).Sized(width: Ui.PopupWidth),
            ]).Fill((80, 120, 80, 280)),
            _collect = Ui.RewardButton("reward_collect", Collect).AsWayOut().AsMainAction(),
        ];
    }

    public override Moment Moment => Moment.Bound;

    protected override bool IsFullscreenOpaqueInitialValue => false;

    protected override void OnStart()
    {
        Alpha = 0;
        this.Fade(1, FadeSeconds).OnComplete(() => IsFullscreenOpaque = true);

        // Whoever was about to leave the chat by Escape has yet to see what this is.
        _collect.Alpha = 0;
        _collect.Fade(1, FadeSeconds).Delay(Pointer.ReadingSeconds - FadeSeconds);
        _collect.SettleIn(Pointer.ReadingSeconds);
    }

    static Node RewardView(Reward reward) =>
        Ui.Amount(Art.Of(reward.currency), Ui.Heading().Showing(reward.GetFormattedReward())).Sized(height: 112);

    void Collect()
    {
        if (IsDestroyed)
            return;

        var goods = Game.ChatsManager.ClaimStoryCompletedReward(_character);
        _onRewardCollected();
        CloseScreen();
        goods.Fly();
    }
}
