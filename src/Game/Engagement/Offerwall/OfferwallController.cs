namespace Velvetine;

/// <summary>A spend that the service has been asked for. Class and field names are keys in the save file.</summary>
public sealed class OfferwallData
{
    public string? pendingSpendId;
    public int pendingSpendAmount;
}

/// <summary>Turns every unit of currency that the player earns on the offerwall into a gem.</summary>
public sealed class OfferwallController(Storage storage, GameBalance balance, ITimeManager clock, IOfferwallService service)
    : IDisposable
{
    const string Source = "offerwall";

    readonly OfferwallConfig _config = balance.OfferwallConfig;
    readonly OfferwallData _data = storage.GetOrNew<OfferwallData>();
    readonly CancellationToken _life = Game.Instance.GetCancellationToken();
    readonly DidomiController _consent = Game.DidomiController;
    bool _isCollecting, _isCollectionDue;

    public bool IsEnabled => _config.IsEnabled;

    public bool HasOffers => service.HasOffers;

    public OfferwallProvider Provider => field ??= new(service, Game.Connection, _life);

    /// <summary>Null outside a promotion.</summary>
    public float? PromoMultiplier => Provider.IsAvailable ? _config.MultiplierAt(clock.Now) : null;

    public void Init()
    {
        if (!IsEnabled)
            return;

        service.SetConsent(_consent.HasAcceptedPersonalizedAds);
        _consent.OnConsentPersonalizedAdsChanged += service.SetConsent;
        service.CurrencyEarned += ReportEarning;
        Game.Instance.OnApplicationFocusChanged += _ => GetCurrency();
        Game.ItemFactory.Register(StoreAndShowcaseItemNames.Offerwall, _ => HasOffers ? new StoreOfferwallItem() : null);
        Provider.OnConnected += GetCurrency;
        Provider.OnDismissed += GetCurrency;
        Provider.Init();
    }

    public void Dispose()
    {
        _consent.OnConsentPersonalizedAdsChanged -= service.SetConsent;
        service.CurrencyEarned -= ReportEarning;
    }

    /// <summary>Collects whatever the service holds for the player.</summary>
    public void GetCurrency()
    {
        _isCollectionDue = Provider.IsAvailable;
        if (_isCollectionDue && !_isCollecting)
            CollectWhileDue().Forget();
    }

    static void ReportEarning(int amount) => Game.AnalyticsController.SendEvent(EventNames.OfferwallCurrencyEarned,
        (ParameterNames.Source, Source), (ParameterNames.Amount, amount));

    async Task CollectWhileDue()
    {
        _isCollecting = true;
        try
        {
            while (_isCollectionDue)
            {
                _isCollectionDue = false;
                await SettlePendingSpend();
                await SpendBalance();
            }
        }
        finally
        {
            _isCollecting = false;
        }
    }

    /// <summary>The spend is on the disk before the service hears of it: after a kill it is simply asked for again.</summary>
    async Task SpendBalance()
    {
        var amount = await service.GetCurrencyBalance(_life);
        if (amount <= 0)
            return;

        _data.pendingSpendId = Guid.NewGuid().ToString();
        _data.pendingSpendAmount = amount;
        if (storage.Save())
            await SettlePendingSpend();
        else
            ForgetSpend();
    }

    async Task SettlePendingSpend()
    {
        if (_data.pendingSpendId is not { } spendId)
            return;
        if (!await service.SpendCurrency(spendId, _data.pendingSpendAmount, _life))
        {
            Tessel.LogError("Failed to spend currency! The offerwall keeps it until next time.", nameof(OfferwallController));
            ForgetSpend();
            return;
        }

        var gems = Payout.Gems(_data.pendingSpendAmount).Grant(Source, mark: ForgetSpend);
        if (Game.ScreenManager.HasScreen<InitialScreen>())
            gems.Reveal();
        else
            gems.Fly();
    }

    void ForgetSpend() => _data.pendingSpendId = null;
}
