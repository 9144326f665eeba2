namespace Velvetine;

/// <summary>Sells a span of time in which videos pay more gems.</summary>
public sealed class AdBonusManager(Storage storage, GameBalance balance, ITimeManager clock)
    : IStoreItemsProvider, ILastingDeliverer, ITimerHandler
{
    public static readonly Casting Casting =
        new("ad_bonus_title", "ad_bonus_joke", Stock.Paper, "kwame", Pose.Portrait, Backdrop.Snapshot("moon_through_telescope"));

    readonly AdBonusConfig _config = balance.AdBonusConfig;
    readonly AdBonusData _data = storage.GetOrNew<AdBonusData>();

    public CatalogPlace CatalogPlace => CatalogPlace.AdBonus;

    public int AvailablePlacementsCount { get; private set; }

    public bool IsAvailableForePurchase => _config.isEnabled && AvailablePlacementsCount > 0
        && Game.BankController.FindForSale(OfferSku) != null
        && Game.SolvencyCohortManager.IsGameEventAvailable(GameEventIds.AdBonusOffer);

    public bool IsBonusActivatedNow => GetTimer().IsPositive();

    public string OfferSku => _config.sku ?? "";

    public TimeSpan Duration => TimeSpan.FromHours(_config.boosterDurationHours);

    // A decimal keeps 1.45 on its midpoint.
    public decimal AdMultiplier => Math.Round((decimal)_config.boosterMultiplier, 1, MidpointRounding.AwayFromZero);

    public string MultiplierText => AdMultiplier.Written("×0.#");

    public string DescriptionKey => AvailablePlacementsCount switch
    {
        1 => "ad_bonus_one_placement",
        2 => "ad_bonus_two_placements",
        _ => "ad_bonus_placements",
    };

    public void Init()
    {
        Stamps.CatchUp(ref _data.adBonusStartDateUtc, ref _data.adBonusFinishDateUtc);
        AvailablePlacementsCount = Game.AdManager.GetCurrentSegmentConfig()?.Placements
            .Count(placement => placement.MaxPerDay > 0 && _config.availablePlacements?.Contains(placement.Name) == true) ?? 0;
        Game.BankController.Register(this);
        Game.ShowcaseManager.Register(
            new(StoreAndShowcaseItemNames.AdBonusShowcasePlate,
                () => IsBonusActivatedNow || IsAvailableForePurchase ? CreatePlate : null)
            {
                Timer = this,
            });
    }

    /// <summary>Also while it is not on offer, because a payment may still be on its way.</summary>
    public IEnumerable<BankController.StoreItem> GetAllStoreItems() => OfferSku == "" ? [] : [new(OfferSku)];

    public bool IsResponsible(string sku) => sku == OfferSku;

    /// <summary>A second purchase adds its hours to the first.</summary>
    public void Deliver(PurchaseData purchase)
    {
        if (!IsBonusActivatedNow)
            _data.adBonusStartDateUtc = _data.adBonusFinishDateUtc = clock.UtcNow;
        _data.adBonusFinishDateUtc += Duration;
    }

    public TimeSpan GetTimer() => Stamps.Until(
        _data.adBonusFinishDateUtc, clock.UtcNow, length: _data.adBonusFinishDateUtc - _data.adBonusStartDateUtc);

    public int MultiplyRewardIfNeed(int reward) =>
        IsBonusActivatedNow ? (int)Math.Round(reward * AdMultiplier, MidpointRounding.AwayFromZero) : reward;

    public void ShowAdBoosterOfferPopupIfNeed()
    {
        if (IsOfferDue() && Game.BankController.GetProduct(OfferSku) is { } product)
            Game.ScreenManager.ShowUnasked(() => CreateAutomaticOffer(product), IsOfferDue);
    }

    public void ShowAdBoosterOfferPopup()
    {
        if (Game.BankController.GetProduct(OfferSku) is { } product)
            Game.ScreenManager.Show(new AdBonusOfferPopup(product));
    }

    public void ShowAdBoosterInfoPopup() => Game.ScreenManager.CreateScreen<AdBonusInfoPopup>();

    bool IsOfferDue() => !IsBonusActivatedNow && IsAvailableForePurchase && !Game.ScreenManager.HasScreen<AdBonusOfferPopup>()
        && Stamps.Since(_data.lastOfferShownDateUtc, clock.UtcNow).TotalHours > _config.offerIntervalHours;

    AdBonusOfferPopup CreateAutomaticOffer(BankProduct product)
    {
        _data.lastOfferShownDateUtc = clock.UtcNow;
        return new AdBonusOfferPopup(product);
    }

    PosterPlate CreatePlate() =>
        new PosterPlate(Casting, LearnMore, Ui.Amount(Art.Gem, Ui.Heading().Showing(MultiplierText)))
            .Saying(() => (IsBonusActivatedNow ? "ad_bonus_running" : Casting.Joke).Localize())
            .Counting(GetTimer);

    void LearnMore()
    {
        if (IsBonusActivatedNow)
            ShowAdBoosterInfoPopup();
        else
            ShowAdBoosterOfferPopup();
    }
}
