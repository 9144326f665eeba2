using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Records every real-money payment, and places the player in a cohort by them, once at each start.</summary>
public sealed class SolvencyCohortManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    const string LogChannel = nameof(SolvencyCohortManager);

    static readonly string?[] RateIdsIgnoreList = [null, SolvencyCohortConfig.NewPlayerSolvencyRateId, "Free"];

    readonly SolvencyCohortConfig _config = balance.SolvencyCohortConfig;
    readonly SolvencyCohortManagerData _data = storage.GetOrNew<SolvencyCohortManagerData>();

    /// <summary>Null while no cohort fits.</summary>
    public string? CurrentSolvencyRateId => _data.CurrentSolvencyRateId;

    public DateTime SolvencyRateChangedTimestamp => Stamps.Settle(_data.SolvencyRateChangedTimestamp, clock.Now);

    public void Init()
    {
        if (!_config.isEnabled)
            return;
        DefineCohort();
        Game.BankController.OnPurchaseSuccessReceived += AddPurchase;
    }

    /// <summary>Without a cohort, every event is open.</summary>
    public bool IsGameEventAvailable(string gameEventId) => _config.GetCohort(CurrentSolvencyRateId)?.Opens(gameEventId) ?? true;

    public bool IsGameEventAvailableBeforeCohortUpdate(string gameEventId) =>
        _config.GetCohort(_data.PreviousSolvencyRateId)?.Opens(gameEventId) ?? true;

    public bool TryGetCurrentCohort(string eventId, [NotNullWhen(true)] out SolvencyCohort? cohort) =>
        (cohort = IsGameEventAvailable(eventId) ? _config.GetCohort(CurrentSolvencyRateId) : null) != null;

    public bool TryGetProlongedOffers([NotNullWhen(true)] out string? offer) =>
        (offer = TryGetCurrentCohort(GameEventIds.ProlongedOffer, out var cohort) ? cohort.prolongedOfferItemSku : null) != null;

    public bool TryGetDoubleOffers(string? solvencyRateId, [NotNullWhen(true)] out List<string>? offers) =>
        (offers = _config.GetCohort(solvencyRateId)?.doubleOfferItemsSku) != null;

    public bool TryGetCashbackOffer(string? solvencyRateId, [NotNullWhen(true)] out List<SkuWithCashbackPeriod>? offers) =>
        (offers = _config.GetCohort(solvencyRateId)?.cashbackOfferItemsSku) != null;

    /// <summary>The cohort that a start right now would bring.</summary>
    public string? CalculateSolvencyRateId()
    {
        var spent = _data.payments.Where(Counts).Sum(payment => payment.spentMoney);
        return _config.GetCohort(Game.Player, spent)?.solvencyRateId;
    }

    public void AddTopUpPurchase(double priceUsd)
    {
        if (_config.isEnabled)
            Record(priceUsd);
    }

    void DefineCohort()
    {
        var id = CalculateSolvencyRateId();
        if (id == CurrentSolvencyRateId)
            return;

        // Only a clock that is behind makes anybody new again.
        if (id == SolvencyCohortConfig.NewPlayerSolvencyRateId && CurrentSolvencyRateId != null)
            return;

        _data.PreviousSolvencyRateId = CurrentSolvencyRateId;
        _data.CurrentSolvencyRateId = id;
        _data.SolvencyRateChangedTimestamp = clock.Now;
        if (!RateIdsIgnoreList.Contains(id))
            Game.AnalyticsController.SendEvent(EventNames.SolvencyRateReceived);
    }

    void AddPurchase(PurchaseData purchase)
    {
        if (balance.ProductsConfig.GetProduct(purchase.ProductID) is { } product)
        {
            Record(product.ActualPrice);
            return;
        }
        Tessel.LogError($"Can't get product from config by productID: {purchase.ProductID}! "
            + "It's impossible to take into account this purchase.", LogChannel);
    }

    void Record(double dollars) => _data.payments.Add(new(clock.UtcNow, dollars));

    /// <summary>Those that don't are kept all the same: the clock may only be ahead.</summary>
    bool Counts(PaymentEntry payment)
    {
        var age = Stamps.Since(payment.timeStamp, clock.UtcNow);
        return age <= _config.ScoringPeriodTimeSpan && age <= _config.PaymentHoldingPeriodTimeSpan;
    }
}

/// <summary>Recent payments and the cohort. Class and field names are keys in the save file.</summary>
public sealed class SolvencyCohortManagerData
{
    public List<PaymentEntry> payments = [];
    public string? CurrentSolvencyRateId;
    public string? PreviousSolvencyRateId;
    public DateTime SolvencyRateChangedTimestamp;
}

public sealed record PaymentEntry(DateTime timeStamp, double spentMoney);
