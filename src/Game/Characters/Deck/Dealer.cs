namespace Velvetine;

/// <summary>
/// Decides which card comes next: a run of stubs, who can't be matched, then somebody who can, now and then a special
/// character before that, and a mechanic's card or a blind date in the middle of the run.
/// </summary>
public sealed class Dealer(SwipesManager deck, CharactersStoreData data, GameBalance balance, SwipeableMechanicsManager mechanics)
{
    const int FirstLaunchStep = -1;

    readonly SwipesConfig _config = balance.SwipesConfig;
    readonly ISwipesCardManager[] _mechanicsRing =
        [.. mechanics.GetManagers().OrderByDescending(manager => mechanics.GetPriority(manager.GetSwipesCardManagerId()))];

    bool _hasDealtBlindDate;
    int _stubsInRun;

    /// <summary>True for the whole run of the game in which a new player started.</summary>
    public bool IsFirstLaunch { get; } = data.charStates.Count == 0;

    static Gender PreferredGender => Game.Player.PreferredGender;

    static bool LikesBoth => PreferredGender is Gender.None or Gender.Everyone;

    bool IsMiddleStubNow => data.StubsReceived == _stubsInRun / 2;

    /// <summary>Deals one card to the back of the queue; null when there is nobody left.</summary>
    public ISwipeableObject? AddCharacterToPool()
    {
        var followsSpecial = deck.GetLastCharacter() is { IsSpecial: true };
        var isPlayable = followsSpecial || IsNextCharacterPlayable();
        var gender = GetNextGender(isPlayable);
        var special = isPlayable && !followsSpecial
            ? TryAddSpecialCharacter(CharacterType.Epic, gender) ?? TryAddSpecialCharacter(CharacterType.Premium, gender)
            : null;
        return special ?? (IsMiddleStubNow ? TryAddAdvancedCard() : null)
            ?? DealByWeight(FindCandidates(isPlayable, gender));
    }

    /// <summary>Deals that very card, or the next one if the queue refuses it.</summary>
    public void DealOrReplace(CharacterInfo character)
    {
        if (!deck.AddCharacterToQueue(character))
            AddCharacterToPool();
    }

    /// <summary>Deals until that many common cards are queued; whatever else is dealt on the way comes on top.</summary>
    public void AddCharacters(int commonCharactersTargetCount) =>
        DealUntil(() => deck.GetCommonCharactersInQueueCount() >= commonCharactersTargetCount);

    /// <summary>Deals until that many cards of any kind are queued.</summary>
    public void FillUp(int cardsCount) => DealUntil(() => deck.GetCharactersInQueueCount() >= cardsCount);

    /// <summary>Counts the disliked common characters too, because they return when the pool runs short.</summary>
    public bool IsNumbersOfCharactersAvailable(int number) =>
        GetAvailableCharactersToAdd().Count + GetDislikedCharacters(CharacterType.Common).Count >= number;

    /// <summary>Replaces the queue with as many common cards, for a player whose preferences have changed.</summary>
    public void TakeAnotherCards()
    {
        if (!deck.IsAnyCharsInQueue())
            return;

        var target = deck.GetCommonCharactersInQueueCount();
        deck.ReturnCardsToPool();
        AddCharacters(target);
        deck.RestoreTimer.StartIfDeckIsEmpty();
        var count = deck.GetCommonCharactersInQueueCount();
        if (count < target)
        {
            Tessel.LogError(
                $"TakeAnotherCards failed, AddCharacterToPool has added nothing, currentCount = {count}, targetCount = {target}",
                SwipesManager.LogChannel);
        }
    }

    internal void InitOnStart()
    {
        _stubsInRun = _config.CalculateNextStubsCount(deck.MatchedCharactersCount);
        if (IsFirstLaunch)
            data.PremiumCharacterDropChanceStep = data.LegendaryCharacterDropChanceStep = FirstLaunchStep;
    }

    internal void DealStartDeck()
    {
        data.dailyCharReceivingDate = Game.TimeManager.Now;

        var start = balance.StartCharactersDeck;
        var ids = start.GetStartList(PreferredGender);
        foreach (var character in (ids ?? []).Select(balance.Characters.GetCharInfoById).OfType<CharacterInfo>())
        {
            DealOrReplace(character);
            if (!start.isNoNeedToSpendSwipesOnTheStartingDeck)
                data.addedFreeSwipesTodayCounter++;
        }
        if (ids is null)
        {
            Tessel.LogError(
                $"Something went wrong, the start list does not exist for gender:{PreferredGender}", SwipesManager.LogChannel);
            AddCharacterToPool();
        }
        data.isSwipesStartDeckLoaded = true;
    }

