namespace Velvetine;

[BalanceConfig(FirebaseNames.CharactersPacksConfig)]
public sealed class CharactersPacksConfig : ConfigBase
{
    public bool isEnabled = true;
    public float appInstallLaunchDelayHours;
    public List<CharacterPackConfig> characterPackConfigs = [];
}

public sealed class CharacterPackConfig
{
    /// <summary>It must be among the store's items too, without rewards.</summary>
    public string sku = "";

    public string ultimateTitleLocalizationKey = "";
    public string epicTitleLocalizationKey = "";

    /// <summary>There are more only when the epic characters run out.</summary>
    public int maxUltimateCharactersAmount;

    public int charactersAmount;

    /// <summary>What the cheapest possible contents cost one by one, in percent of the pack's price.</summary>
    public float discountSize;

    public Reward additionalReward;
}

/// <summary>Class and field names are keys in the save file. Each maps a pack's product to ids of characters.</summary>
public sealed class CharactersCardsPackManagerData
{
    /// <summary>Whom an unbought pack showed last.</summary>
    public Dictionary<string, List<string>> charactersInPacksBySku = [];

    public Dictionary<string, List<string>> purchasedCharactersBySku = [];

    /// <summary>Purchases that have begun and have not been delivered.</summary>
    public Dictionary<string, List<string>> lastPurchasedPacks = [];
}
