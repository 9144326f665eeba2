namespace Velvetine;

/// <summary>Sells several epic and ultimate characters at once. Each pack can be bought one time.</summary>
public sealed class CharactersCardsPackManager(Storage storage, GameBalance balance)
    : IPurchaseDeliverer, IOneTimeGoodsSeller, ICharacterSeller, IPurchaseSuccessPopupHandler
{
    const string LogChannel = nameof(CharactersCardsPackManager), Source = "characters_cards_pack";

    readonly CharactersPacksConfig _config = balance.CharactersPacksConfig;
    readonly CharactersCardsPackManagerData _data = storage.GetOrNew<CharactersCardsPackManagerData>();
    CharacterPack? _lastDelivered;
    bool _wasAvailable;

    /// <summary>The packs, or who is in them, may have changed.</summary>
    public event Action? OnPacksChanged;

    public bool IsAvailable => _config.isEnabled
        && Game.Player.GetTimeSinceInstall().GetPositiveOrZero().TotalHours >= _config.appInstallLaunchDelayHours;

    static EpicCharactersManager Epic => Game.EpicCharactersManager;

    public void Init()
    {
        Game.BankController.Register(this);
        Game.BankController.OnAnyPurchaseSuccess += Announce;
        Game.EpicRetentionEventManager.OnStateChanged += _ => Announce();
        Game.ScreenManager.OnScreenClosed += AnnounceAfterChat;
        _ = new PreferenceChangeTracker(Announce);
        Game.ItemFactory.Register(StoreAndShowcaseItemNames.WallCharactersCardsPack,
            _ => AnyPackAvailable() ? new WallCharactersCardsPackView() : null);
    }

    public void SlowUpdate()
    {
        if (IsAvailable == _wasAvailable)
            return;

        _wasAvailable = IsAvailable;
        Announce();
    }

    public bool AnyPackAvailable() => GetAvailablePacks().Count > 0;

    /// <summary>Those that can be bought, and bought ones until the player has opened every chat that came with them.</summary>
    public List<CharacterPack> GetAvailablePacks() => IsAvailable
        ? [.. _config.characterPackConfigs.Select(pack => Unfinished(pack) ?? ForSale(pack)).OfType<CharacterPack>()]
        : [];

    public bool IsPackAvailableToPurchase(CharacterPackConfig pack) => IsAvailable && ForSale(pack) != null;

    public void PurchasePack(CharacterPack pack)
    {
        if (!IsPackAvailableToPurchase(pack.Config))
        {
            Tessel.LogError($"Trying to purchase unavailable pack with sku: <{pack.Sku}>!", LogChannel);
            return;
        }

        _data.lastPurchasedPacks[pack.Sku] = pack.Ids;
        storage.Save();
        Game.BankController.PurchaseProduct(pack.Sku, new PurchaseSourceInfo(Source));
    }

    public void SendPackChangedAnalyticsIfNeed(CharacterPack pack)
    {
        var known = _data.charactersInPacksBySku.GetValueOrDefault(pack.Sku) ?? [];
        if (pack.IsPurchased || pack.Ids.TrueForAll(known.Contains))
            return;

        _data.charactersInPacksBySku[pack.Sku] = pack.Ids;
        SendPackAnalytics(EventNames.CharactersOfferChanged, pack);
    }

    public bool IsResponsible(string sku) => FindConfig(sku) != null || _data.lastPurchasedPacks.ContainsKey(sku);

    public object? GoodsOf(string sku, string? payload) => IsResponsible(sku) ? sku : null;

    public IEnumerable<string> CharactersOf(string sku, string? payload) => _data.lastPurchasedPacks.GetValueOrDefault(sku) ?? [];

    public void Deliver(PurchaseData purchase)
    {
        var pack = TakeOrder(purchase.ProductID);
        _lastDelivered = pack;
        if (!_data.purchasedCharactersBySku.TryAdd(pack.Sku, pack.Ids))
            Tessel.LogError($"Pack with sku: <{pack.Sku}> purchased again!", LogChannel);

        foreach (var character in pack.Characters)
            Match(character);
        pack.Extra.Grant(Source);
        if (purchase.Goods.IsEmpty)
            Game.LoyaltySystemManager.SaveLoyaltyBonusIfNeed(pack.Extra.Rewards);
        SendPackAnalytics(EventNames.CharactersOfferPurchased, pack);
    }

    /// <summary>A payment that is confirmed later, with the player elsewhere, is thanked for without the ceremony.</summary>
    public void ShowSuccessPurchasePopup(Action onDestroyAction, PurchaseData data)
    {
        var offer = Game.ScreenManager.FindScreen<CharactersCardsPackPurchasePopup>();
        offer?.CloseImmediately();
        Action? celebrate = offer != null && _lastDelivered is { Characters: [_, ..] characters }
            ? () => Game.ScreenManager.Show(new MultipleMatchScreen(characters))
            : null;
        var goods = data.Goods.Plus(_lastDelivered?.Extra ?? Payout.None);
        Store.ShowThanks(UniversalPopUpView.SuccessfulPurchasePopup, goods, onLanded: celebrate + onDestroyAction);
    }

    static void Match(CharacterInfo character)
    {
        Epic.SetCharacterPurchased(character.Id, isSkuWithDiamonds: false);
        if (!Game.SwipesManager.IsMatchCompleted(character))
            Game.SwipesManager.CompleteMatch(character);
        Game.SwipesManager.SendMatchCharacterEvent(character,
            (ParameterNames.Source, Source), (ParameterNames.MatchType, "paid"));
    }

    static void SendPackAnalytics(string eventName, CharacterPack pack) => Game.AnalyticsController.SendEvent(eventName, [
        (ParameterNames.Sku, pack.Sku),
        .. pack.Ids.Select(EventParameter (id, index) => ($"{ParameterNames.CharacterId}_{index + 1}", id)),
    ]);

    /// <summary>Whoever has left the cast or become the player's since the order is replaced, while others are left.</summary>
    CharacterPack TakeOrder(string sku)
    {
        _data.lastPurchasedPacks.Remove(sku, out var ids);
        var config = FindConfig(sku) ?? new() { sku = sku }; // withdrawn while the payment was pending
        var ordered = (ids ?? []).Select(Epic.FindUnowned).OfType<CharacterInfo>();
        var standIns = CharacterPack.Fill(config, Epic.SelectCanBeMatchedCharacters()).Characters;
        return new(config, [.. ordered.Union(standIns).Take(ids?.Count ?? config.charactersAmount)], IsPurchased: true);
    }

    CharacterPackConfig? FindConfig(string sku) => _config.characterPackConfigs.Find(pack => pack.sku == sku);

    CharacterPack? ForSale(CharacterPackConfig config)
    {
        if (_data.purchasedCharactersBySku.ContainsKey(config.sku) || Game.BankController.IsProductOrdered(config.sku)
            || !IsInStore(config.sku))
            return null;

        var pack = CharacterPack.Fill(config, Epic.SelectCanBeMatchedCharacters());
        return pack.Characters.Count >= Math.Max(1, config.charactersAmount) ? pack : null;
    }

    bool IsInStore(string sku) =>
        balance.ProductsConfig.GetProduct(sku) is { IsEnabled: true } && Game.BankController.FindProduct(sku) != null;

    CharacterPack? Unfinished(CharacterPackConfig config)
    {
        if (!_data.purchasedCharactersBySku.TryGetValue(config.sku, out var ids))
            return null;

        var playable = ids.Select(balance.Characters.GetCharInfoById).OfType<CharacterInfo>().Where(it => it.IsPlayable);
        var pack = new CharacterPack(config, [.. playable], IsPurchased: true);
        return pack.Characters.Count == ids.Count && pack.CharactersWithoutChat.Count > 0 ? pack : null;
    }

    void AnnounceAfterChat(string screenId)
    {
        if (screenId == nameof(ChatScreen))
            Announce();
    }

    // A purchase that brings a character would otherwise report packs that exist only halfway through it.
    void Announce() => storage.OnceComplete(RaisePacksChanged);

    void RaisePacksChanged() => OnPacksChanged.RaiseGuarded();
}
