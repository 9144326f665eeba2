using Newtonsoft.Json;

namespace Velvetine;

/// <summary>When each break in the game may be filled with an advert.</summary>
[BalanceConfig(FirebaseNames.InterstitialAdsConfig)]
public sealed class InterstitialAdsConfig : ConfigBase, IInitializable
{
    public InterstitialConfig[]? InterstitialConfigs;

    /// <summary>0 or less switches the idle player's advert off.</summary>
    public int SecondsToDetectUserAsAFK = 300;

    public void Initialize()
    {
        HashSet<string> ids = [];
        foreach (var repeated in (InterstitialConfigs ?? []).Where(config => !ids.Add(config.PlacementId)))
            Tessel.LogError($"Same placement config! The first for {repeated.PlacementId} holds.", nameof(InterstitialAdsConfig));
    }

    public InterstitialConfig? GetPlacementConfig(string id) =>
        InterstitialConfigs?.FirstOrDefault(config => config.PlacementId == id);
}

public sealed class InterstitialConfig
{
    [JsonProperty("placementId")]
    public string PlacementId = "";

    /// <summary>Every n-th request shows one. Negative: every request; 0: none.</summary>
    [JsonProperty("frequency")]
    public int Frequency;

    /// <summary>Negative: no limit.</summary>
    [JsonProperty("maxPerSession")]
    public int MaxPerSession;

    /// <summary>After the install.</summary>
    public float ActivationCooldownHours = 168;

    public float CooldownMinutes;

    public bool IsEnabled() => Frequency != 0 && MaxPerSession != 0;
}

/// <summary>How many rewarded videos bring on an interstitial; 0 or less: none does.</summary>
[BalanceConfig(FirebaseNames.AdsManagerConfig)]
public sealed class AdManagerConfig : ConfigBase
{
    public int forceInterstitialAfterRewardQuantity = 3;
}
