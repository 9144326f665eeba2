namespace Velvetine;

/// <summary>Where a premium character was unlocked.</summary>
public enum PremiumCharacterMatchSource { DECK, STORE, CHAT_SCREEN }

// A like becomes a pending match, and that a chat. Characters who share a story are twins: only one of them can be matched.
public sealed partial class SwipesManager
{
    readonly HashSet<string> _passiveTwins = [];

    /// <summary>A like has made a match. Its card is still in the queue.</summary>
    public event Action<CharacterInfo>? NewMatchOpened;
    public event Action<ISwipeableObject>? OnAnyCharacterMatched;
    public event Action? OnPendingMatchesNumChanged;
    public event Action<ISwipeableObject?>? OnPendingMatchesListChanged;
    public event Action? OnSendMatchCharacterEvent;

    /// <summary>Pending and completed ones.</summary>
    public int MatchedCharactersCount => MatchedCharacters.Count;

    List<CharacterInfo> MatchedCharacters => GetCharacters(CharacterState.PendingMatch, CharacterState.Matched);

    /// <summary>Matched, but the conversation has yet to begin.</summary>
    public bool IsMatched(ISwipeableObject card) => _data.charStates.GetValueOrDefault(card.Id) == CharacterState.PendingMatch;

    public bool IsMatchCompleted(ISwipeableObject card) => _data.charStates.GetValueOrDefault(card.Id) == CharacterState.Matched;

    public bool IsPendingMatch(CharacterInfo character) => FindPendingMatch(character.Id) != null;

    /// <summary>The oldest first.</summary>
    public IEnumerable<(CharacterInfo Character, PendingMatch Match)> GetPendingMatches()
    {
        foreach (var match in _data.pendingMatches.ToArray())
        {
            if (_characters.GetCharInfoById(match.Id) is { IsDummy: false } character)
                yield return (character, new PendingMatch(match.Limited, EndOf(match)));
        }
    }

    public int GetPendingMatchesNumber() => GetPendingMatches().Count();

    public bool IsAnyPendingMatches() => GetPendingMatches().Any();

    public bool IsAnyActiveMatches() =>
        IsAnyPendingMatches() || GetCharacters(CharacterState.Matched).Any(match => !match.IsDummy);

    public bool IsAnyQuestChatsAvailable() => _characters.AllCharInfos().Any(IsCharCanBeMatched);

    /// <summary>Whether anybody with a free story and to the player's taste is unmatched. All others on the cards only pass by.</summary>
    public bool IsAnybodyLeftToMeet() => _characters.AllCharInfos().Any(character => character.IsCommon
        && (character.MatchesPlayerPreference() || Game.Player.PreferredGender == Gender.None) && IsCharCanBeMatched(character));

    public bool IsCharCanBeMatched(ISwipeableObject card) =>
        card.IsPlayable && MatchedCharacters.All(match => match.GroupId != card.GroupId) && !HasBlindTwinInQueue(card);

    public bool IsPassiveTwin(string id) => _passiveTwins.Contains(id);

    public bool ShouldCharacterBeHidden(ISwipeableObject card) => card.IsPremium && IsPassiveTwin(card.Id);

    public List<CharacterInfo> GetPassiveTwins(CharacterInfo character) =>
        [.. _characters.AllCharInfos().Where(twin => twin.IsPlayable && twin.GroupId == character.GroupId && twin != character)];

    /// <summary>Everybody with a story whose match was ever completed.</summary>
    public List<CharacterMatchVO> GetMatchesData() => _data.firstMatchesData ??= [];

    public bool HasMatchesData(string characterId) => GetMatchesData().Exists(match => match.id == characterId);

    public void EnsureMatchesDataExists(CharacterInfo character)
    {
        var match = new CharacterMatchVO
        {
            id = character.Id,
            groupId = character.GroupId,
            characterType = character.CharacterType,
        };
        if (!HasMatchesData(character.Id))
            GetMatchesData().Add(match);
        _passiveTwins.UnionWith(GetPassiveTwins(character).Select(twin => twin.Id));
    }

    public void RemoveFirstMatchesData(string characterId)
    {
        GetMatchesData().RemoveAll(match => match.id == characterId);
        RebuildPassiveTwins();
    }

    /// <summary>The verdict alone, without analytics and without touching the queue.</summary>
    public void LikeCharacter(ISwipeableObject card, string matchSource)
    {
        if (card is CharacterInfo character && IsCharCanBeMatched(character))
            Match(character, matchSource);
        else
            Move(card.Id, CharacterState.Disliked);
        LastShowedCharacter = card;
    }

    /// <summary>Gives the character a chat, whatever its state was.</summary>
    public void CompleteMatch(CharacterInfo character)
    {
        character.Unload(CharacterUsageReference);
        Move(character.Id, CharacterState.Matched);
        if (character.HasGroupId)
            EnsureMatchesDataExists(character);
        Game.ChatsManager.AddNewChat(character);
    }

    /// <summary>Older versions could put matches back into the deck, and lose cards.</summary>
    internal void RepairStates(IEnumerable<string> chats)
    {
        foreach (var match in _data.pendingMatches)
        {
            Move(match.Id, CharacterState.PendingMatch);
            WithdrawCard(match.Id);
        }
        foreach (var id in chats)
            Move(id, CharacterState.Matched);
        FindCardless().ForEach(character => Move(character.Id, CharacterState.InPool));
    }

