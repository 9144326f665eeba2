using Newtonsoft.Json;

namespace Velvetine;

/// <summary>One step of the ladder. Without a product it is given away.</summary>
public sealed record ReconversionOfferPack(List<Reward>? rewards, string? sku = "", int discountPercent = 0)
{
    [JsonIgnore] public bool IsFree => sku.IsNullOrEmpty();
    [JsonIgnore] public Payout Goods => new(rewards, BoosterUnits.Hours);
}

public sealed record ReconversionOfferSpecialGift(int gems, int boosterTimeHours);

/// <summary>A whole ladder, for players whose largest payment is at least <see cref="paymentToActivate"/>.</summary>
public sealed class ReconversionOfferContent
{
    public float paymentToActivate;
    public float activityTimeHours;
    public float cooldownAfterDeactivationHours;
    public ReconversionOfferPack[] packs = [];
    public ReconversionOfferSpecialGift? specialGift;
}

[BalanceConfig(FirebaseNames.ReconversionOfferConfig)]
public sealed class ReconversionOfferConfig : SegmentOfferManagerConfigBase
{
    public ReconversionOfferContent[] contents = [
        Ladder(payment: 0, gift: 720, [Free(5), Paid("1_1", 80, 350, 24), Paid("1_2", 80, 720, 720)]),
        Ladder(payment: 1, gift: 1000, [Free(5), Paid("2_1", 75, 700, 24), Paid("2_2", 75, 1000, 48)]),
        Ladder(payment: 2, gift: 1300, [Free(5), Paid("3_1", 85, 1000, 24), Paid("3_2", 85, 1300, 48)]),
        Ladder(payment: 3, gift: 2125, [Free(5), Paid("4_1", 65, 1625, 24), Paid("4_2", 65, 2125, 48)]),
        Ladder(payment: 6, gift: 3650, [Free(10), Paid("5_1", 80, 3000, 24), Paid("5_2", 80, 3650, 48)]),
        Ladder(payment: 12, gift: 4600, [Free(20), Paid("6_1", 50, 3600, 24), Paid("6_2", 50, 4600, 48)]),
        Ladder(payment: 19, gift: 7500, [Paid("7_0", 30, 3720, 12), Paid("7_1", 30, 5500, 24), Paid("7_2", 30, 7500, 48)]),
    ];

    static ReconversionOfferContent Ladder(float payment, int gift, ReconversionOfferPack[] packs) => new()
    {
        paymentToActivate = payment,
        activityTimeHours = 48,
        cooldownAfterDeactivationHours = 12,
        packs = packs,
        specialGift = new(gift, boosterTimeHours: 0),
    };

    static ReconversionOfferPack Free(int gems) => new([new(CurrencyType.Gems, gems)]);

    static ReconversionOfferPack Paid(string number, int discountPercent, int gems, int boosterHours) =>
        new(SegmentOfferPack.GemsAndBooster(gems, boosterHours), $"com.orvelle.mirevale.multioffer{number}", discountPercent);
}
