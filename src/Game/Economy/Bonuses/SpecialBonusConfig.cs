namespace Velvetine;

/// <summary>The special gem pack, which the store and the daily bonus popup offer.</summary>
[BalanceConfig(FirebaseNames.SpecialBonusConfig)]
public sealed class SpecialBonusConfig : ConfigBase
{
    public string Name = "Huge";
    public string Sku = "com.orvelle.mirevale.huge_diamond_pack";
    public int Gems = 6250;
    public float Discount = 37.5f;
    public StoreItemBackroundSize BackgroundSize = StoreItemBackroundSize.Big;
    public string TagId = "sale";
    public string SpecialText = "store_best_offer";
    public string? DescriptionKey;

    /// <summary>Hours.</summary>
    public int Booster = 48;

    public string GradientColor = "#007B56";
    public bool IsDisabledInStore;
}
