namespace Velvetine;

public enum WallItemModelType
{
    CharacterRow,
    SubscriptionWidget,
    SubscriptionDiscount,
    EpicLiveOpsSaleDiscount,
    UltimateLiveOpsSaleDiscount,
    PremiumCharacterAccess,
    EpicCharactersCardsPack,
    EpicRetentionEventWidget,
}

/// <summary>One row of a wall. Only a character row has characters.</summary>
public sealed record WallItemModel(WallItemModelType Type, params CharacterInfo[] Characters);

/// <summary>Decides which rows a wall has, and says when that may have changed.</summary>
public sealed class WallItemModelProvider(CharactersTabId wall) : Component
{
    public event Action? OnChanged;

    static EpicCharactersManager Epic => Game.EpicCharactersManager;

    static EpicRetentionEventManager Streak => Game.EpicRetentionEventManager;

    public List<WallItemModel> Get(int rowSize) => [
        .. (wall == CharactersTabId.Premium ? PremiumBanners() : EpicBanners()).Select(type => new WallItemModel(type)),
        .. Characters().Chunk(rowSize).Select(row => new WallItemModel(WallItemModelType.CharacterRow, row)),
    ];

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += Announce;
        Game.GameBalance.Characters.OnCharactersListChanged += Announce;
        Game.Player.OnPreferredGenderChanged += AnnounceFor;
        Game.ChatsManager.OnChatStarted += Announce;
        Epic.OnEpicCharacterStatusChanged += AnnounceFor;
        Game.CharactersCardsPackManager.OnPacksChanged += Announce;
        Streak.OnStateChanged += AnnounceFor;
        Streak.OnCharacterChanged += Announce;
        Streak.OnStreakIncreased += Announce;
        Streak.OnDailyProgressIncreased += Announce;
    }

    protected override void OnDisable()
    {
        Game.BenefitsManager.OnBenefitsChanged -= Announce;
        Game.GameBalance.Characters.OnCharactersListChanged -= Announce;
        Game.Player.OnPreferredGenderChanged -= AnnounceFor;
        Game.ChatsManager.OnChatStarted -= Announce;
        Epic.OnEpicCharacterStatusChanged -= AnnounceFor;
        Game.CharactersCardsPackManager.OnPacksChanged -= Announce;
        Streak.OnStateChanged -= AnnounceFor;
        Streak.OnCharacterChanged -= Announce;
        Streak.OnStreakIncreased -= Announce;
        Streak.OnDailyProgressIncreased -= Announce;
    }

    static WallItemModelType[] PremiumBanners() => PremiumCharactersManager.HasVipAccess
        ? [WallItemModelType.SubscriptionWidget, WallItemModelType.PremiumCharacterAccess]
        : [WallItemModelType.SubscriptionWidget];

    static IEnumerable<WallItemModelType> EpicBanners()
    {
        if (CharacterSale.Epic is { IsRunning: true, HasCharacters: true })
            yield return WallItemModelType.EpicLiveOpsSaleDiscount;
        if (CharacterSale.Ultimate is { IsRunning: true, HasCharacters: true })
            yield return WallItemModelType.UltimateLiveOpsSaleDiscount;
        if (EpicCharactersManager.HasVipDiscount && !Epic.SelectCanBeMatchedCharacters().All(EpicCharactersManager.IsSaleActual))
            yield return WallItemModelType.SubscriptionDiscount;
        if (Streak.IsActiveState())
            yield return WallItemModelType.EpicRetentionEventWidget;
        if (Game.CharactersCardsPackManager.AnyPackAvailable())
            yield return WallItemModelType.EpicCharactersCardsPack;
    }

    IEnumerable<CharacterInfo> Characters() =>
        wall == CharactersTabId.Premium ? Game.PremiumCharactersManager.GetCharacters() : Epic.GetCharacters();

    void AnnounceFor<T>(T _) => Announce();

    void Announce() => Game.Storage.OnceComplete(RaiseChanged);

    void RaiseChanged() => OnChanged?.Invoke();
}
