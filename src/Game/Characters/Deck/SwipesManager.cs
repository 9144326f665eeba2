namespace Velvetine;

/// <summary>The deck: the queue of cards, the player's verdicts on them, and the matches that come of those.</summary>
public sealed partial class SwipesManager : IDisposable
{
    public const string CharacterUsageReference = "SwipesManager.CharacterUsageRef";
    public const string LogChannel = "Swipes Manager";
    const string SwipesSource = "swipes";

    static readonly CharacterState[] StatesOnOffer =
        [CharacterState.InPool, CharacterState.InQueue, CharacterState.Disliked, CharacterState.SecondaryPool];

    readonly CharactersStoreData _data;
    readonly Storage _storage;
    readonly GameBalance _balance;
    readonly ITimeManager _clock;
    readonly CharacterInfoDB _characters;
    readonly SwipeableMechanicsManager _mechanics;
    CharQueue? _lastDisliked;

    public SwipesManager(Storage storage, GameBalance balance, ITimeManager clock, SwipeableMechanicsManager mechanics)
    {
        (_storage, _balance, _clock) = (storage, balance, clock);
        _characters = balance.Characters;
        _mechanics = mechanics;
        _data = storage.GetOrNew<CharactersStoreData>();
        Dealer = new Dealer(this, _data, balance, mechanics);
        RestoreTimer = new SwipeRestoreTimer(this, _data, balance.SwipesConfig);
    }

    /// <summary>True for a like.</summary>
    public event Action<bool>? OnAnyCharacterSwiped;
    public event Action? OnCharacterAddedToQueue;

    /// <summary>A card moved to the front, lost its blind-date mark, or left without a swipe.</summary>
    public event Action? OnCharacterQueueChanged;

    /// <summary>For statistics; no currency changes.</summary>
    public event Action<CurrencyType, int, PurchaseSourceInfo>? OnSwipeSpent;

    public Dealer Dealer { get; }
    public SwipeRestoreTimer RestoreTimer { get; }

    /// <summary>The card that got the last verdict.</summary>
    public ISwipeableObject? LastShowedCharacter { get; private set; }

    /// <summary>The card disliked last, until it is brought back, dealt again, matched or ordered.</summary>
    public ISwipeableObject? SwipeBackInfo => _lastDisliked is { } card ? GetSwipeableInfoById(card.Id) : null;

    /// <summary>Holds from the start until the player has come to the end of the deck a second time.</summary>
    public bool IsEmptyForTheFirstTime => _data.timesEmptied <= 1;

    public bool IsSwipesStartDeckLoaded => _data.isSwipesStartDeckLoaded;

    public void InitOnStart()
    {
        if (!Dealer.IsFirstLaunch && Game.Player.WelcomeBonusCollected)
            _data.isSwipesStartDeckLoaded = true;
        RebuildStates();
        Dealer.InitOnStart();
        RestoreTimer.InitOnStart();

        _characters.OnCharactersListChanged += FollowCharactersList;
        Game.Player.OnPreferredGenderChanged += _ => Dealer.TakeAnotherCards();
        Game.Player.OnLgbtStatusChanged += Dealer.TakeAnotherCards;
        Game.ServiceInitializeAnnouncer.AddEventListener<PremiumCharactersManager>(
            premium => premium.OnPremiumCharacterStatusChanged += GrantPremiumCharacter);
        Game.ServiceInitializeAnnouncer.AddEventListener<EpicCharactersManager>(
            epic => epic.OnEpicCharacterStatusChanged += FollowEpicCharacter);
    }

    public void Dispose() => _characters.OnCharactersListChanged -= FollowCharactersList;

    /// <summary>Deals the start deck.</summary>
    public void FirstTimeLoad()
    {
        RestoreTimer.RollDayOver();
        Dealer.DealStartDeck();
    }

    public void UpdateTimers()
    {
        ExpirePendingMatches();
        RestoreTimer.Update();
    }

    public ISwipeableObject? GetSwipeableInfoById(string id) =>
        _characters.GetCharInfoById(id) ?? _mechanics.GetSwipeableObject(id);

    /// <summary>The front card first.</summary>
    public List<ISwipeableObject> GetCharsInQueue() =>
        [.. _data.charQueue.Select(card => GetSwipeableInfoById(card.Id)).OfType<ISwipeableObject>()];

    /// <summary>The front card; null when the queue is empty.</summary>
    public ISwipeableObject? GetCurrentCharacter() => GetCharsInQueue().FirstOrDefault();

