namespace Velvetine;

// Relationships and finished stories.
public sealed partial class ChatsManager
{
    /// <summary>A character's first level-up; gives the number of characters that have had one.</summary>
    public event Action<int>? OnUniqueRelationsLevelUp;

    /// <summary>Any level-up; gives the level-ups of all chats together.</summary>
    public event Action<int>? OnRelationsLevelUp;

    public IReadOnlySet<string> UniqueRelations => _data.uniqueRelations;
    public IReadOnlySet<string> UniqueCharacterCompleted => _data.uniqueCharacterCompleted;

    public float GetCharProgress(CharacterInfo character) => Find(character)?.CharProgress ?? 0;

    public void SetCharProgress(CharacterInfo character, float progress) => Find(character)?.CharProgress = progress;

    public int GetCharProgressLevelUpsSumm() =>
        ChatToState.Values.Sum(chat => CharacterProgressController.LevelOf(chat.CharProgress));

    /// <summary>The relationship with the character has risen a level.</summary>
    public void AddRelation(CharacterInfo character)
    {
        RegisterChatAction(ChatActionType.RelationshipLevelIncreased);
        if (_data.uniqueRelations.Add(character.Id))
        {
            if (UniqueRelations.Count is 1 or 5 or 10 or 15 or 16 or 22 or 30)
                SendMilestone(EventNames.LevelUpCount, UniqueRelations.Count);
            OnUniqueRelationsLevelUp.RaiseGuarded(UniqueRelations.Count);
        }
        OnRelationsLevelUp.RaiseGuarded(GetCharProgressLevelUpsSumm());
    }

    public void AddCharacterCompleted(CharacterInfo character)
    {
        if (_data.uniqueCharacterCompleted.Add(character.Id) && UniqueCharacterCompleted.Count is 3 or 4 or 7)
            SendMilestone(EventNames.CharacterCompletedCount, UniqueCharacterCompleted.Count);
    }

    public bool IsStoryCompletionRewardClaimed(CharacterInfo character) =>
        Find(character) is { isStoryCompletionRewardClaimed: true };

    /// <summary>The story has ended, and its reward waits in the chat.</summary>
    public bool IsStoryCompletionRewardOwed(CharacterInfo character) =>
        Find(character) is { State: ChatState.Completed, isStoryCompletionRewardClaimed: false };

    public Payout ClaimStoryCompletedReward(CharacterInfo character)
    {
        if (Find(character) is not { isStoryCompletionRewardClaimed: false } chat)
            return Payout.None;

        var goods = _balance.StoryCompletionRewardConfig.ToPayout().Grant("character_ending", mark: () =>
        {
            RegisterChatAction(ChatActionType.ChatStoryCompleted);
            chat.isStoryCompletionRewardClaimed = true;
        });
        NotifyStatusChanged();
        return goods;
    }

    static void SendMilestone(string name, int count) =>
        Game.AnalyticsController.SendEvent(
            Milestones.GetEventName(name, count), AnalyticsOptions.All | AnalyticsOptions.AppsflyerClear);
}
