using Newtonsoft.Json;

namespace Velvetine;

public enum EpicCharacterPurchaseStatus { Purchased, Pending, Restored }

public readonly record struct EpicCharacterStatusChangedData(string CharacterId, EpicCharacterPurchaseStatus Status)
{
    public bool IsPending => Status == EpicCharacterPurchaseStatus.Pending;
}

/// <summary>Sells epic and ultimate characters for real money, and remembers whom the player owns.</summary>
public sealed class EpicCharactersManager : IViewedCharactersProvider, IStoreItemsProvider, ICharacterSeller
{
    const string LogChannel = nameof(EpicCharactersManager);
    const string EpicSource = "epic_character", UltimateSource = "ultimate_character";

    readonly EpicCharactersData _data;
    readonly GameBalance _balance;
    readonly ITimeManager _clock;

    public EpicCharactersManager(Storage storage, GameBalance balance, ITimeManager clock)
    {
        _data = storage.GetOrNew<EpicCharactersData>();
        (_balance, _clock) = (balance, clock);
        Config = balance.EpicCharactersConfig;
        ViewedCharactersManager = new(_data, this);
    }

    public event Action<EpicCharacterStatusChangedData>? OnEpicCharacterStatusChanged;

    public EpicCharactersConfig Config { get; }
    public ViewedCharactersManager ViewedCharactersManager { get; }

    public CatalogPlace CatalogPlace => CatalogPlace.EpicCharacters;

    public static bool HasVipDiscount => Game.BenefitsManager.HasPerk(VipPerk.EpicDiscount);

    public void InitOnStart()
    {
        ViewedCharactersManager.TryFillViewedCharacters();
        Game.BankController.OnPurchaseSuccessReceived += Grant;
        Game.BankController.OnPendingPurchaseReceived += AnnouncePending;
        Game.BankController.Register(this);
        Game.BankController.Register(new GemSource(EpicSource, Config.IsEpicSku));
        Game.BankController.Register(new GemSource(UltimateSource, Config.IsUltimateSku));
        Game.ServiceInitializeAnnouncer.NotifyOnInitialize(this);
    }

    public static bool IsSaleActual(CharacterInfo character) => CharacterSale.Of(character)?.IsRunning ?? false;

    /// <summary>The product that would be bought now.</summary>
    public string SelectSku(CharacterInfo character, bool withDiamonds) =>
        Config.SelectSku(character, withDiamonds, HasVipDiscount, IsSaleActual(character));

    /// <summary>In percent; 0 at the regular price.</summary>
    public int SelectDiscount(CharacterInfo character) =>
        Config.SelectDiscount(character, HasVipDiscount, IsSaleActual(character));

    public void PurchaseCharacter(CharacterInfo character, bool withDiamonds)
    {
        if (ContainsInPurchasedCharacters(character.Id))
            return;
        var source = PurchaseSourceInfo.For(character.IsUltimate ? UltimateSource : EpicSource, character);
        var payload = Json.Write(new EpicCharacterPayload(character.Id, SelectDiscount(character)));
        Game.BankController.PurchaseProduct(SelectSku(character, withDiamonds), source, payload);
    }

    public void SetCharacterPurchased(string characterId, bool isSkuWithDiamonds)
    {
        if (ContainsInPurchasedCharacters(characterId))
            Tessel.LogError($"Epic character with id {characterId} is already purchased", LogChannel);
        _data.purchasedEpicCharacters.Add(new(characterId, _clock.Now, isSkuWithDiamonds));
        OnEpicCharacterStatusChanged.RaiseGuarded(new(characterId, EpicCharacterPurchaseStatus.Purchased));
    }

    /// <summary>Whoever was won in the streak event, or paid for once, is matched for nothing.</summary>
    public void CheckIfPurchasedAndRestore(string characterId)
    {
        Game.EpicRetentionEventManager.TryClaimReward(characterId);
        if (ContainsInPurchasedCharacters(characterId))
            OnEpicCharacterStatusChanged.RaiseGuarded(new(characterId, EpicCharacterPurchaseStatus.Restored));
    }

    public bool ContainsInPurchasedCharacters(string characterId) =>
        _data.purchasedEpicCharacters.Exists(owned => owned.id == characterId);

