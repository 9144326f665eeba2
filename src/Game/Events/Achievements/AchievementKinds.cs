namespace Velvetine;

/// <summary>What a kind of achievement counts.</summary>
/// <param name="Listen">Hooks the given counter up to its event, once for the whole run.</param>
/// <param name="IsAvailable">Asked at every start: an achievement that can't be earned is left out.</param>
public sealed record AchievementKind(string Id, Action<Action> Listen, Func<bool>? IsAvailable = null)
{
    /// <summary>A player who has had it once keeps it, available or not.</summary>
    public bool IsKept { get; init; }

    /// <summary>How many counted events make 1 of the target.</summary>
    public int StepsPerUnit { get; init; } = 1;

    /// <summary>For something that happens once, and may have happened before anybody counted.</summary>
    public Func<bool>? HasHappened { get; init; }

    /// <summary>What a tap on its row does, if it has only one level.</summary>
    public Action? OnTap { get; init; }
}

/// <summary>Every kind of achievement, one entry each, under the id that settings and saves know it by.</summary>
public static class AchievementKinds
{
    const int WelcomeBonusId = TopUpsManager.FreeTopUpBonusId;
    const CrossPromoAppType Pimbrook = CrossPromoAppType.Pimbrook;

    public static IReadOnlyList<AchievementKind> All { get; } =
    [
        // On the deck
        new("MakeSwipesAchievement", count => Deck.OnAnyCharacterSwiped += _ => count()),
        new("GetMatchesAchievement", count => Deck.OnAnyCharacterMatched += _ => count()),
        new("StartBlindDateChatAchievement", count => Chats.OnBlindDateChatStarted += count, () => Deck.IsAnybodyLeftToMeet()),
        FirstChats("StartPremiumChatAchievement", count => Chats.OnPremiumChatStarted += _ => count(), who => who.IsPremium),
        FirstChats("StartEpicChatAchievement", count => Chats.OnEpicChatStarted += _ => count(), who => who.IsEpic),
        FirstChats("StartUltimateChatAchievement", count => Chats.OnUltimateChatStarted += _ => count(), who => who.IsUltimate),

        // In a chat
        new("ChatForHoursAchievement", count => Chats.OnChatMinutePassed += count) { StepsPerUnit = 60 },
        new("SendFreeMessagesAchievement", count => Chats.OnFreeMessageSent += count),
        new("SendPremiumMessagesAchievement", count => Chats.OnPremiumMessageSent += count),
        new("SendEmojiReactionsAchievement", count => Chats.OnEmojiReactionSent += count),
        new("SendBlowKissAchievement", count => Chats.OnBlowKissSent += count),
        new("ReduceBlowKissTimeAchievement", count => Chats.OnBlowKissReduced += count),
        new("GoOnDatesAchievement", count => Chats.OnCutsceneCompleted += count),
        new("CompleteChatSessionAchievement", count => Chats.OnChatSessionCompleted += count),
        new("CompleteCharactersToEndAchievement", count => Chats.OnAnyChatStoryCompleted += count),
        new("LevelUpRelationshipAchievement", count => Chats.OnRelationshipLevelIncreased += count),
        new("CollectImprovedRewardForRelationshipGrowthAchievement",
            count => Chats.OnRelationshipImprovedRewardCollected += count),
        new("RevealPhotoAchievement", count => Chats.OnPhotoRevealed += count),
        new("RevealExtraHotPhotoAchievement", count => Chats.OnHotPhotoRevealed += count),
        Voices("UnlockVoiceMessagesAchievement", count => Chats.OnVoiceMessageUnlocked += count),
        Voices("UnlockExtraHotVoiceMessagesAchievement", count => Chats.OnHotVoiceMessageUnlocked += count),

        // Day by day
        new("PlayGameForDaysAchievement", count => Game.Player.OnNewDayVisited += count),
        new("CompleteDailyQuestsAchievement", count => Game.QuestsManager.OnDailyCompleted += count),
        new("UseWheelOfFortuneAchievement", count => Game.WheelOfFortuneManager.OnWheelOfFortuneUsed += count),
        new("CollectAdCarouselRewardAchievement", count => Game.AdCarouselManager.OnAnyItemClaimed += count,
            () => Game.AdCarouselManager.IsAvailable),

        // Mini games
        Wins("WinMatchingPairsRoundsAchievement", MiniGamesIds.MatchingPairs),
        Streaks("CollectMatchingPairsStreakPrizesAchievement", MiniGamesIds.MatchingPairs),
        Wins("WinSlidePuzzleRoundsAchievement", MiniGamesIds.SlidePuzzle),
        Streaks("CollectSlidePuzzleStreakPrizesAchievement", MiniGamesIds.SlidePuzzle),

        // Shops
        new("MakeShopPurchasesAchievement", count => Game.BankController.OnAnyPurchaseSuccess += count),
        new("TopUpWelcomeBonusAchievement", count => TopUps.OnTopUpReceived += count.When<int>(id => id == WelcomeBonusId))
        {
            HasHappened = () => TopUps.IsBonusReceived(WelcomeBonusId),
            OnTap = OpenWebShop,
        },
        new("PimbrookDownloadAchievement",
            count => Promotion.OnCrossPromoStorePageOpened += count.When<CrossPromoAppType>(app => app == Pimbrook),
            () => Promotion.IsCrossPromoEnabled(Pimbrook))
        {
            OnTap = () => Promotion.OpenCrossPromoStorePage(Pimbrook, "cross_promo_achievement"),
        },
    ];

    static ChatsManager Chats => Game.ChatsManager;
    static SwipesManager Deck => Game.SwipesManager;
    static MiniGamesManager MiniGames => Game.MiniGamesManager;
    static TopUpsManager TopUps => Game.TopUpsManager;
    static CrossPromoManager Promotion => Game.CrossPromoManager;

    public static AchievementKind? Find(string id) => All.FirstOrDefault(kind => kind.Id == id);

    /// <summary>Counts the first start of a chat with somebody of a kind, while there is anybody of that kind to meet.</summary>
    static AchievementKind FirstChats(string id, Action<Action> listen, Func<CharacterInfo, bool> isOfKind) =>
        new(id, listen)
        {
            IsAvailable = () => Game.GameBalance.Characters.AllCharInfos().Where(isOfKind).Any(Deck.IsCharCanBeMatched),
            IsKept = true,
        };

    static AchievementKind Voices(string id, Action<Action> listen) =>
        new(id, listen, () => Chats.GetAllChats().Exists(Chats.HasNotBoughtAudioMessages)) { IsKept = true };

    static AchievementKind Wins(string id, string gameId) => new(id,
        count => MiniGames.OnMiniGameEnded += (ended, state) =>
        {
            if (ended == gameId && state == MiniGameState.Won)
                count();
        },
        () => MiniGames.IsGameAvailable(gameId));

    static AchievementKind Streaks(string id, string gameId) => new(id,
        count => MiniGames.OnMiniGameStreakClaimed += count.When<string>(claimed => claimed == gameId),
        () => MiniGames.IsGameAvailable(gameId));

    static void OpenWebShop()
    {
        Game.AnalyticsController.SendEvent(EventNames.TopupLink, ParameterNames.Source, "pop_up_achievements");
        TopUps.OpenTopUps();
    }
}
