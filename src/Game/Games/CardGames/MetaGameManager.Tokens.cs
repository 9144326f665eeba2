namespace Velvetine;

// The tokens: sold in packs, spent at the table, and burned when their run of the event is over.
public abstract partial class MetaGameManager : IStoreItemsProvider, IPurchaseDeliverer
{
    public abstract CatalogPlace CatalogPlace { get; }

    public bool AreTokensLostAfterEvent => config.isTokensNeedToBeClearedAfterEvent;

    public virtual bool IsStarterPackCollected => true;

    protected static EventManager Events => Game.EventManager;

    protected bool IsEventActual => Events.IsEventActualNow(kind.EventId);

    /// <summary>Whether what the player holds comes from a run of the event that has ended.</summary>
    protected bool IsRunOver => data.eventExpirationDate == default ? !IsEventActual : HasPassed(data.eventExpirationDate);

    /// <summary>Whether a game goes on in the event's next run, and takes its tokens along.</summary>
    protected virtual bool DoGamesOutliveEvent => false;

    /// <summary>After the event only a game that outlives it needs any.</summary>
    public bool AreTokensOnSale => IsEventActual || HasGameForNextRun;

    bool HasGameForNextRun => DoGamesOutliveEvent && IsGameInProgress;

    bool IsOnShow => Game.ScreenManager.FindScreen<BaseEventPopup>(popup => popup.EventId == kind.EventId) != null
        || FindOpenScreen() != null;

    /// <summary>Also while the game is switched off: a pack that was paid for must arrive.</summary>
    public IEnumerable<BankController.StoreItem> GetAllStoreItems() => config.offers.Select(offer => offer.ToStoreItem());

    public bool IsResponsible(string sku) => config.offers.Exists(offer => offer.Sku == sku);

    public void Deliver(PurchaseData purchase)
    {
        if (!IsEventActual)
            data.tokensForNextRun += purchase.Goods.AmountOf(kind.Currency);
    }

    public virtual IEnumerable<StoreItem> CreateOfferTiles()
    {
        foreach (var offer in AreTokensOnSale ? config.offers : [])
        {
            if (Game.BankController.FindProduct(offer.Sku) is { } product)
                yield return CreateOfferTile(offer, product).Named(offer.Name);
        }
    }

    protected abstract StoreItem CreateOfferTile(StoreData offer, BankProduct product);

    protected void Init<TPopup>(string plateName, Func<Node> createPlate)
        where TPopup : BaseEventPopup, new()
    {
        Game.BankController.Register(this);
        Events.RegisterPopup<TPopup>(kind.EventId, isWanted: () => IsEventEnabled);
        Events.RegisterScreen(kind.EventId, ShowLobby);

        // After the event it is the one way back to a game, and to a pile that was won.
        var plate = ShowcaseItem.ForEvent(plateName, kind.EventId, createPlate, () => IsEventEnabled);
        Game.ShowcaseManager.Register(plate with { FindPlate = () => IsGameInProgress ? createPlate : plate.FindPlate() });

        Events.OnEventStarted += OnEventStarted;
        CatchUpWithEvent();
    }

    /// <summary>Clears away what else belongs to a run that has ended.</summary>
    protected abstract void ForgetEndedRun();

    /// <summary>Brings back what a start with a clock that was ahead has cleared away.</summary>
    protected virtual void RecallEndedRun()
    {
        if (data.burnedTokens == 0 || HasPassed(data.burnedTokensExpirationDate))
            return;
        var tokens = new Reward(kind.Currency, data.burnedTokens);
        new Payout(tokens, BoosterUnits.Minutes).Grant(kind.Source, mark: () => data.burnedTokens = 0).Reveal();
    }

    protected bool HasPassed(DateTime end) => end < clock.Now;

    protected DateTime GetEventEndDate() => Events.GetEndDate(kind.EventId);

    protected MetaGameScreen? FindOpenScreen() => Game.ScreenManager.FindScreen<MetaGameScreen>(screen => screen.Kind == kind);

    /// <summary>Without enough tokens, the wallet opens their store.</summary>
    protected bool TrySpend(int price, bool isAnimated = true) =>
        price <= 0 || Game.CurrenciesManager.TrySpend(kind.Currency, price, kind.Source, GetSpendParameters(price), isAnimated);

    protected void ResetTokensIfNeed()
    {
        var tokens = Game.CurrenciesManager.GetAmount(kind.Currency) - data.tokensForNextRun;
        var areInUse = IsEventActual ? HasGameForNextRun : IsGameInProgress || IsOnShow;
        if (!AreTokensLostAfterEvent || tokens <= 0 || !IsRunOver || areInUse)
            return;

        using var together = storage.HoldSaves();
        if (!TrySpend(tokens, isAnimated: false))
            return;
        (data.burnedTokens, data.burnedTokensExpirationDate) = (tokens, data.eventExpirationDate);
        Game.AnalyticsController.SendEvent(EventNames.LuckyTokenBurned, ParameterNames.Price, tokens);
    }

    EventParameter[] GetSpendParameters(int price) => [.. DescribePlace(), (ParameterNames.Price, price)];

    void OnEventStarted(string name)
    {
        if (name == kind.EventId)
            CatchUpWithEvent();
    }

    void CatchUpWithEvent()
    {
        // Whoever sits at the table or in the lobby as a run begins keeps game and tokens for it.
        if (FindOpenScreen() is null)
        {
            RecallEndedRun();
            ResetTokensIfNeed();
            ForgetEndedRun();
        }

        // With empty pockets too, or the next start would take this run's tokens for the last one's.
        if (IsEventActual)
            (data.eventExpirationDate, data.tokensForNextRun) = (GetEventEndDate(), 0);
    }
}