    public void RemovePendingMatch(string characterId)
    {
        _data.pendingMatches.RemoveAll(match => match.Id == characterId);
        AnnouncePendingMatches(_characters.GetCharInfoById(characterId));
    }

    public void UnmatchCharacterIfAlreadyMatched(string characterId)
    {
        if (_data.charStates.GetValueOrDefault(characterId) == CharacterState.Matched)
            Move(characterId, CharacterState.SecondaryPool);
    }

    /// <summary>A premium character was unlocked: the match is complete, and its premium twins leave the queue.</summary>
    public void GrantPremiumCharacter(string characterId, PremiumCharacterMatchSource source)
    {
        if (_characters.GetCharInfoById(characterId) is not { } character)
            return;

        var sourceName = source.ToString().ToLowerInvariant();
        if (!Game.ChatsManager.IsNextSessionPaid(character)) // completing the match would end that wait too
        {
            LikeCharacter(character, sourceName);
            CompleteMatch(character);
        }
        _data.charQueue.RemoveAll(card => _characters.GetCharInfoById(card.Id) is { } twin && ShouldCharacterBeHidden(twin));
        WithdrawCard(characterId);
        SendMatchCharacterEvent(character, (ParameterNames.Source, sourceName), (ParameterNames.MatchType, "free"));
    }

    /// <summary>An epic or ultimate character was bought, which completes the match at once.</summary>
    public void GrantEpicCharacter(string characterId)
    {
        if (_characters.GetCharInfoById(characterId) is not { } character)
            return;

        LikeCharacter(character, SwipesSource);
        WithdrawCard(characterId);
    }

    public void SendMatchCharacterEvent(CharacterInfo character, params IEnumerable<EventParameter> additionalParameters) =>
        ReportMatch(character, additionalParameters).Forget();

    void FollowEpicCharacter(EpicCharacterStatusChangedData change)
    {
        if (!TryGetCharacterState(change.CharacterId, out var state) || !StatesOnOffer.Contains(state))
            return;

        if (change.IsPending)
        {
            Move(change.CharacterId, CharacterState.InPool);
            WithdrawCard(change.CharacterId);
        }
        else
        {
            GrantEpicCharacter(change.CharacterId);
        }
    }

    /// <summary>Somebody who comes with a purchase or a pass may not have been on any screen yet, and so has no name.</summary>
    async Task ReportMatch(CharacterInfo character, IEnumerable<EventParameter> additionalParameters)
    {
        await character.LoadLocalization();
        Game.AnalyticsController.SendEvent(
            EventNames.MatchCharacter, AnalyticsController.CreateCharacterEventParameters(character, additionalParameters));
        OnSendMatchCharacterEvent.RaiseGuarded();
    }

    PendingMatchData? FindPendingMatch(string id) => _data.pendingMatches.Find(match => match.Id == id);

    bool HasBlindTwinInQueue(ISwipeableObject card) => _data.charQueue.Exists(other =>
        other.IsBlindDate && other.Id != card.Id && _characters.GetCharInfoById(other.Id)?.GroupId == card.GroupId);

    void Match(CharacterInfo character, string source)
    {
        AddPendingMatch(character);
        _data.characterMatchSources[character.Id] = source;
        NewMatchOpened.RaiseGuarded(character);
        if (character.IsEpic || character.IsUltimate)
            CompleteMatch(character);
        OnAnyCharacterMatched.RaiseGuarded(character);
    }

    void AddPendingMatch(CharacterInfo character)
    {
        var hours = _balance.GeneralSettings.HoursTillMatchReset;
        var isLimited = hours > 0 && character.IsCommon;
        if (FindPendingMatch(character.Id) is not { } match)
        {
            match = new() { Id = character.Id, Limited = isLimited, IsBlindDate = IsBlindDateByCharId(character.Id) };
            _data.pendingMatches.Add(match);
        }
        match.MatchEndTime = isLimited ? _clock.Now.AddHours(hours) : default;
        Move(character.Id, CharacterState.PendingMatch);
        AnnouncePendingMatches(character);

        // Nobody else with this story could be matched any more.
        if (SwipeBackInfo?.GroupId == character.GroupId)
            _lastDisliked = null;
    }

    void AnnouncePendingMatches(CharacterInfo? changed)
    {
        OnPendingMatchesNumChanged.RaiseGuarded();
        OnPendingMatchesListChanged.RaiseGuarded(changed);
    }

    void ExpirePendingMatches()
    {
        foreach (var match in _data.pendingMatches.FindAll(HasExpired))
            Move(match.Id, CharacterState.InPool);
    }

    bool HasExpired(PendingMatchData match) => match.Limited && EndOf(match) <= _clock.Now;

    DateTime EndOf(PendingMatchData match)
    {
        // Switching the limit off leaves the running ones as they are.
        var hours = _balance.GeneralSettings.HoursTillMatchReset;
        var longest = hours > 0 ? TimeSpan.FromHours(hours) : TimeSpan.MaxValue;
        return Stamps.End(match.MatchEndTime, _clock.Now, longest);
    }

    void RebuildPassiveTwins()
    {
        _passiveTwins.Clear();
        foreach (var character in GetMatchesData().Select(match => _characters.GetCharInfoById(match.id)).OfType<CharacterInfo>())
            _passiveTwins.UnionWith(GetPassiveTwins(character).Select(twin => twin.Id));
    }
}
