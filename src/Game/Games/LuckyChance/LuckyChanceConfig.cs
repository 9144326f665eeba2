namespace Velvetine;

[BalanceConfig(FirebaseNames.LuckyChance)]
public sealed class LuckyChanceConfig : ConfigBase, IValidation
{
    const string LogChannel = "LuckyChanceConfig validation";

    public bool isEnabled = true;

    /// <summary>A ladder, which each day's purchases climb.</summary>
    public List<SpinGroup> spinGroups = [];

    /// <summary>Sessions in a row.</summary>
    public int showAfterSessionsWithOneCharacter = 2;

    public int showAfterSessionsWithAnyCharacters = 5;
    public float nextChanceDelayMinutes = 15;

    public bool IsValid()
    {
        var fault = this switch
        {
            { showAfterSessionsWithOneCharacter: <= 0 } => "showAfterSessionsWithOneCharacter is too small",
            { showAfterSessionsWithAnyCharacters: <= 0 } => "showAfterSessionsWithAnyCharacters is too small",
            { spinGroups: null or [] } => "spinGroups are empty",
            _ => spinGroups.Select(FaultOf).FirstOrDefault(fault => fault != null),
        };
        return Passes(fault, LogChannel);
    }

    string? FaultOf(SpinGroup group, int index) => group switch
    {
        { sku: null or "" } => "Group sku is null or empty",
        { spinsPerDay: <= 0 } when index < spinGroups.Count - 1 =>
            $"Group spins per day is too small. Group = {index}, spinsPerDay = {group.spinsPerDay}",
        { spinRewards: [] } => $"Group has no rewards. Group = {index}",
        _ => group.spinRewards.Select(FaultOf).FirstOrDefault(fault => fault != null),
    };

    static string? FaultOf(RewardWithProbability prize) => prize switch
    {
        { probability: < 0 } => "Reward probability can't be negative",
        { reward.amount: <= 0 } => "Reward amount is too small",
        { reward.currency: CurrencyType.Booster or CurrencyType.Swipes } => $"Unsupported currency type {prize.reward.currency}",
        _ => null,
    };

    public sealed class SpinGroup
    {
        /// <summary>Purchases before the next step is offered. The last step has no bound.</summary>
        public int spinsPerDay = 1;

        public string sku = "";
        public List<RewardWithProbability> spinRewards = [];
    }
}