    /// <summary>Null for somebody who has left the cast, or is owned or ordered already.</summary>
    public CharacterInfo? FindUnowned(string characterId) =>
        ContainsInPurchasedCharacters(characterId) || Game.BankController.IsCharacterOrdered(characterId)
            ? null
            : _balance.Characters.GetCharInfoById(characterId);

    /// <summary>Those whom the player could still match and would like to meet, paid for or not, the most wanted first.</summary>
    public IEnumerable<CharacterInfo> GetCharacters() => SelectCanBeMatchedCharacters(filterAlreadyPurchased: false);

    /// <summary>The most wanted first. As it stands, those whom the player would like to meet and has yet to pay for.</summary>
    /// <param name="filterEligibleToClaim">Leaves out whom the player has won in the streak event and has yet to fetch.</param>
    public IEnumerable<CharacterInfo> SelectCanBeMatchedCharacters(
        bool filterByPreferredGender = true, bool filterAlreadyPurchased = true, bool filterEligibleToClaim = true) =>
        Game.SwipesManager.GetCharactersOnOffer(filterByPreferredGender)
            .Where(character => IsValid(character) && !(filterAlreadyPurchased && ContainsInPurchasedCharacters(character.Id)))
            .Where(character => !(filterEligibleToClaim && IsWaitingAsPrize(character)))
            .Where(character => !Game.BankController.IsCharacterOrdered(character.Id));

    public bool IsAnyEpicCharacterEligibleForLiveOpsSale() => SelectCanBeMatchedCharacters().Any(character => character.IsEpic);

    public bool IsAnyUltimateCharacterEligibleForLiveOpsSale() =>
        SelectCanBeMatchedCharacters().Any(character => character.IsUltimate);

    public bool IsValid(CharacterInfo character) => character.IsEpic || character.IsUltimate;

    public IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        _balance.StoreEpicCharactersConfig.Items.Select(item => item.ToStoreItem());

    public IEnumerable<string> CharactersOf(string sku, string? payload) =>
        PayloadOf(sku, payload) is { } order ? [order.CharacterId] : [];

    static bool IsWaitingAsPrize(CharacterInfo character) =>
        Game.Find<EpicRetentionEventManager>()?.IsCharacterEligibleToClaim(character.Id) == true;

    EpicCharacterPayload? PayloadOf(PurchaseData data) => PayloadOf(data.ProductID, data.Purchase.DeveloperPayload);

    EpicCharacterPayload? PayloadOf(string sku, string? text) =>
        (Config.IsEpicSku(sku) || Config.IsUltimateSku(sku))
        && BankExtensions.TryParsePayload(text, out EpicCharacterPayload? payload) ? payload : null;

    void AnnouncePending(PurchaseData data)
    {
        foreach (var id in Game.BankController.CharactersOf(data.ProductID, data.Purchase.DeveloperPayload))
            OnEpicCharacterStatusChanged.RaiseGuarded(new(id, EpicCharacterPurchaseStatus.Pending));
    }

    void Grant(PurchaseData data)
    {
        if (PayloadOf(data) is not var (id, discount))
            return;

        SetCharacterPurchased(id, Config.IsSkuWithDiamonds(data.ProductID));
        if (_balance.Characters.GetCharInfoById(id) is not { } character)
            return;

        Game.SwipesManager.SendMatchCharacterEvent(character,
            (ParameterNames.Sku, data.ProductID),
            (ParameterNames.IsDiscount, discount > 0),
            (ParameterNames.MatchType, "paid"),
            (character.IsUltimate ? ParameterNames.UltimateCharacterDiscountValue : ParameterNames.EpicCharacterDiscountValue,
                discount));
    }

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class EpicCharactersData : IViewedCharactersKeeper
    {
        public List<PurchasedCharacterData> purchasedEpicCharacters = [];

        [JsonProperty("viewedCharacters")]
        public HashSet<string>? ViewedCharacters { get; set; }
    }

    public sealed record PurchasedCharacterData(string id, DateTime purchasedDate, bool withDiamonds);

    /// <summary>Travels with the purchase, since one product sells many characters.</summary>
    public sealed record EpicCharacterPayload(
        [property: JsonProperty("chid")] string CharacterId, [property: JsonProperty("dsc")] float DiscountValue);

    sealed record GemSource(string Name, Predicate<string> Sells) : IGemSource
    {
        public bool IsSourceForItem(string sku) => Sells(sku);
    }
}
