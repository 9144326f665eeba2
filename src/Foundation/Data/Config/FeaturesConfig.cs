namespace Velvetine;

/// <summary>The feature switches.</summary>
[BalanceConfig(FirebaseNames.Features)]
public sealed class FeaturesConfig : ConfigBase
{
    const string LogChannel = nameof(FeaturesConfig);

    public List<Feature> Features = [];

    public bool IsEnabled(string feature)
    {
        if (Features.Find(candidate => candidate.Name == feature) is { } found)
            return found.Enabled;

        Tessel.LogError($"Incorrect feature name: '{feature}', or it not presented in config", LogChannel);
        return false;
    }
}

/// <summary>One switch, and the names of those that the game knows.</summary>
public sealed record Feature(string Name, bool Enabled)
{
    public const string BlindDate = "blind_date";
    public const string VipDailies = "vip_dailies";
    public const string InterstitialInsteadOfVideoFeature = "interstitial_instead_video_ads";
    public const string CharacterSelectionAnimation = "character_selection_animation";
    public const string PurchaseAnalyticsForUA = "purchase_analytics_for_ua";
    public const string DidomiTCF = "didomi_tcf";
}
