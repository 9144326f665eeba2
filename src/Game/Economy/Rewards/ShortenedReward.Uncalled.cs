namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public readonly partial record struct ShortenedReward
{
    public static implicit operator Reward(ShortenedReward reward) => new(reward.currency, reward.amount);

    public static implicit operator ShortenedReward(Reward reward) => new(reward.currency, reward.amount);
}
