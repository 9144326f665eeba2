namespace Velvetine;

/// <summary>Offers an epic character with gems to a player who has not paid for a while. Once bought, it never returns.</summary>
public sealed class LegendaryCharacterConversionOfferManager(Storage storage, GameBalance balance, ITimeManager clock)
    : ITimerHandler, IDisposable, IStoreItemsProvider, IGemSource, IPurchaseDeliverer, IOneTimeGoodsSeller, ICharacterSeller
{
    const string LogChannel = "LegendaryCharacterConversionOffer", Source = "legendary_conversion_offer";
    const string CharacterUsageReference = "LegendaryCharacterConversionOfferManager.CharacterUsageRef";
    const string PlateName = StoreAndShowcaseItemNames.LegendaryCharacterConversionOfferShowcasePlate;

    readonly LegendaryCharacterConversionOfferConfig _config = balance.LegendaryCharacterConversionOfferConfig;
    readonly LegendaryCharacterConversionOfferData _data = storage.GetOrNew<LegendaryCharacterConversionOfferData>();
    PreferenceChangeTracker? _preferences;

    public enum State { Initial, WaitingForNoPaymentsPeriod, Active, Purchased }

    public event Action? OnOfferEnded, OnCharacterChanged;

    public bool IsEnabled => _config.isEnabled;

    /// <summary>By itself, at a start of the game.</summary>
    public bool MayGreet =>
        IsOfferActive() && !balance.GeneralSettings.IsTooSoonToRemind(_data.popupLastViewedDate, UtcNow);

    /// <summary>Who is on offer, while somebody is.</summary>
    public CharacterInfo? Character { get; private set; }

    public Payout Gems => Payout.Gems(_config.gems);

    /// <summary>Null while the store doesn't know the product.</summary>
    public string? Price => Game.BankController.FindForSale(_config.sku)?.Price;

    public CatalogPlace CatalogPlace => CatalogPlace.LegendaryConversionOffer;

    string IGemSource.Name => Source;

    DateTime UtcNow => clock.UtcNow;

    static EpicCharactersManager Epic => Game.EpicCharactersManager;

    TimeSpan TimeLeft => (_config.GetDuration() - Stamps.Since(_data.activePeriodStart, UtcNow)).GetPositiveOrZero();

    public void Init()
    {
        Game.BankController.Register(this);
        if (!IsEnabled)
            return;

        Game.BankController.OnPurchaseSuccessReceived += RestartWait;
        Game.Instance.OnSlowUpdate += EndActiveOfferIfNeeded;
        Game.EpicRetentionEventManager.OnStateChanged += FollowStreak;
        _preferences = new(CheckCharacterUpdate);
        Game.ShowcaseManager.Register(new(PlateName, () => IsOfferActive() ? CreatePlate : null) { Timer = this });
    }

    /// <summary>Once for each start of the game, so that the offer begins with its popup.</summary>
    public void BeginIfDue()
    {
        if (!IsEnabled)
            return;

        SelectInitialState();
        CheckCharacterUpdate();
    }

    public void Dispose()
    {
        if (_preferences is null)
            return;

        Game.BankController.OnPurchaseSuccessReceived -= RestartWait;
        Game.Instance.OnSlowUpdate -= EndActiveOfferIfNeeded;
        Game.EpicRetentionEventManager.OnStateChanged -= FollowStreak;
        _preferences.Dispose();
    }

    public bool IsOfferActive() => _data.state == State.Active && Character != null && Price != null;

    public TimeSpan GetTimer() => IsOfferActive() ? TimeLeft : TimeSpan.Zero;

    public BaseScreen? ShowOfferPopupOnStartIfNeeded() =>
        MayGreet ? Game.ScreenManager.ShowUnasked(Greet, IsOfferActive) : null;

    public void PurchaseOffer()
    {
        if (IsOfferActive() && Character is { } character)
            Game.BankController.PurchaseProduct(
                _config.sku, new PurchaseSourceInfo(Source), Json.Write(new PurchasePayload(character.Id)));
    }

    public IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        [new(_config.sku, ProductType.Consumable, [.. Gems.Rewards])];

    public bool IsSourceForItem(string sku) => IsResponsible(sku);

    public bool IsResponsible(string sku) => sku == _config.sku;

    public object? GoodsOf(string sku, string? payload) => IsResponsible(sku) ? sku : null;

    public IEnumerable<string> CharactersOf(string sku, string? payload) => CharacterIdOf(sku, payload) is { } id ? [id] : [];

    public void Deliver(PurchaseData purchase)
    {
        if (CharacterIdOf(purchase.ProductID, purchase.Purchase.DeveloperPayload) is not { } id)
            return;

        _data.state = State.Purchased;
        OnOfferEnded.RaiseGuarded();
        if ((Epic.FindUnowned(id) ?? SelectCandidate()) is not { } character)
            return;

        Epic.SetCharacterPurchased(character.Id, isSkuWithDiamonds: true);
        Game.SwipesManager.SendMatchCharacterEvent(character, (ParameterNames.MatchType, Source));
        Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(done => ShowMatch(character, done));
    }

    static LegendaryCharacterConversionOfferShowcasePlate CreatePlate() => new();

    static CharacterInfo? SelectCandidate() => Epic.SelectCanBeMatchedCharacters().FirstOrDefault(character => character.IsEpic);

    static void ShowMatch(CharacterInfo character, Action<bool>? done)
    {
        var match = Game.ScreenManager.Show(new EpicCharacterOfferScreen(character));
        match.OnClose += () => done?.Invoke(!match.HasConversationStarted);
    }

    LegendaryCharacterConversionOfferPopup Greet()
    {
        _data.popupLastViewedDate = UtcNow;
        return new LegendaryCharacterConversionOfferPopup();
    }

    string? CharacterIdOf(string sku, string? text) =>
        IsResponsible(sku) && BankExtensions.TryParsePayload(text, out PurchasePayload? payload) ? payload.characterId : null;

    void SelectInitialState()
    {
        switch (_data.state)
        {
            case State.Initial:
                Wait(from: UtcNow);
                break;
            case State.WaitingForNoPaymentsPeriod when HasWaitedEnough() && Price != null:
                _data.state = State.Active;
                _data.activePeriodStart = UtcNow;
                _data.popupLastViewedDate = default;
                break;
            case State.Active:
                EndActiveOfferIfNeeded();
                break;
            case State.WaitingForNoPaymentsPeriod or State.Purchased:
                break;
            default:
                Tessel.LogError($"Unknown state {_data.state}", LogChannel);
                break;
        }
    }

    bool HasWaitedEnough() => Stamps.Since(_data.noPaymentsPeriodStart, UtcNow) >= _config.GetNoPaymentsPeriod();

    void Wait(DateTime from)
    {
        _data.state = State.WaitingForNoPaymentsPeriod;
        _data.noPaymentsPeriodStart = from;
    }

    void RestartWait(PurchaseData purchase)
    {
        if (_data.state == State.WaitingForNoPaymentsPeriod)
            Wait(from: UtcNow);
    }

    void EndActiveOfferIfNeeded()
    {
        if (_data.state != State.Active || TimeLeft > TimeSpan.Zero)
            return;

        Wait(from: Stamps.Settle(_data.activePeriodStart, UtcNow) + _config.GetDuration());
        storage.Save();
        OnOfferEnded.RaiseGuarded();
    }

    void FollowStreak(EpicRetentionEventStateId state) => storage.OnceComplete(CheckCharacterUpdate);

    void CheckCharacterUpdate()
    {
        var canBuy = _data.state == State.Active && !Game.BankController.IsProductOrdered(_config.sku);
        var candidate = canBuy ? SelectCandidate() : null;
        if (candidate == Character)
            return;

        Character?.Unload(CharacterUsageReference);
        Character = candidate;
        Character?.Load(CharacterUsageReference).Forget();
        OnCharacterChanged.RaiseGuarded();
    }

    /// <summary>Class and field names are keys in the save file. All moments are UTC.</summary>
    public sealed class LegendaryCharacterConversionOfferData
    {
        public State state;
        public DateTime noPaymentsPeriodStart;
        public DateTime activePeriodStart;

        /// <summary>When the running offer came by itself; empty until it has.</summary>
        public DateTime popupLastViewedDate;
    }

    sealed record PurchasePayload(string? characterId);
}
