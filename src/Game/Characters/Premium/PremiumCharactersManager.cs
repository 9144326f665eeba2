using Newtonsoft.Json;

namespace Velvetine;

/// <summary>Knows which premium characters are open to the player, and sells the pass.</summary>
public sealed class PremiumCharactersManager : IViewedCharactersProvider
{
    readonly PremiumCharactersData _data;
    readonly Storage _storage;
    readonly GameBalance _balance;
    readonly ITimeManager _clock;

    public PremiumCharactersManager(Storage storage, GameBalance balance, ITimeManager clock)
    {
        (_storage, _balance, _clock) = (storage, balance, clock);
        _data = storage.GetOrNew<PremiumCharactersData>();
        ViewedCharactersManager = new(_data, this);
    }

    /// <summary>The character with this id is open to the player.</summary>
    public event Action<string, PremiumCharacterMatchSource>? OnPremiumCharacterStatusChanged;

    public ViewedCharactersManager ViewedCharactersManager { get; }

    /// <summary>A benefit opens all premium characters for as long as it lasts.</summary>
    public static bool HasVipAccess => Game.BenefitsManager.HasPerk(VipPerk.PremiumMatches);

    /// <summary>When the benefit ends, or has ended last.</summary>
    static DateTime? VipAccessEnd => Game.PerpetualSubscriptionManager.HasSubscription() ? DateTime.MaxValue : new[]
    {
        Game.SubscriptionManager.GetLastEnd(SubscriptionBenefits.VipPass),
        Silver.Config.Allows(VipPerk.PremiumMatches) ? Silver.EndDate : null,
    }.Max();

    static SilverVipMembershipManager Silver => Game.SilverVipMembershipManager;

    // Saves from before the pass have no list: their premium chats stay open.
    List<PurchasedCharacterData> Purchased => _data.purchasedPremiumCharacters ??=
        [.. Game.ChatsManager.GetAllChats().Where(chat => chat.IsPremium).Select(Pass)];

    public void InitOnStart()
    {
        _data.purchasedPremiumCharacters = Purchased;
        ViewedCharactersManager.TryFillViewedCharacters();
        Game.ServiceInitializeAnnouncer.NotifyOnInitialize(this);
    }

    public int GetPremiumCharacterUnlockPrice(CharacterInfo character, PremiumCharacterMatchSource source) =>
        source == PremiumCharacterMatchSource.CHAT_SCREEN
            ? _balance.PremiumCharactersAccessConfig.GetPrice(character)
            : _balance.SwipesConfig.OneTimeVipCharacterPassPrice;

    /// <summary>Price, pass and match are saved in one write.</summary>
    public void PurchaseOneTimePass(CharacterInfo character, PremiumCharacterMatchSource source)
    {
        using var hold = _storage.HoldSaves();
        var price = GetPremiumCharacterUnlockPrice(character, source);
        var info = PurchaseSourceInfo.For("Premium card", character);
        if (!IsPremiumCharacterLocked(character)
            || !Game.Player.TryPurchaseWithGems(price, GemsSpentReason.PremiumCharacterPurchase, info))
            return;

        Purchased.Add(Pass(character));
        OnPremiumCharacterStatusChanged.RaiseGuarded(character.Id, source);
    }

    /// <summary>Also announces a character who turns out to be open, which completes the match.</summary>
    public bool CheckHasUnblocked(CharacterInfo character, PremiumCharacterMatchSource source)
    {
        var isOpen = !IsPremiumCharacterLocked(character);
        if (isOpen)
            OnPremiumCharacterStatusChanged.RaiseGuarded(character.Id, source);
        return isOpen;
    }

    public bool IsPurchased(CharacterInfo character) => Purchased.Exists(pass => pass.id == character.Id);

    public bool RemovePurchasedCharacter(string characterId) => Purchased.RemoveAll(pass => pass.id == characterId) > 0;

    /// <summary>Whether the benefit lasts, or has lasted, until that moment.</summary>
    public static bool HasVipAccessUntil(DateTime moment) => moment.ToUniversalTime() <= VipAccessEnd;

    /// <summary>VIP opens the character while it lasts, a pass or a golden ticket for good.</summary>
    public bool IsPremiumCharacterLocked(CharacterInfo character) => IsOnlyForVips(character) && !HasVipAccess;

    public bool IsOnlyForVips(CharacterInfo character) => character.IsPremium
        && !IsPurchased(character) && !Game.ChatsManager.IsGoldenTicketPurchased(character);

    /// <summary>Those whom the player could still match and would like to meet, the most wanted first.</summary>
    public IEnumerable<CharacterInfo> GetCharacters() => Game.SwipesManager.GetCharactersOnOffer().Where(IsValid);

    public bool IsValid(CharacterInfo character) => character.IsPremium;

    PurchasedCharacterData Pass(CharacterInfo character) => new(character.Id, _clock.Now);

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class PremiumCharactersData : IViewedCharactersKeeper
    {
        public List<PurchasedCharacterData>? purchasedPremiumCharacters;

        [JsonProperty("viewedCharacters")]
        public HashSet<string>? ViewedCharacters { get; set; }
    }

    public sealed record PurchasedCharacterData(string id, DateTime purchasedDate);
}
