namespace Velvetine;

/// <summary>The product that makes videos pay more.</summary>
[BalanceConfig(FirebaseNames.AdBonusConfig)]
public sealed class AdBonusConfig : ConfigBase
{
    public bool isEnabled;

    /// <summary>Between two offers that open by themselves.</summary>
    public float offerIntervalHours;

    public string? sku;
    public float boosterDurationHours;
    public float boosterMultiplier;

    /// <summary>The videos that its texts speak of.</summary>
    public List<string>? availablePlacements;
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class AdBonusData
{
    public DateTime lastOfferShownDateUtc;
    public DateTime adBonusFinishDateUtc;

    /// <summary>Empty for a bonus that was bought in an older version.</summary>
    public DateTime adBonusStartDateUtc;
}
