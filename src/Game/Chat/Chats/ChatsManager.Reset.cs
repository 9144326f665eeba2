namespace Velvetine;

// Pinning, unmatching and starting a story over.
public sealed partial class ChatsManager
{
    /// <summary>The character's story is about to start over: an open chat stops playing.</summary>
    public event Action<CharacterInfo>? OnBeforeStoryReset;

    /// <summary>The character's story has been wound back: an open chat loads it again.</summary>
    public event Action<CharacterInfo>? OnStoryReset;

    public bool IsPinned(CharacterInfo character) => GetPinTimeStamp(character) != default;

    public DateTime GetPinTimeStamp(CharacterInfo character) => Find(character)?.PinTimeStamp ?? default;

    public void TogglePin(string characterId)
    {
        if (Find(characterId) is not { } chat)
            return;

        var pins = chat.PinTimeStamp == default;
        chat.PinTimeStamp = pins ? _clock.Now : default;
        Game.AnalyticsController.SendEvent(pins ? EventNames.Pin : EventNames.Unpin, ParameterNames.CharacterId, characterId);
        Game.Player.PinOnboardingCompleted = true;
    }

    /// <summary>Sends the character back to the deck. A new match starts the story over, with all that was bought.</summary>
    public void Unmatch(string characterId)
    {
        if (_characters.GetCharInfoById(characterId) is not { } character || !Pointer.MayTake())
            return;

        Report(EventNames.Unmatch, character);
        Game.SwipesManager.UnmatchCharacterIfAlreadyMatched(characterId);
        WindStoryBack(character);
        if (_data.chatStates.Remove(characterId, out var chat))
        {
            chat.Reset();
            _data.unmatchedStates[characterId] = chat;
        }
        NotifyStatusChanged();
        Game.Player.UnmatchOnboardingCompleted = true;
        character.Unload(CharacterUsageReference);
    }

    public void ResetChatHistory(string characterId)
    {
        if (_characters.GetCharInfoById(characterId) is not { } character || !Pointer.MayTake())
            return;

        OnBeforeStoryReset.RaiseGuarded(character);
        var chapters = HistoryOf(character).GetPlayedChaptersCount();
        Report(EventNames.ChatHistoryReset, character, (ParameterNames.ChapterNumber, chapters));
        WindStoryBack(character);
        Find(character)?.ResetForChatReset();
        NotifyStatusChanged();
        OnStoryReset.RaiseGuarded(character);
    }

    static void WindStoryBack(CharacterInfo character)
    {
        HistoryOf(character).ResetHistory();
        Game.CutsceneManager.ResetCutscenes(character.GroupId);
    }

    void Report(string name, CharacterInfo character, params EventParameter[] more) => Game.AnalyticsController.SendEvent(name,
    [
        (ParameterNames.CharacterId, character.Id),
        (ParameterNames.GroupId, character.GroupId),
        .. more,
        (ParameterNames.SessionNumber, GetCurrentSessionNumber(character)),
        (ParameterNames.State, GetCharacterState(character).ToString().ToLowerInvariant()),
    ]);
}
