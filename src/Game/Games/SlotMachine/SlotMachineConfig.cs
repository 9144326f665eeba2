namespace Velvetine;

[BalanceConfig(FirebaseNames.SlotMachineConfig)]
public sealed class SlotMachineConfig : ConfigBase, IValidation
{
    /// <summary>The results that aren't a prize. A prize's result is its place in <see cref="rewards"/>, from 1.</summary>
    public const int LossIndex = -1, FreeSpinIndex = 0;

    public const int JackpotIndex = 6;
    const float MaxReturnToPlayer = 0.98f;

    public bool isEnabled = true;
    public float delayAfterInstallHours;

    /// <summary>A free spin that was won doesn't count.</summary>
    public int spinsPerDay;

    /// <summary>The share of the player's gems that is proposed as the stake: 0.1 is a tenth.</summary>
    public float initialStakePercent;

    public int maxInitialStake;
    public List<Reward> rewards = [];
    public float freeSpinProbability;

    /// <summary>What comes back of a gem on average; a free spin returns the same again.</summary>
    public float ReturnToPlayer() => rewards.Sum(reward => reward.probability * reward.multiplier) / (1 - freeSpinProbability);

    public int MultiplierOf(int resultIndex) => resultIndex > FreeSpinIndex ? rewards[resultIndex - 1].multiplier : 0;

    /// <summary>The prizes' chances come first, then that of the free spin; the rest is a loss.</summary>
    public int GetRandomResult()
    {
        var draw = Rng.Value;
        foreach (var (index, reward) in rewards.Index())
        {
            if (draw < reward.probability)
                return index + 1;
            draw -= reward.probability;
        }
        return draw < freeSpinProbability ? FreeSpinIndex : LossIndex;
    }

    public bool IsValid()
    {
        var fault = this switch
        {
            { freeSpinProbability: < 0 or >= 1 } => "freeSpinProbability is invalid",
            _ when ReturnToPlayer() > MaxReturnToPlayer => $"Return to player value is too high: {ReturnToPlayer()}",
            { rewards.Count: not JackpotIndex } => "Design only allows for 6 reward types",
            { spinsPerDay: <= 0 } => "spinsPerDay can't be 0 or negative",
            { initialStakePercent: <= 0 } => "initialStakePercent can't be 0 or negative",
            { maxInitialStake: <= 0 } => "maxInitialStake can't be 0 or negative",
            _ when rewards.Exists(reward => reward.multiplier < 1) => "Multipliers need to be 1 or higher",
            _ when !rewards.SequenceEqual(rewards.OrderBy(reward => reward.multiplier)) =>
                "Multipliers need to go from low to high",
            _ => null,
        };
        return Passes(fault, nameof(SlotMachineConfig));
    }

    public sealed record Reward(int multiplier, float probability);
}
