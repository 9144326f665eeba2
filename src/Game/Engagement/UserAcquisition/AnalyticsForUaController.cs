namespace Velvetine;

/// <summary>Connects the user-acquisition milestones to the game, unless the profile looks tampered with.</summary>
public sealed class AnalyticsForUaController
{
    public AnalyticsForUaController(Storage storage, GameBalance balance, ITimeManager clock)
    {
        if (Game.AnalyticsThresholder.ThresholdCount != 0)
            return;

        var config = balance.AnalyticsForUaConfig;
        var data = storage.GetOrNew<AnalyticsForUaData>();
        var milestones = new Milestones(data, Game.AnalyticsController);
        var lastEntry = Game.Player.LastEntryToGameDate;
        var isNewDay = lastEntry != default && clock.UtcNow.Date > lastEntry.Date;

        Game.Instance.OnSlowUpdate += new TimeAnalytics(milestones, config, Game.Player).SlowUpdate;
        Listen(new CharacterAnalytics(milestones, data, config, isNewDay));

        var spending = new CharacterSpendingStatistics(milestones, data, config, balance.AnalyticsForUaCurrencyConfig);
        Game.Player.OnPurchaseWithGems += spending.OnSpent;
        Game.CurrenciesManager.OnSpendCurrency += spending.OnSpent;
        Game.SwipesManager.OnSwipeSpent += spending.OnSpent;
    }

    static void Listen(CharacterAnalytics characters)
    {
        var chats = Game.ChatsManager;
        chats.OnUniqueRelationsLevelUp += characters.OnUniqueRelationsLevelUp;
        chats.OnRelationsLevelUp += characters.OnRelationsLevelUp;
        chats.OnChatStarted += () => characters.OnChatStarted(chats.ChatsCount());
        chats.OnDataStateUpdated += type =>
        {
            if (type == ChatsManager.DataType.Photo)
                characters.OnPhotoOpened(chats.GetAllOpenedPhotosCount());
            else if (type == ChatsManager.DataType.AudioMessages)
                characters.OnAudioOpened(chats.GetAllOpenedAudiosCount());
        };
        var swipes = Game.SwipesManager;
        swipes.OnSendMatchCharacterEvent += () => characters.OnCharacterMatched(swipes.MatchedCharactersCount);
    }
}
