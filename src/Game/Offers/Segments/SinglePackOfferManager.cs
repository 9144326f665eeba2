namespace Velvetine;

/// <summary>A pack that is on offer for some hours, with a pause after them.</summary>
public class SegmentOfferPack
{
    public string sku = "";

    /// <summary>How many more gems it gives than the shelf would for its price.</summary>
    public int bonusPercent;

    public float activityTimeHours;
    public float cooldownAfterDeactivationHours;
    public List<Reward>? rewards;

    public static List<Reward> GemsAndBooster(int gems, int hours) =>
        [new(CurrencyType.Gems, gems), new(CurrencyType.Booster, hours)];
}

/// <summary>A segment offer that sells one pack at a time, and ends when that is bought.</summary>
public abstract class SinglePackOfferManager(
    string offerName, SegmentOfferManagerDataBase data, SegmentOfferManagerConfigBase config)
    : SegmentOfferManagerBase(offerName, data, config)
{
    public override string Sku => ActivePack?.sku ?? "";

    public override Payout Goods => new(ActivePack?.rewards, BoosterUnits.Hours);

    public string BonusText => (ActivePack?.bonusPercent ?? 0).AsPercent();

    protected abstract IEnumerable<SegmentOfferPack> Packs { get; }

    protected abstract SegmentOfferPack? LastActivatedPack { get; }

    protected override (float Activity, float Cooldown) Hours =>
        LastActivatedPack is { } pack ? (pack.activityTimeHours, pack.cooldownAfterDeactivationHours) : default;

    SegmentOfferPack? ActivePack => IsActive ? LastActivatedPack : null;

    public override IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        Packs.Select(pack => new BankController.StoreItem(pack.sku, Rewards: pack.rewards));

    public override SegmentOfferPopupBase? CreatePopup(SegmentOfferPopupBase.AnalyticsSource source) =>
        FindProduct() is { } product ? CreatePopup(product, source) : null;

    public override Func<Node>? FindPlate() =>
        FindProduct() is { } product ? () => new PurchasedOfferShowcasePlate(this, product) : null;

    protected abstract SinglePackOfferPopup CreatePopup(BankProduct product, SegmentOfferPopupBase.AnalyticsSource source);

    BankProduct? FindProduct() => IsActive ? Game.BankController.FindForSale(Sku) : null;
}
