namespace Velvetine;

[BalanceConfig(FirebaseNames.LiveOpsWheelOfFortunePhotoConfig, FirebaseNames.LiveOpsWheelOfFortuneVoiceConfig)]
public sealed class LiveOpsWheelOfFortuneConfig : ConfigBase, IValidation
{
    const string LogChannel = "LiveOpsWheelOfFortune.ConfigValidation";

    /// <summary>The spins of a batch; 1 or less switches batches off.</summary>
    public int multipleSpinsAmount = 3;

    /// <summary>One group for each cohort. Without any the wheel is switched off.</summary>
    public List<SpinsGroup> spinsForSolvency = [];

    public bool IsValid() => Passes(spinsForSolvency.Select(FaultOf).FirstOrDefault(fault => fault != null), LogChannel);

    string? FaultOf(SpinsGroup group, int index) => group switch
    {
        { paidSpinSinglePrice: <= 0 and var price } =>
            $"paidSpinSinglePrice can't be zero or negative. Group {index}, paidSpinSinglePrice = {price}",
        { paidSpinMultiplePrice: <= 0 and var price } when multipleSpinsAmount >= 2 =>
            "paidSpinMultiplePrice can't be zero or negative when multiple spins are enabled. "
            + $"Group {index}, paidSpinMultiplePrice = {price}",
        { freeSpins.spinsLimit: < 0 and var limit } =>
            $"Infinite free spins are not allowed. Group {index}, spinsLimit = {limit}",
        _ => FaultOf(group.freeSpins, "free", index) ?? FaultOf(group.adsSpins, "ads", index)
            ?? FaultOf(group.paidSpins, "paid", index),
    };

    static string? FaultOf(SpinInfo spins, string kind, int index) => spins.rewards.Count == Wheel.WheelRewardsAmount
        ? null
        : $"Reward amount must be {Wheel.WheelRewardsAmount}. Group {index}, {kind} spins amount = {spins.rewards.Count}";

    public sealed class SpinsGroup
    {
        public string solvencyCohortId = "";
        public SpinInfo freeSpins = new(), adsSpins = new(), paidSpins = new();
        public int paidSpinSinglePrice;
        public int paidSpinMultiplePrice;

        public SpinInfo GetSpinInfo(SpinType type) => type switch
        {
            SpinType.Free => freeSpins,
            SpinType.Ads => adsSpins,
            SpinType.Gems => paidSpins,
            _ => throw new ArgumentOutOfRangeException(nameof(type), $"Unknown spin type {type}"),
        };
    }

    public sealed class SpinInfo
    {
        /// <summary>For one run of the event; negative for no limit.</summary>
        public int spinsLimit;

        /// <summary>The eight fields, in their order round the wheel. A booster's amount is in minutes.</summary>
        public List<RewardWithProbability> rewards = [];
    }
}
