namespace Velvetine;

/// <summary>What a kind of quest counts, and where in the game that can be done.</summary>
/// <param name="Listen">Hooks the given counter up to its event, once for the whole run.</param>
/// <param name="IsPlayable">Whether it can be done now; an unfinished quest that can't is not restored either.</param>
public sealed record QuestKind(string Id, Action<Action> Listen, Action GoTo, Func<bool>? IsPlayable = null)
{
    /// <summary>A further condition for joining a day's set; a quest that has joined stays.</summary>
    public Func<bool>? IsOffered { get; init; }
}

/// <summary>Every kind of quest, one entry each.</summary>
public static class QuestKinds
{
    public static IReadOnlyList<QuestKind> All { get; } =
    [
        // On the deck
        new(QuestIds.LikeProfiles, CountLikes, QuestRoutes.GoToSwipe),
        new(QuestIds.GetMatch, CountMatches(_ => true), QuestRoutes.GoToSwipe, CanMatchSomebody),
        new(QuestIds.OpenBlindDate, CountMatches(card => Deck.IsBlindDateByCharId(card.Id)),
            QuestRoutes.GoToSwipe, CanMatchSomebody),
        new(QuestIds.GetPremiumMatch, CountMatches(card => card.IsPremium),
            QuestRoutes.GoToPremiumCharactersTab, CanMatchSomebodyPremium),

        // In a chat
        InChat(QuestIds.SendMessage, CountMessages),
        InChat(QuestIds.UsePremiumOption, count => Chats.OnPremiumMessageSent += count),
        InChat(QuestIds.SendEmoji, count => Chats.OnEmojiReactionSent += count),
        InChat(QuestIds.SendBlowKiss, count => Chats.OnBlowKissSent += count, () => Chats.HasWaitsLeft()),
        InChat(QuestIds.ReduceBlowKissTime, count => Chats.OnBlowKissReduced += count, () => Chats.HasWaitsLeft()),
        InChat(QuestIds.CompleteCutscene, count => Chats.OnCutsceneCompleted += count),
        InChat(QuestIds.CollectImprovedRewardForRelationshipGrowth,
            count => Chats.OnRelationshipImprovedRewardCollected += count),
        InChat(QuestIds.UnlockPhoto, count => Chats.OnPhotoRevealed += count, () => HasLockedPhoto(isHot: false)),
        InChat(QuestIds.UnlockHotPhoto, count => Chats.OnHotPhotoRevealed += count, () => HasLockedPhoto(isHot: true)),
        InChat(QuestIds.UnlockVoiceMessage, count => Chats.OnVoiceMessageUnlocked += count, () => HasLockedVoice(isHot: false)),
        InChat(QuestIds.UnlockHotVoiceMessage,
            count => Chats.OnHotVoiceMessageUnlocked += count, () => HasLockedVoice(isHot: true)),

        // In the store
        new(QuestIds.CollectFreeGemsReward, count => Game.QuestsManager.OnFreeGemsCollected += count, QuestRoutes.GoToShopGems),
        new(QuestIds.MakeAnyPurchase, count => Game.BankController.OnAnyPurchaseSuccess += count, QuestRoutes.GoToShopGems),

        // Elsewhere
        new(QuestIds.WinAnyMiniGame, count => Game.MiniGamesManager.OnAnyMiniGameWon += count,
            QuestRoutes.GoToMiniGames, () => Game.MiniGamesManager.IsMiniGamesAvailable),
        new(QuestIds.UseWheelOfFortune, count => Game.WheelOfFortuneManager.OnWheelOfFortuneUsed += count,
            QuestRoutes.GoToWheelOfFortune, () => Game.WheelOfFortuneManager.IsEnabled),
        new(QuestIds.CollectAdCarouselReward, count => Game.AdCarouselManager.OnAnyItemClaimed += count,
            AdCarouselScreen.Enter, () => Game.AdCarouselManager.IsAvailable),
        new(QuestIds.UniversalCrossPromo, count => Promotion.OnUrlVisited += count,
            QuestRoutes.VisitUrl, () => Promotion.IsAvailable) { IsOffered = () => !Promotion.IsUrlVisited },
    ];

    static ChatsManager Chats => Game.ChatsManager;
    static SwipesManager Deck => Game.SwipesManager;
    static UniversalCrossPromoManager Promotion => Game.UniversalCrossPromoManager;

    public static QuestKind? Find(string id) => All.FirstOrDefault(kind => kind.Id == id);

    static QuestKind InChat(string id, Action<Action> listen, Func<bool>? isPlayable = null) =>
        new(id, listen, QuestRoutes.GoToChatOrSwipe, isPlayable);

    static void CountLikes(Action count) => Deck.OnAnyCharacterSwiped += count.When<bool>(isLiked => isLiked);

    static Action<Action> CountMatches(Func<ISwipeableObject, bool> counts) =>
        count => Deck.OnAnyCharacterMatched += count.When(counts);

    static void CountMessages(Action count)
    {
        Chats.OnFreeMessageSent += count;
        Chats.OnPremiumMessageSent += count;
    }

    static bool CanMatchSomebody() => Deck.IsAnybodyLeftToMeet();

    static bool CanMatchSomebodyPremium() => Game.GameBalance.Characters.AllCharInfos()
        .Any(character => character.IsPremium && character.MatchesPlayerPreference() && Deck.IsCharCanBeMatched(character));

    static bool HasLockedPhoto(bool isHot) => Chats.GetAllChats().SelectMany(Chats.GetCharPhotos)
        .Any(photo => photo.IsBlurred && photo.isHot == isHot);

    static bool HasLockedVoice(bool isHot) => Chats.GetAllChats().SelectMany(Chats.GetCharAudioMessages)
        .Any(voice => voice.status == AudioMessageStatus.NotBought && voice.isHot == isHot);
}