    void DealUntil(Func<bool> isEnough)
    {
        while (!isEnough() && IsNumbersOfCharactersAvailable(1) && AddCharacterToPool() != null)
        {
        }
    }

    /// <summary>Counts one more stub, unless the run is over and a playable card is due.</summary>
    bool IsNextCharacterPlayable()
    {
        if (data.StubsReceived < _stubsInRun || !deck.IsAnyQuestChatsAvailable())
        {
            data.StubsReceived++;
            return false;
        }

        data.StubsReceived = 0;
        _stubsInRun = _config.CalculateNextStubsCount(deck.MatchedCharactersCount);
        return true;
    }

    Gender GetNextGender(bool isPlayable)
    {
        if (LikesBoth)
            return Rng.Value < 0.5f ? Gender.Male : Gender.Female;
        return Rng.Value <= _config.ChanceOf(PreferredGender, isPlayable) ? PreferredGender : SwitchGender(PreferredGender);
    }

    /// <summary>Gives up one wish after the other. Somebody who is listed twice has two chances.</summary>
    List<CharacterInfo> FindCandidates(bool isPlayable, Gender gender)
    {
        var candidates = GetFilteredCharacters(isPlayable, gender);
        if (candidates.Count <= 1)
        {
            ReturnDislikedCharactersToPool(CharacterType.Common);
            candidates.AddRange(GetFilteredCharacters(isPlayable, gender));
        }
        if (candidates.Count <= 1)
            candidates.AddRange(GetFilteredCharacters(isPlayable, gender, withDislikedBlindDates: true));

        var isGenderCertain = _config.ChanceOf(gender, isPlayable) >= 1;
        if (candidates.Count == 0 && (LikesBoth || !isGenderCertain))
            candidates = GetFilteredCharacters(isPlayable, SwitchGender(gender));
        if (candidates.Count == 0 && isGenderCertain)
            candidates = GetFilteredCharacters(!isPlayable, gender);
        return candidates.Count > 0 ? candidates : GetAvailableCharactersToAdd();
    }

    List<CharacterInfo> GetFilteredCharacters(bool isPlayable, Gender gender, bool withDislikedBlindDates = false) =>
        GetAvailableCharactersToAdd(withDislikedBlindDates).FindAll(character =>
            character.IsCommon && IsOf(gender, character) && character.IsWelcome
            && deck.IsCharCanBeMatched(character) == isPlayable);

    List<CharacterInfo> GetAvailableCharactersToAdd(bool withDislikedBlindDates = false) =>
        GetAvailableCharacters(withDislikedBlindDates).FindAll(character => character.IsCommon || !IsFirstLaunch);

    /// <summary>Leaves out whatever the queue would refuse.</summary>
    List<CharacterInfo> GetAvailableCharacters(bool withDislikedBlindDates = false)
    {
        var pool = withDislikedBlindDates
            ? deck.GetCharacters(CharacterState.InPool, CharacterState.SecondaryPool, CharacterState.BlindDateDisliked)
            : deck.GetCharacters(CharacterState.InPool, CharacterState.SecondaryPool);
        return pool.FindAll(character => !deck.ShouldCharacterBeHidden(character) && !deck.IsCharacterInQueue(character)
            && !Game.BankController.IsCharacterOrdered(character.Id));
    }

    List<CharacterInfo> GetDislikedCharacters(CharacterType type) =>
        deck.GetCharacters(CharacterState.Disliked).FindAll(character => character.CharacterType == type);

    void ReturnDislikedCharactersToPool(CharacterType type) =>
        GetDislikedCharacters(type).ForEach(character => deck.Move(character.Id, CharacterState.SecondaryPool));

    ISwipeableObject? TryAddSpecialCharacter(CharacterType type, Gender gender)
    {
        var candidates = GetAvailableSpecialCharacters(type, gender);
        if (candidates.Count == 0)
        {
            ReturnDislikedCharactersToPool(type);
            candidates = GetAvailableSpecialCharacters(type, gender);
        }
        if (candidates.Count == 0)
            return null;

        var epicChances = CharacterSale.Epic.IsRunning
            ? _config.LiveOpsEpicCharacterDropChances
            : _config.EpicCharacterDropChances;
        var isDue = type == CharacterType.Epic
            ? Roll(ref data.LegendaryCharacterDropChanceStep, epicChances, _config.EpicCharacterFirstLaunchDropChance)
            : Roll(ref data.PremiumCharacterDropChanceStep, _config.PremiumCharacterDropChances,
                _config.PremiumCharacterFirstLaunchDropChance);
        return isDue ? DealByWeight(candidates) : null;
    }

