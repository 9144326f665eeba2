namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class LanguageChangeProposalManagerData
{
    /// <summary>Swiped or matched, in any language.</summary>
    public readonly HashSet<string> seenCharacters = [];

    /// <summary>Those of them who had no story where they were seen, and are still new where they have one.</summary>
    public readonly HashSet<string> seenWithoutStory = [];

    public bool haveSeenLanguageWindowAfterSwipe;
    public bool dontShowAgain;
}

/// <summary>Proposes English, once, to a player who has seen everybody in another language while English has more.</summary>
public sealed class LanguageChangeProposalManager(Storage storage, GameBalance balance)
{
    const string English = LocalizationUtililty.DefaultLanguageCode;

    static readonly CharacterState[] SeenStates =
        [CharacterState.PendingMatch, CharacterState.Matched, CharacterState.Disliked, CharacterState.SecondaryPool];

    readonly LanguageChangeProposalManagerData _data = storage.GetOrNew<LanguageChangeProposalManagerData>();

    public bool DontShowAgain { get => _data.dontShowAgain; set => _data.dontShowAgain = value; }

    public bool IsPossibleToShowOnCurrentLanguage => !DontShowAgain && CurrentLanguage != English;

    static string CurrentLanguage => BundlePathConstructor.GetLanguageCode();

    public void Init()
    {
        var swipes = Game.SwipesManager;
        swipes.GetCharacters(SeenStates).ForEach(NoteSeen);
        swipes.OnAnyCharacterSwiped += _ => NoteVerdict(swipes.LastShowedCharacter);
        swipes.OnAnyCharacterMatched += NoteVerdict;
    }

    public void SendWindowOpenedAnalytics()
    {
        var english = OfferOf(English);
        Game.AnalyticsController.SendEvent(EventNames.ChangeLanguagePopup,
        [
            .. Counts(OfferOf(CurrentLanguage), ""),
            .. Counts(english, "_en"),
            (ParameterNames.UniquePlayableCharactersCountEn, CountFresh(english)),
        ]);
    }

    void NoteVerdict(ISwipeableObject? card)
    {
        if (card is null || !Game.SwipesManager.TryGetCharacterState(card.Id, out var state) || !SeenStates.Contains(state))
            return;

        NoteSeen(card);
        if (card.IsPlayable)
            _data.seenWithoutStory.Remove(card.Id);
        if (state is CharacterState.PendingMatch or CharacterState.Matched || !ShouldProposeAfterSwipe())
            return;

        Game.ScreenManager.ShowUnasked(CreateProposal, ShouldProposeAfterSwipe);
    }

    LanguageChangeProposalPopup CreateProposal()
    {
        _data.haveSeenLanguageWindowAfterSwipe = true;
        return new LanguageChangeProposalPopup(LanguageChangeProposalPopup.PopupType.Swipes);
    }

    void NoteSeen(ISwipeableObject card)
    {
        if (_data.seenCharacters.Add(card.Id) && !card.IsPlayable)
            _data.seenWithoutStory.Add(card.Id);
    }

    bool ShouldProposeAfterSwipe() =>
        IsPossibleToShowOnCurrentLanguage && !_data.haveSeenLanguageWindowAfterSwipe
        && !OfferOf(CurrentLanguage).HasUnseenCharacters(_data.seenCharacters)
        && CountFresh(OfferOf(English)) > 0;

    int CountFresh(LanguageOffer offer) => offer.CountFresh(_data.seenCharacters.Except(_data.seenWithoutStory).ToHashSet());

    LanguageOffer OfferOf(string language) =>
        new(balance.Characters.GetCharactersManifest(language), Game.SwipesManager.GetMatchesData());

    bool IsPlayedOut(CharacterMatchVO match) =>
        balance.Characters.GetCharInfoById(match.id) is not { } character
        || Game.ChatsManager.GetCharacterState(character) == ChatState.Offline;

    EventParameter[] Counts(LanguageOffer offer, string suffix) =>
    [
        (ParameterNames.TotalCharactersCount + suffix, offer.CharactersCount),
        (ParameterNames.PlayableCharactersCount + suffix, offer.PlayableCount),
        (ParameterNames.MatchedCharactersCount + suffix, offer.Matches.Count),
        (ParameterNames.CompleteCharactersCount + suffix, offer.Matches.Count(IsPlayedOut)),
        (ParameterNames.CharacterGroupsCount + suffix, offer.GroupsCount),
    ];
}
