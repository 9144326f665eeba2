namespace Velvetine;

public sealed class TargetOfferPack : SegmentOfferPack
{
    public string id = "";
    public string? titleLocalizationKey;

    /// <summary>The player's largest payment from which on this pack is chosen.</summary>
    public float paymentToActivate;
}

[BalanceConfig(FirebaseNames.TargetOfferConfig)]
public sealed class TargetOfferConfig : SegmentOfferManagerConfigBase
{
    public TargetOfferPack[] packs = [
        Pack("professional", payment: 0, hours: 24, SegmentOfferPack.GemsAndBooster(800, 40)),
        Pack("advanced", payment: 4, hours: 72, SegmentOfferPack.GemsAndBooster(2000, 48)),
        Pack("superior", payment: 9, hours: 144, SegmentOfferPack.GemsAndBooster(4500, 60)),
        Pack("diamond", payment: 19, hours: 168, SegmentOfferPack.GemsAndBooster(7300, 72)),
        Pack("luxury", payment: 29, hours: 168, SegmentOfferPack.GemsAndBooster(10000, 72)),
    ];

    static TargetOfferPack Pack(string id, float payment, float hours, List<Reward> rewards) => new()
    {
        id = id,
        sku = $"com.orvelle.mirevale.{id}_pack",
        titleLocalizationKey = $"target_offer_popup_title_{id}",
        paymentToActivate = payment,
        bonusPercent = 100,
        activityTimeHours = hours,
        cooldownAfterDeactivationHours = 8,
        rewards = rewards,
    };
}