    public bool IsCharacterInQueue(ISwipeableObject card) => FindInQueue(card.Id) != null;

    public int GetCharactersInQueueCount() => GetCharsInQueue().Count;

    public bool IsAnyCharsInQueue() => GetCharactersInQueueCount() > 0;

    public int GetCommonCharactersInQueueCount() =>
        _data.charQueue.Count(card => !card.IsBlindDate && _characters.GetCharInfoById(card.Id) is { IsCommon: true });

    /// <summary>Null when the queue is empty or ends with a mechanic's card.</summary>
    public CharacterInfo? GetLastCharacter() => _characters.GetCharInfoById(_data.charQueue.LastOrDefault()?.Id);

    public bool TryGetCharacterState(string characterId, out CharacterState state)
    {
        state = CharacterState.InPool;
        return _characters.IsCharacterExist(characterId) && _data.charStates.TryGetValue(characterId, out state);
    }

    /// <summary>The characters of the current language that are in one of these states.</summary>
    public List<CharacterInfo> GetCharacters(params CharacterState[] states) =>
    [
        .. _data.charStates.Where(entry => states.Contains(entry.Value))
            .Select(entry => _characters.GetCharInfoById(entry.Key)).OfType<CharacterInfo>(),
    ];

    /// <summary>Those with a story who are still unmatched and to the player's taste, the most wanted first.</summary>
    public IEnumerable<CharacterInfo> GetCharactersOnOffer(bool filterByPreferredGender = true) => GetCharacters(StatesOnOffer)
        .Where(character => character.IsPlayable && (!filterByPreferredGender || character.MatchesPlayerPreference()))
        .OrderByDescending(character => character.Priority);

    /// <summary>The mark outlasts the queue: it holds for a waiting match and for the card last disliked.</summary>
    public bool IsBlindDateByCharId(string id) =>
        _balance.Features.IsEnabled(Feature.BlindDate)
        && (FindPendingMatch(id) ?? FindInQueue(id) ?? _lastDisliked) is { IsBlindDate: true } card && card.Id == id;

    public bool TryLikeCurrentCharacter()
    {
        if (GetCurrentCharacter() is not { } card)
            return false;

        LikeCharacter(card);
        OnAnyCharacterSwiped.RaiseGuarded(true);
        return true;
    }

    /// <summary>A like from the testers' menu, which the deck's screen has to be told of.</summary>
    public bool DebugTryLikeCurrentCharacter()
    {
        var isLiked = TryLikeCurrentCharacter();
        OnCharacterQueueChanged.RaiseGuarded();
        return isLiked;
    }

    public void LikeCharacter(ISwipeableObject card)
    {
        SendLikeCharacterEvent(card);
        LikeCharacter(card, SwipesSource); // while still queued, so that the match inherits a blind-date mark
        RemoveCharacterFromQueue(card.Id);
        AnnounceSpentSwipe(card);
    }

    public void DislikeCharacter(ISwipeableObject card)
    {
        ReportVerdict(card, EventNames.DislikeCharacter, "dislike");
        if (Move(card.Id, IsBlindDateByCharId(card.Id) ? CharacterState.BlindDateDisliked : CharacterState.Disliked))
            _lastDisliked = FindInQueue(card.Id) ?? new() { Id = card.Id };
        RemoveCharacterFromQueue(card.Id);
        LastShowedCharacter = card;
        OnAnyCharacterSwiped.RaiseGuarded(false);
        AnnounceSpentSwipe(card);
    }

    public void SendLikeCharacterEvent(ISwipeableObject card) => ReportVerdict(card, EventNames.LikeCharacter, "like");

    /// <summary>False for a card that is hidden, already queued or matched.</summary>
    public bool AddCharacterToQueue(ISwipeableObject card, bool isBlindDate = false)
    {
        if (RefusesAsHidden(card) || IsCharacterInQueue(card))
            return false;

        RestoreTimer.RollDayOver();
        return Enqueue(_data.charQueue.Count, card, isBlindDate);
    }

    public void AddCharacterToTopQueue(ISwipeableObject card, bool isSaveBlindDate)
    {
        if (RefusesAsHidden(card))
            return;

        var isBlindDate = isSaveBlindDate && IsBlindDateByCharId(card.Id);
        if (FindInQueue(card.Id) is not { } queued)
        {
            Enqueue(0, card, isBlindDate);
        }
        else if (queued.IsBlindDate || queued != _data.charQueue[0])
        {
            queued.IsBlindDate = isBlindDate;
            _data.charQueue.Remove(queued);
            _data.charQueue.Insert(0, queued);
            OnCharacterQueueChanged.RaiseGuarded();
        }
    }

