namespace Velvetine;

/// <summary>Follows the published chapters: a new one revives a chat, a withdrawn one sends it offline.</summary>
public sealed partial class ChatsContinuationController(ChatsManager chats, CharacterInfoDB characters, StoryTimings timings)
{
    const int DefaultInactiveDurationMin = 120;
    const string LogChannel = nameof(ChatsContinuationController);

    public void ProcessPotentialContinuation()
    {
        foreach (var character in chats.GetAllChats().Where(character => character.IsPlayable && PlayedChapters(character) > 0))
        {
            var hasNothingLeft = IsLastStoryChapterCompleted(character) && !IsNextStoryChapterAvailable(character);
            var state = chats.GetCharacterState(character);
            if (state is ChatState.Online or ChatState.Inactive && hasNothingLeft)
                UpdateCharacterStatus(character, Game.TimeManager.Now.AddYears(TagsUtil.OfflineYearsOffset), ChatState.Offline);
            else if (state is ChatState.Offline)
                ReviveIfPossible(character);
        }
    }

    public bool IsNextStoryChapterAvailable(CharacterInfo character) =>
        IsCharacterValid(character) && PlayedChapters(character) < character.ChaptersAmount;

    public bool IsNextStoryChapterAvailableInEnglish(CharacterInfo character)
    {
        var english = characters.GetCharactersManifest(LocalizationUtililty.DefaultLanguageCode)?.storiesManifest;
        var story = english?.charactersForStoriesId.FirstOrDefault(story => story.groupId == character.GroupId);
        return IsCharacterValid(character) && PlayedChapters(character) < story?.chaptersAmount;
    }

    /// <summary>The player has finished the last chapter that they began, or it is no longer published.</summary>
    public bool IsLastStoryChapterCompleted(CharacterInfo character) =>
        IsCharacterValid(character)
        && (PlayedChapters(character) > character.ChaptersAmount || LastPlayedChapter(character) is { IsCompleted: true });

    void ReviveIfPossible(CharacterInfo character)
    {
        if (LastPlayedChapter(character) is not { } chapter)
            return;

        // Early saves recorded the end of a first chapter only in the chat's online time.
        var onlineTime = chats.GetCharacterOnlineTime(character);
        if (PlayedChapters(character) == 1 && !chapter.IsCompleted && WentOfflineAt(onlineTime) is { } end)
        {
            chapter.SaveChapterCompletedDate(end);
            chapter.SaveNextOnlineDate(onlineTime);
        }
        if (IsLastStoryChapterCompleted(character) && !IsNextStoryChapterAvailable(character))
            return;

        var backAt = WentOfflineAt(chapter.nextOnlineDate) + GetInactiveStatusDuration(character) ?? chapter.nextOnlineDate;
        UpdateCharacterStatus(character, backAt, ChatState.Inactive);
        chats.SetRefreshRequired(character.Id, true);
    }

    TimeSpan GetInactiveStatusDuration(CharacterInfo character) => TimeSpan.FromMinutes(
        timings.TryGetCharOfflineTime(character.GroupId, chats.GetCurrentSessionNumber(character), out var minutes)
            ? minutes
            : DefaultInactiveDurationMin);

    // The time first: one that has passed marks the character as having come back, whatever state follows.
    void UpdateCharacterStatus(CharacterInfo character, DateTime nextOnlineTime, ChatState state)
    {
        chats.SetCharacterOnlineTime(character, nextOnlineTime);
        chats.SetNewChatStatus(character, state);
    }

    bool IsCharacterValid(CharacterInfo character)
    {
        var isValid = characters.IsCharacterExist(character.Id) && character.IsPlayable;
        if (!isValid)
            Tessel.LogError($"Try get chat data for unavailable character {character.Id}, check yours logic!!!", LogChannel);
        return isValid;
    }

    /// <summary>The moment at which an online time of "never" was set; null for any other time.</summary>
    static DateTime? WentOfflineAt(DateTime onlineTime) =>
        onlineTime > Game.TimeManager.Now.AddYears(TagsUtil.OfflineYearsOffset / 2)
            ? onlineTime.AddYears(-TagsUtil.OfflineYearsOffset)
            : null;

    static int PlayedChapters(CharacterInfo character) => Game.ChatHistories.For(character).GetPlayedChaptersCount();

    static ChatChapterHistoryData? LastPlayedChapter(CharacterInfo character) =>
        Game.ChatHistories.For(character).Data.FindChapter(PlayedChapters(character));
}
