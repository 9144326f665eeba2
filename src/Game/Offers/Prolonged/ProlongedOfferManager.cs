namespace Velvetine;

/// <summary>A pack that is paid once and collected over some days: a part at once, and one after each local midnight.</summary>
public sealed class ProlongedOfferManager(Storage storage, GameBalance balance, ITimeManager clock)
    : ITimerHandler, IGetUpdaterForShowcase, IProductAvailabilityProvider, IPurchaseDeliverer, IOneTimeGoodsSeller
{
    public const string PurchaseSource = "store_prolonged_offer";

    public static readonly Casting Casting = new("prolonged_offer_title", "prolonged_offer_joke", Stock.Blush,
        "mei", Pose.Smile, Backdrop.Snapshot("bouquet", 0.3f));

    readonly ProlongedOfferConfig _config = balance.ProlongedOfferConfig;
    readonly ProlongedOfferManagerData _data = storage.GetOrNew<ProlongedOfferManagerData>();

    /// <summary>Days that were paid for can be collected even when the offer has been withdrawn.</summary>
    public bool IsActive => IsOfferBought || (_config.isEnabled && GetActualOfferRewards() is not [] && Price != null);

    public bool IsOfferBought => Schedule.Count > 0;

    /// <summary>The days of what was bought.</summary>
    public IReadOnlyList<ProlongedRewardData> Schedule => _data.prolongedRewards ?? [];

    /// <summary>The product that was bought, or else the cohort's.</summary>
    public string? ActualOfferSku => IsOfferBought ? _data.boughtSku
        : Game.SolvencyCohortManager.TryGetProlongedOffers(out var sku) ? sku : null;

    /// <summary>Null while the store doesn't sell it.</summary>
    public string? Price => Game.BankController.FindForSale(ActualOfferSku)?.Price;

    public Payout Claimable => new(Schedule.Where(IsClaimable).Select(day => day.reward).Sum(), BoosterUnits.Minutes);

    IEnumerable<TimeSpan> Waits => Schedule.Select(day => DateOf(day) - clock.Now).Where(wait => wait.IsPositive());

    public void Init()
    {
        const string Name = StoreAndShowcaseItemNames.ProlongedOffer;
        Game.BankController.Register(this);
        Game.ItemFactory.Register(Name, _ => FindTile()?.Invoke(), isWaiting: IsAnyRewardAvailableToClaim);
        Game.ShowcaseManager.Register(new(Name, FindTile) { Timer = this, Updater = this });
    }

    public List<Reward> GetActualOfferRewards() => _config.GetRewardsBySku(ActualOfferSku);

    public bool IsClaimable(ProlongedRewardData day) => !day.isClaimed && DateOf(day) <= clock.Now;

    public bool IsAnyRewardAvailableToClaim() => Schedule.Any(IsClaimable);

    public int GetUpdater() => IsAnyRewardAvailableToClaim() ? 1 : 0;

    /// <summary>Until the next part, or until the last one while a part waits to be claimed.</summary>
    public TimeSpan GetTimer() => IsAnyRewardAvailableToClaim() ? Waits.DefaultIfEmpty().Max() : Waits.DefaultIfEmpty().Min();

    /// <summary>Pays all days that are due. After the last one the cohort's product is on offer again.</summary>
    public Payout ClaimReward()
    {
        using var hold = storage.HoldSaves();
        var paid = Claimable.Grant(PurchaseSource, mark: MarkAsClaimed);
        Game.LoyaltySystemManager.SaveLoyaltyBonusIfNeed(paid.Rewards);
        return paid;
    }

    /// <summary>Without its days nothing could be delivered, and the payment has to stay with the store.</summary>
    public bool IsResponsible(string sku) => _config.GetRewardsBySku(sku) is not [];

    public bool IsProductAvailableForPurchase(string sku) =>
        IsActive && sku.Equals(ActualOfferSku, StringComparison.OrdinalIgnoreCase);

    public object? GoodsOf(string sku, string? payload) => IsResponsible(sku) ? PurchaseSource : null;

    // A schedule that is still running stays: it has been paid for too.
    public void Deliver(PurchaseData purchase)
    {
        _data.boughtSku = purchase.ProductID;
        _data.prolongedRewards = [.. Schedule, .. _config.GetRewardsBySku(purchase.ProductID).Select(DayOf)];
    }

    Func<Node>? FindTile() => IsActive ? () => new StorePurchaseItemProlongedOffer() : null;

    ProlongedRewardData DayOf(Reward reward, int day) =>
        new() { reward = reward, availableToClaimDate = clock.Now.Date.AddDays(day) };

    void MarkAsClaimed()
    {
        foreach (var day in Schedule.Where(IsClaimable))
            day.isClaimed = true;
        if (Schedule.Any(day => !day.isClaimed))
            return;
        _data.boughtSku = null;
        _data.prolongedRewards = null;
    }

    DateTime DateOf(ProlongedRewardData day) =>
        Stamps.Planned(day.availableToClaimDate, Schedule[0].availableToClaimDate, clock.Now);
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class ProlongedOfferManagerData
{
    public string? boughtSku;
    public List<ProlongedRewardData>? prolongedRewards;
}

public sealed class ProlongedRewardData
{
    public bool isClaimed;

    /// <summary>A local midnight.</summary>
    public DateTime availableToClaimDate;

    public Reward reward;
}
