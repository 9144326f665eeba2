namespace Velvetine;

/// <summary>The day's row of rewards, and the two prizes that can end it.</summary>
[BalanceConfig(FirebaseNames.AdCarouselConfig)]
public sealed class AdCarouselConfig : ConfigBase, IValidation
{
    public bool isEnabled = true;
    public bool isTitleDesignationEnabled = true;
    public int appInstallLaunchDelayHours = 24;
    public int delayBetweenAdViewsInSeconds = 60;
    public NonVipFinalAdsCarouselItemConfig nonVipFinalAdsCarouselItemConfig = new();
    public AdsCarouselLootBoxConfig adsCarouselLootBoxConfig = new();
    public List<AdsCarouselItemConfig> adsCarouselItemConfigs = [];

    public bool IsValid() => Passes(FindFault(), nameof(AdCarouselConfig));

    /// <summary>The rarest first.</summary>
    public IEnumerable<LootBoxItemConfig> GetLootBoxItems() =>
        adsCarouselLootBoxConfig.itemConfigs.OrderBy(item => item.dropChance);

    /// <param name="draw">From 0 to 1. Null when it lies above the sum of the chances.</param>
    public Reward? LootAt(float draw)
    {
        // In decimals, chances that add up to 1 leave no gap.
        var rest = (decimal)draw;
        foreach (var item in GetLootBoxItems().Where(item => item.dropChance > 0))
        {
            rest -= (decimal)item.dropChance;
            if (rest <= 0)
                return item.reward;
        }
        return null;
    }

    string? FindFault()
    {
        if (appInstallLaunchDelayHours < 0)
            return "Field appInstallLaunchDelayHours can't be less than zero!";
        if (nonVipFinalAdsCarouselItemConfig is not { durationInHours: > 0 })
            return "Field durationInHours can't be less than or equal to zero!";
        if (adsCarouselLootBoxConfig is not { itemConfigs: [_, ..] loot })
            return "List itemConfigs of adsCarouselLootBoxConfig can't be null or empty!";
        if (loot.FindIndex(item => item is not { reward.amount: > 0 }) is var empty and >= 0)
            return $"Field amount with index {empty} of list itemConfigs can't be less than or equal zero!";
        if (loot.FindIndex(item => item.dropChance is not (>= 0 and <= 1)) is var odd and >= 0)
            return $"Field dropChance with index {odd} of list itemConfigs can't be less than zero or greater than one!";
        if (loot.Sum(item => (decimal)item.dropChance) > 1)
            return "Sum of item drop chances can't be greater than one!";
        if (adsCarouselItemConfigs is not [_, ..])
            return "List adsCarouselItemConfigs can't be null or empty!";
        return adsCarouselItemConfigs.FindIndex(item => item is not { reward.amount: > 0 }) is var index and >= 0
            ? $"Field amount with index {index} of list adsCarouselItemConfigs can't be less than or equal zero!"
            : null;
    }

    public sealed class NonVipFinalAdsCarouselItemConfig
    {
        /// <summary>Of silver VIP.</summary>
        public float durationInHours = 6;
    }

    public sealed class AdsCarouselLootBoxConfig
    {
        public List<LootBoxItemConfig> itemConfigs = [];
    }

    public sealed class LootBoxItemConfig
    {
        public Reward reward;
        public float dropChance = 0.2f;
    }

    /// <param name="title">A key, or the words themselves.</param>
    /// <param name="reward">A booster counts in minutes.</param>
    public sealed record AdsCarouselItemConfig(string? title, Reward reward, bool isFree);
}
