namespace Velvetine;

/// <summary>What the player gets, once for each character, at the end of a story.</summary>
[BalanceConfig(FirebaseNames.StoryCompletionRewardConfig)]
public sealed class StoryCompletionRewardConfig : ConfigBase
{
    public List<Reward> rewards = [];

    public Payout ToPayout() => new(rewards, BoosterUnits.Hours);
}