    /// <summary>Takes a card out of the queue without a verdict, as while its purchase is pending.</summary>
    public void WithdrawCard(string characterId)
    {
        RemoveCharacterFromQueue(characterId);
        OnCharacterQueueChanged.RaiseGuarded();
    }

    internal void ReturnCardsToPool()
    {
        foreach (var card in _data.charQueue)
            Move(card.Id, CharacterState.InPool);
        _data.charQueue.Clear();
        OnCharacterQueueChanged.RaiseGuarded();
    }

    /// <summary>
    /// The only way from state to state, so that nobody is in two places. False for somebody matched who would be dealt or
    /// turned down: a match ends only with its time, or by an unmatch.
    /// </summary>
    internal bool Move(string id, CharacterState to)
    {
        var isMatched = _data.charStates.GetValueOrDefault(id) is CharacterState.PendingMatch or CharacterState.Matched;
        if (isMatched && to is CharacterState.InQueue or CharacterState.Disliked or CharacterState.BlindDateDisliked)
            return false;

        _data.charStates[id] = to;
        var endsDislike =
            to is CharacterState.InPool or CharacterState.InQueue or CharacterState.PendingMatch or CharacterState.Matched;
        if (endsDislike && _lastDisliked?.Id == id)
            _lastDisliked = null;
        if (to != CharacterState.PendingMatch && _characters.GetCharInfoById(id) is { } character && IsPendingMatch(character))
            RemovePendingMatch(id);
        if (to == CharacterState.Matched && FindInQueue(id) != null) // a verdict takes its card out by itself
            WithdrawCard(id);
        return true;
    }

    CharQueue? FindInQueue(string id) => _data.charQueue.Find(card => card.Id == id);

    /// <summary>Refuses whoever is matched or about to be paid for.</summary>
    bool Enqueue(int index, ISwipeableObject card, bool isBlindDate)
    {
        if (Game.BankController.IsCharacterOrdered(card.Id) || !Move(card.Id, CharacterState.InQueue))
            return false;

        _data.charQueue.Insert(index, new CharQueue { Id = card.Id, IsBlindDate = isBlindDate });
        OnCharacterAddedToQueue.RaiseGuarded();
        return true;
    }

    void RemoveCharacterFromQueue(string id)
    {
        if (_data.charQueue.RemoveAll(card => card.Id == id) > 0 && !IsAnyCharsInQueue())
            _data.timesEmptied++;
        RestoreTimer.StartIfDeckIsEmpty();
    }

    bool RefusesAsHidden(ISwipeableObject card)
    {
        var isHidden = ShouldCharacterBeHidden(card);
        if (isHidden)
            Tessel.LogError($"Character {card.Id} should be hidden", LogChannel);
        return isHidden;
    }

    void ReportVerdict(ISwipeableObject card, string eventName, string blindDateAction)
    {
        Game.AnalyticsController.SendEvent(eventName, AnalyticsController.CreateCharacterEventParameters(card));
        if (IsBlindDateByCharId(card.Id))
            Game.AnalyticsController.SendEvent(EventNames.BlindDateSwipe, ParameterNames.Action, blindDateAction);
    }

    void AnnounceSpentSwipe(ISwipeableObject card)
    {
        if (card is CharacterInfo)
            OnSwipeSpent.RaiseGuarded(CurrencyType.Swipes, 1, PurchaseSourceInfo.For(SwipesSource, card));
    }

    /// <summary>A character that the language lacks keeps its state, and so returns to the queue when it is back.</summary>
    void FollowCharactersList()
    {
        var anyLeft = _data.charQueue.RemoveAll(card => GetSwipeableInfoById(card.Id) is null) > 0;
        RebuildStates();
        FindCardless().ForEach(Dealer.DealOrReplace);
        if (anyLeft)
            RestoreTimer.StartIfDeckIsEmpty();
    }

    List<CharacterInfo> FindCardless() =>
        GetCharacters(CharacterState.InQueue).FindAll(character => !IsCharacterInQueue(character));

    void RebuildStates()
    {
        foreach (var character in _characters.AllCharInfos())
            _data.charStates.TryAdd(character.Id, CharacterState.InPool);
        RebuildPassiveTwins();
    }
}
