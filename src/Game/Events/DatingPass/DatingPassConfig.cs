namespace Velvetine;

public enum DatingPassRewardType { Currency, EpicCharacter, UltimateCharacter }

/// <param name="qualityLevel">Above 0 it is featured, and keeps its level when the others are shuffled.</param>
public sealed record DatingPassReward(int qualityLevel, DatingPassRewardType type, Reward currencyReward);

[BalanceConfig(FirebaseNames.DatingPassConfig)]
public sealed class DatingPassConfig : ConfigBase, IValidation
{
    public bool isEnabled = true;

    /// <summary>Paid in the place of a character when nobody suitable is left.</summary>
    public int epicCharacterReplacementGems, ultimateCharacterReplacementGems;

    public Pass? crushPass, lovePass;

    public bool IsValid()
    {
        var fault = this switch
        {
            { epicCharacterReplacementGems: <= 0 } => "epicCharacterReplacementGems must be positive",
            { ultimateCharacterReplacementGems: <= 0 } => "ultimateCharacterReplacementGems must be positive",
            _ when !IsPassConfigValid(crushPass, "DatingPassConfig.CrushPass") => "Crush pass config is invalid",
            _ when !IsPassConfigValid(lovePass, "DatingPassConfig.LovePass") => "Love pass config is invalid",
            _ => null,
        };
        return Passes(fault, nameof(DatingPassConfig));
    }

    static bool IsPassConfigValid(Pass? pass, string logChannel)
    {
        var fault = pass switch
        {
            null => "The pass is missing",
            { sku: null or "" } => "sku can't be empty",
            { durationDays: <= 0 } => "durationDays must be positive",
            { pointsRequirements: null or [] } => "pointsRequirements can't be null or empty",
            _ when pass.pointsRequirements.Count != pass.rewards?.Count =>
                "pointsRequirements and rewards must have an equal amount of elements",
            { pointsRequirements: [not 0, ..] } => "First pointsRequirements element must be 0",
            _ when pass.pointsRequirements.FindIndex(1, points => points < 1) is > 0 and var index =>
                $"pointsRequirements element [{index}] must be positive",
            _ => pass.rewards.Select(FaultOf).FirstOrDefault(found => found != null),
        };
        return Passes(fault, logChannel);
    }

    static string? FaultOf(DatingPassReward reward, int index) => reward switch
    {
        null or { qualityLevel: < 0 } => $"reward [{index}] quality must be 0 or positive",
        { type: DatingPassRewardType.EpicCharacter or DatingPassRewardType.UltimateCharacter } => null,
        { type: not DatingPassRewardType.Currency } => $"Unknown reward type in reward [{index}]",
        { qualityLevel: > 0, currencyReward.currency: not CurrencyType.Gems } =>
            $"Currency reward with high quality [{index}] must have gems as a currency",
        { currencyReward.currency: CurrencyType.Booster or CurrencyType.LuckyToken or CurrencyType.RiskFreeLuckyToken } =>
            $"Unsupported currency in reward [{index}]: {reward.currencyReward.currency}",
        { currencyReward.amount: <= 0 } => $"Currency reward amount must be positive in reward [{index}]",
        _ => null,
    };

    public sealed class Pass
    {
        public string sku = "";
        public float durationDays;

        /// <summary>What each level takes on top of the one before it; the first takes 0.</summary>
        public List<int> pointsRequirements = [];

        /// <summary>One for each level.</summary>
        public List<DatingPassReward> rewards = [];
    }
}
