namespace Velvetine;

/// <summary>The wallet. It keeps tickets and tokens itself, and passes gems, swipes and booster on to their keepers.</summary>
public sealed class CurrenciesManager
{
    const string LogChannel = nameof(CurrenciesManager);

    readonly SoftCurrenciesData _data;

    public CurrenciesManager(Storage storage)
    {
        _data = storage.GetOrNew<SoftCurrenciesData>();
        Game.Player.OnGemsChanged += () => OnCurrencyAmountChanged.RaiseGuarded(CurrencyType.Gems);
        Game.BoosterManager.OnActivateBooster += () => OnCurrencyAmountChanged.RaiseGuarded(CurrencyType.Booster);
        Game.BoosterManager.OnBoosterEnds += () => OnCurrencyAmountChanged.RaiseGuarded(CurrencyType.Booster);
        Game.SwipesCurrencyManager.OnSwipesCurrencyAmountChanged +=
            () => OnCurrencyAmountChanged.RaiseGuarded(CurrencyType.Swipes);
    }

    public event Action<CurrencyType>? OnCurrencyAmountChanged;

    /// <summary>Only for tickets and tokens.</summary>
    public event Action<CurrencyType, int, PurchaseSourceInfo>? OnSpendCurrency;

    public void AddCurrency(Reward reward, string source,
        BoosterUnits boosterUnits = BoosterUnits.Hours, IEnumerable<EventParameter>? additionalParameters = null) =>
        AddCurrency(reward.currency, reward.amount, source, boosterUnits, additionalParameters);

    /// <summary>Changes the balance, but not the counter: a trail of <see cref="CountersManager"/> shows the gain.</summary>
    public void AddCurrency(CurrencyType currency, int amount, string source,
        BoosterUnits boosterUnits = BoosterUnits.Hours, IEnumerable<EventParameter>? additionalParameters = null)
    {
        switch (currency)
        {
            case CurrencyType.Gems:
                Game.Player.AddGems(amount, source);
                break;
            case CurrencyType.Booster:
                var hours = boosterUnits == BoosterUnits.Hours ? amount : amount / 60.0;
                Game.BoosterManager.AddBoosterTime(hours, showTutorialOnFirstBoosterCollected: true, source);
                break;
            case CurrencyType.Swipes:
                Game.SwipesCurrencyManager.AddSwipes(amount, source);
                break;
            default:
                SetBalance(currency, int.CreateSaturating((long)GetAmount(currency) + amount));
                Report(EventsOf(currency).Get, [
                    (ParameterNames.Type, $"{currency}"), (ParameterNames.Amount, amount), (ParameterNames.Source, source),
                    .. additionalParameters ?? [],
                ]);
                break;
        }
    }

    public int GetAmount(CurrencyType currency)
    {
        if (currency == CurrencyType.Booster)
            Tessel.LogError(
                "Don't access booster time amount through this function. Use Game.BoosterManager instead.", LogChannel);

        return currency switch
        {
            CurrencyType.Gems => Game.Player.Gems,
            CurrencyType.Booster => (int)Game.BoosterManager.TimeLeft().TotalMinutes,
            CurrencyType.Swipes => Game.SwipesCurrencyManager.SwipesCount,
            _ => _data.currencyAmounts?.GetValueOrDefault(currency) ?? 0,
        };
    }

    /// <summary>Takes swipes, tickets or tokens, or offers what is missing. Gems are spent through the player.</summary>
    /// <param name="animateSpend">Brings the counter to the front while it counts down.</param>
    public bool TrySpend(CurrencyType currency, int amount, string source,
        IEnumerable<EventParameter>? additionalParameters = null,
        bool animateSpend = false, PurchaseSourceInfo? sourceInfo = null)
    {
        if (currency is CurrencyType.Gems or CurrencyType.Booster)
        {
            Tessel.LogError("Don't call TrySpend for gems or boosters! Returning false without checking any values.", LogChannel);
            return false;
        }
        if (currency == CurrencyType.Swipes)
            return Game.SwipesCurrencyManager.TrySpendSwipes(amount, source);

        if (!Pointer.MayTake())
            return false;

        var balance = GetAmount(currency);
        if (balance < amount)
        {
            OfferMore(currency, amount - balance);
            return false;
        }

        SetBalance(currency, balance - amount);
        OnSpendCurrency.RaiseGuarded(currency, amount, sourceInfo ?? new());
        Report(EventsOf(currency).Spent, [(ParameterNames.Source, source), .. additionalParameters ?? []]);
        if (animateSpend)
            Game.CountersManager.AnimateSpend(currency);
        else
            Game.CountersManager.UpdateDisplayValue(currency, animateCounterValue: true);
        return true;
    }

    static void OfferMore(CurrencyType currency, int missing)
    {
        if (currency == CurrencyType.LuckyToken)
            Game.ScreenManager.CreateScreen<LuckyHandStoreScreen>();
        else if (currency == CurrencyType.RiskFreeLuckyToken)
            Game.ScreenManager.CreateScreen<RiskFreeLuckyHandStoreScreen>();
        else
            MinistorePopup.ShowShortfall(currency, missing, new("tickets_mini_store_popup"));
    }

    void SetBalance(CurrencyType currency, int balance)
    {
        (_data.currencyAmounts ??= [])[currency] = balance;
        OnCurrencyAmountChanged.RaiseGuarded(currency);
    }

    static void Report(string? name, EventParameter[] parameters)
    {
        if (name != null)
            Game.AnalyticsController.SendEvent(name, parameters);
    }

    static (string? Get, string? Spent) EventsOf(CurrencyType currency)
    {
        (string? Get, string? Spent) names = currency switch
        {
            CurrencyType.BlowAKissTickets => (EventNames.BlowKissTicketsGet, EventNames.BlowKissTicketsSpent),
            CurrencyType.PhotoTickets or CurrencyType.HotPhotoTickets =>
                (EventNames.PhotoTicketsGet, EventNames.PhotoTicketsSpent),
            CurrencyType.VoiceTickets or CurrencyType.HotVoiceTickets =>
                (EventNames.VoiceTicketsGet, EventNames.VoiceTicketsSpent),
            CurrencyType.LuckyToken => (EventNames.LuckyTokenGet, EventNames.LuckyTokenSpent),
            CurrencyType.RiskFreeLuckyToken => (EventNames.RiskFreeTokenGet, EventNames.RiskFreeTokenSpent),
            CurrencyType.GoldenTicketTier1 => (EventNames.GoldenTicketTier1Get, EventNames.GoldenTicketTier1Spent),
            CurrencyType.GoldenTicketTier2 => (EventNames.GoldenTicketTier2Get, EventNames.GoldenTicketTier2Spent),
            _ => default,
        };
        if (names.Get is null)
            Tessel.LogError($"Unexpected currency type: {currency}! Can't get event name for spent event", LogChannel);
        return names;
    }

    /// <summary>Tickets and tokens. Class and field names are keys in the save file.</summary>
    public sealed class SoftCurrenciesData
    {
        public Dictionary<CurrencyType, int>? currencyAmounts;
    }
}