    List<CharacterInfo> GetAvailableSpecialCharacters(CharacterType type, Gender gender) =>
        GetAvailableCharacters().FindAll(character =>
            character.CharacterType == type && character.IsWelcome && deck.IsCharCanBeMatched(character)
            && (PreferredGender == Gender.Everyone || IsOf(gender, character)));

    /// <summary>Each miss moves on in the table of chances, round and round; a hit starts it over.</summary>
    static bool Roll(ref int step, float[] chances, float firstLaunchChance)
    {
        if (step >= chances.Length)
            step = 0;
        var chance = step < 0 ? firstLaunchChance : chances.ElementAtOrDefault(step);
        var isHit = chance > 0 && Rng.Value <= chance;
        step = isHit ? 0 : step + 1;
        return isHit;
    }

    CharacterInfo? DealByWeight(List<CharacterInfo> candidates)
    {
        var chosen = SelectCharacterByWeight(candidates);
        return chosen != null && deck.AddCharacterToQueue(chosen) ? chosen : null;
    }

    CharacterInfo? SelectCharacterByWeight(List<CharacterInfo> candidates)
    {
        foreach (var character in candidates)
        {
            if (character.ProbabilityWeight < 1 || data.charStates[character.Id] != CharacterState.InPool)
                character.ProbabilityWeight = 1;
        }

        // The draw includes both ends, which gives the first candidate one chance more than its weight.
        var draw = Rng.Range(0, candidates.Sum(character => character.ProbabilityWeight) + 1);
        foreach (var character in candidates)
        {
            draw -= character.ProbabilityWeight;
            if (draw <= 0)
                return character;
        }
        return null;
    }

    /// <summary>The mechanics and the blind date take turns, also over several evenings.</summary>
    ISwipeableObject? TryAddAdvancedCard()
    {
        for (var asked = 0; asked <= _mechanicsRing.Length; asked++)
        {
            var mechanic = _mechanicsRing.ElementAtOrDefault(data.nextRingSlot);
            data.nextRingSlot = (data.nextRingSlot + 1) % (_mechanicsRing.Length + 1);
            var card = mechanic is null ? TryAddBlindDate() : TryAddMechanic(mechanic);
            if (card != null)
                return card;
        }
        return null;
    }

    ISwipeableObject? TryAddMechanic(ISwipesCardManager mechanic)
    {
        if (!mechanic.NeedToAddSwipeableCard()
            || mechanics.GetSwipeableObject(mechanic.GetSwipesCardManagerId()) is not { } card || !deck.AddCharacterToQueue(card))
            return null;

        mechanic.SwipeableCardAdded();
        return card;
    }

    /// <summary>At most one for each start of the game.</summary>
    bool IsBlindDateNow()
    {
        data.blindDatesOnOtherDays.TurnTo(Game.TimeManager.Today, ref data.lastBlindDateTime, ref data.BlindDateTodayQuantity);
        return !_hasDealtBlindDate && data.BlindDateTodayQuantity < _config.BlindDateDailyLimit
            && Rng.Value < _config.BlindDateDropChance;
    }

    /// <summary>A second chance for somebody whom the player has turned down.</summary>
    CharacterInfo? TryAddBlindDate()
    {
        if (!IsBlindDateNow())
            return null;

        var date = deck.GetCharacters(CharacterState.Disliked, CharacterState.SecondaryPool)
            .FindAll(character => character.IsCommon && character.IsWelcome
                && deck.IsCharCanBeMatched(character) && !deck.HasMatchesData(character.Id)
                && (PreferredGender == Gender.Everyone ? Rng.Value < 0.5f : IsOf(PreferredGender, character)))
            .GetRandomElement();
        if (date is null || deck.GetPassiveTwins(date).Exists(deck.IsCharacterInQueue)
            || !deck.AddCharacterToQueue(date, isBlindDate: true))
            return null;

        _hasDealtBlindDate = true;
        data.BlindDateTodayQuantity++;
        return date;
    }

    static Gender SwitchGender(Gender gender) => gender == Gender.Male ? Gender.Female : Gender.Male;

    static bool IsOf(Gender gender, CharacterInfo character) =>
        character.SexTag == (gender == Gender.Male ? SexTags.Male : SexTags.Female);
}
