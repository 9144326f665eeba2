namespace Velvetine;

/// <summary>A mini game's two daily ladders of levels: everybody's, and the longer one of a VIP.</summary>
public abstract class GameTypeConfig : ConfigBase, IValidation
{
    public bool isEnabled = true;

    protected string LogChannel => GetType().Name;

    public bool IsValid() =>
        Passes(IsValid(out var reason) ? null : $"Mini game config {GetType().Name} is invalid! Reason: {reason}", LogChannel);

    public bool IsValid(out string reason)
    {
        reason = FindFault() ?? "";
        return reason == "";
    }

    public abstract int GetCharactersCountToLoad(bool isForVip, int levelIndex);

    public abstract int GetLevelsCount(bool isForVip);

    public abstract List<Reward> GetStreakReward(bool isForVip);

    public abstract List<Reward> GetLevelReward(bool isForVip, int levelIndex);

    protected static CurrencyType? FindRepeatedCurrency(List<Reward> rewards) =>
        rewards.GroupBy(reward => reward.currency).FirstOrDefault(same => same.Count() > 1)?.Key;

    /// <summary>The first thing that is wrong with the section; null if nothing is.</summary>
    protected abstract string? FindFault();
}
