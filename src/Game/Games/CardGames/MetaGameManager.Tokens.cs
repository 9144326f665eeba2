namespace Velvetine;

// The tokens: sold in packs, spent at the table, and burned when their run of the event is over.
public abstract partial class MetaGameManager : IStoreItemsProvider
{
    public abstract CatalogPlace CatalogPlace { get; }

    public bool AreTokensLostAfterEvent => config.isTokensNeedToBeClearedAfterEvent;

    public virtual bool IsStarterPackCollected => true;

    protected static EventManager Events => Game.EventManager;

    protected bool IsEventActual => Events.IsEventActualNow(kind.EventId);

    /// <summary>Whether what the player holds comes from a run of the event that has ended.</summary>
    protected bool IsRunOver =>
        !IsEventActual || (data.eventExpirationDate != default && data.eventExpirationDate < Game.TimeManager.Now);

    bool IsOnShow => Game.ScreenManager.FindScreen<BaseEventPopup>(popup => popup.EventId == kind.EventId) != null
        || FindOpenScreen() != null;

    /// <summary>Also while the game is switched off: a pack that was paid for must arrive.</summary>
    public IEnumerable<BankController.StoreItem> GetAllStoreItems() => config.offers.Select(offer => offer.ToStoreItem());

    public virtual IEnumerable<StoreItem> CreateOfferTiles()
    {
        foreach (var offer in config.offers)
        {
            if (Game.BankController.FindProduct(offer.Sku) is { } product)
                yield return CreateOfferTile(offer, product).Named(offer.Name);
        }
    }

    protected abstract StoreItem CreateOfferTile(StoreData offer, BankProduct product);

    protected void Init<TPopup>(BankController bank, string plateName, Func<Node> createPlate)
        where TPopup : BaseEventPopup, new()
    {
        bank.Register(this);
        Events.RegisterPopup<TPopup>(kind.EventId, isWanted: () => IsEventEnabled);
        Events.RegisterScreen(kind.EventId, ShowLobby);
        Game.ShowcaseManager.Register(ShowcaseItem.ForEvent(plateName, kind.EventId, createPlate, () => IsEventEnabled));
        Events.OnEventStarted += OnEventStarted;
        CatchUpWithEvent();
    }

    /// <summary>Clears away what else belongs to a run that has ended.</summary>
    protected abstract void ForgetEndedRun();

    protected DateTime GetEventEndDate() => Events.GetEndDate(kind.EventId);

    protected MetaGameScreen? FindOpenScreen() => Game.ScreenManager.FindScreen<MetaGameScreen>(screen => screen.Kind == kind);

    /// <summary>Without enough tokens, the wallet opens their store.</summary>
    protected bool TrySpend(int price, bool isAnimated = true) =>
        price <= 0 || Game.CurrenciesManager.TrySpend(kind.Currency, price, kind.Source, GetSpendParameters(price), isAnimated);

    protected void ResetTokensIfNeed()
    {
        var tokens = Game.CurrenciesManager.GetAmount(kind.Currency);
        var areInUse = !IsEventActual && (IsGameInProgress || IsOnShow);
        if (!AreTokensLostAfterEvent || tokens == 0 || !IsRunOver || areInUse)
            return;

        TrySpend(tokens, isAnimated: false);
        Game.AnalyticsController.SendEvent(EventNames.LuckyTokenBurned, ParameterNames.Price, tokens);
    }

    EventParameter[] GetSpendParameters(int price) => [.. DescribePlace(), (ParameterNames.Price, price)];

    void OnEventStarted(string name)
    {
        if (name == kind.EventId && FindOpenScreen() is null)
            CatchUpWithEvent();
    }

    void CatchUpWithEvent()
    {
        ResetTokensIfNeed();
        ForgetEndedRun();

        // With empty pockets too, or the next start would take this run's tokens for the last one's.
        if (IsEventActual)
            data.eventExpirationDate = GetEventEndDate();
    }
}
