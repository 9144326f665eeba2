namespace Velvetine;

/// <summary>Connects the user-acquisition milestones to the game, unless the profile looks tampered with.</summary>
public sealed class AnalyticsForUaController
{
    public AnalyticsForUaController(AnalyticsController analytics, AnalyticsThresholder thresholder, Player player)
    {
        if (thresholder.ThresholdCount != 0)
            return;

        var config = Game.GameBalance.AnalyticsForUaConfig;
        var data = Game.Storage.GetOrNew<AnalyticsForUaData>();
        var milestones = new Milestones(data, analytics);
        var isNewDay = player.LastEntryToGameDate != default && Game.TimeManager.UtcNow.Date > player.LastEntryToGameDate.Date;

        Game.Instance.OnSlowUpdate += new TimeAnalytics(milestones, config, player).SlowUpdate;
        Listen(new CharacterAnalytics(milestones, data, config, isNewDay));

        var spending = new CharacterSpendingStatistics(
            milestones, data, config, Game.GameBalance.AnalyticsForUaCurrencyConfig);
        player.OnPurchaseWithGems += spending.OnSpent;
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
