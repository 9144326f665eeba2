namespace Velvetine;

/// <summary>The swipe screen: one card for each of the deck's queue, or the offer of more when that is empty.</summary>
public sealed class CharacterChooserTab : BaseTab
{
    /// <summary>How full unlimited swipes keep the deck.</summary>
    const int TotalCardsInTheDeck = 5;

    public static readonly Insets CardMargins = new(Look.Margin, Look.ContentTop, Look.Margin, 54);

    readonly Game _game = Game.Instance;
    readonly List<CardSwiper> _cards = [];
    readonly Node _stack, _morePanel;
    readonly Node[] _edges;
    CardSwiper? _reportedCard;
    CharacterInfo? _pendingMatch;
    bool _isChangingDeck;

    public CharacterChooserTab()
    {
        var onboarding = new CharacterChooserTabOnboarding(this);
        Children = [
            onboarding.Fade,
            .. _edges = [Edge(depth: 1, alpha: 0.55f), Edge(depth: 2, alpha: 0.28f)],
            _morePanel = new MoreCardHandler().Fill(CardMargins).Hidden(),
            _stack = new Node().Fill(CardMargins),
            new IconsPlate().Fill(CardMargins),
            onboarding,
        ];
    }

    public event Action? OnCardSwiped;

    /// <summary>A new card is on top and has loaded.</summary>
    public event Action? OnNextCardShown;

    /// <summary>Null while the deck is empty. A card that is flying off no longer counts.</summary>
    public CardSwiper? CurrentCard => _cards.FirstOrDefault();

    static SwipesManager Deck => Game.SwipesManager;

    static bool HasFreeSwipes => Game.UnlimitedSwipesManager.HasFreeSwipes();

    public override void OnTabFocusEnter()
    {
        base.OnTabFocusEnter();
        UpdateCards();
    }

    protected override void OnEnable()
    {
        Deck.OnCharacterAddedToQueue += UpdateCards;
        Deck.OnCharacterQueueChanged += UpdateCards;
        Game.GameBalance.Characters.OnCharactersListChanged += UpdateCards;
        Game.UnlimitedSwipesManager.OnUnlimitedSwipesPurchased += UpdateCards;
        Game.EpicCharactersManager.OnEpicCharacterStatusChanged += CloseOfferIfPending;
        UpdateCards();
    }

    protected override void OnDisable()
    {
        Deck.OnCharacterAddedToQueue -= UpdateCards;
        Deck.OnCharacterQueueChanged -= UpdateCards;
        Game.GameBalance.Characters.OnCharactersListChanged -= UpdateCards;
        Game.UnlimitedSwipesManager.OnUnlimitedSwipesPurchased -= UpdateCards;
        Game.EpicCharactersManager.OnEpicCharacterStatusChanged -= CloseOfferIfPending;
    }

    /// <summary>The rim of a card further down, which shows how thick the deck is.</summary>
    static Shape Edge(int depth, float alpha) => new Shape(Look.Paper.WithAlpha(alpha), Look.CardCorner)
        .DockBottom(CardMargins.Bottom - 16 * depth, Look.Margin + 32 * depth).Sized(height: 2 * Look.CardCorner);

    void CloseOfferIfPending(EpicCharacterStatusChangedData change)
    {
        if (change.IsPending)
            Game.ScreenManager.CloseScreenIfExists<EpicCharacterOfferScreen>();
    }

    void UpdateCards()
    {
        if (_isChangingDeck)
            return;

        if (HasFreeSwipes && Deck.IsSwipesStartDeckLoaded)
            ChangeDeck(() => Deck.Dealer.FillUp(TotalCardsInTheDeck));
        MatchCardsToQueue();

        _stack.Interactable = _pendingMatch is null;
        _morePanel.IsActive = _cards.Count == 0 && !HasFreeSwipes && Deck.IsSwipesStartDeckLoaded;
        for (var i = 0; i < _edges.Length; i++)
            _edges[i].IsActive = _cards.Count > i + 1;
        if (CurrentCard is { State: LoadingState.Ready } current)
            ReportIfNewOnTop(current);
    }

    /// <summary>The deck's events would re-enter the update halfway through its change.</summary>
    void ChangeDeck(Action change)
    {
        _isChangingDeck = true;
        Log.Guard(change);
        _isChangingDeck = false;
    }

    void MatchCardsToQueue()
    {
        var queue = Deck.GetCharsInQueue();
        foreach (var card in _cards.Where(card => !queue.Contains(card.Info) || HasChangedKind(card)))
        {
            card.Info.Unload(SwipesManager.CharacterUsageReference);
            card.Destroy();
        }

        var cards = queue.ConvertAll(info => _cards.Find(card => card.Info == info && card.Exists()) ?? AddCard(info));
        _cards.Clear();
        _cards.AddRange(cards);

        // From the bottom up, which leaves the flying cards above them all.
        for (var i = cards.Count - 1; i >= 0; i--)
        {
            var (card, place) = (cards[i], cards.Count - 1 - i);
            if (card.SiblingIndex != place)
                card.SiblingIndex = place;
            card.IsActive = i == 0 || (i == 1 && card.IsActive);
            card.Interactable = i == 0;
            card.ShowSwipeBack();
        }
        if (_stack.Children.Count == cards.Count)
            ShowSecondCard();
    }

    /// <summary>A card's first drawing takes long, so it waits until none is flying, or until it could be seen.</summary>
    void ShowSecondCard() => _cards.ElementAtOrDefault(1)?.IsActive = true;

    static bool HasChangedKind(CardSwiper card) => card.IsBlindDate != Deck.IsBlindDateByCharId(card.Info.Id);

    CardSwiper AddCard(ISwipeableObject info)
    {
        var card = _stack.Insert(0, new CardSwiper(info).Hidden());
        card.OnReady += ReportIfNewOnTop;
        card.OnDragBegin += ShowSecondCard;
        card.OnChoose += ApplyChoice;
        card.OnChooseComplete += FinishFlight;
        return card;
    }

    void ReportIfNewOnTop(CardSwiper card)
    {
        if (card != CurrentCard || card == _reportedCard)
            return;

        _reportedCard = card;
        Game.AnalyticsController.SendEvent(
            EventNames.CharacterView, AnalyticsController.CreateCharacterEventParameters(card.Info));
        OnNextCardShown?.Invoke();
    }

    void ApplyChoice(CardSwiper card, CardChoose choose)
    {
        _cards.Remove(card);
        ChangeDeck(choose == CardChoose.Approve ? () => Like(card.Info) : () => Dislike(card.Info));
        OnCardSwiped?.Invoke();
        UpdateCards();
    }

    void Like(ISwipeableObject card)
    {
        Deck.TryLikeCurrentCharacter();
        card.Unload(SwipesManager.CharacterUsageReference);
        if (Deck.IsMatched(card))
            _pendingMatch = card as CharacterInfo;
    }

    /// <summary>The last disliked card stays loaded, for a swipe-back.</summary>
    static void Dislike(ISwipeableObject card)
    {
        Deck.SwipeBackInfo?.Unload(SwipesManager.CharacterUsageReference);
        Deck.DislikeCharacter(card);
    }

    /// <summary>The match is shown also when this tab has been left in mid-flight.</summary>
    void FinishFlight(CardSwiper card)
    {
        card.Destroy();
        ShowSecondCard();
        if (_pendingMatch is not { } match || match != card.Info || _game.IsDestroyed)
            return;

        _pendingMatch = null;
        _stack.Interactable = true;
        Game.ScreenManager.Show(MatchScreen.For(match));
        Deck.SendMatchCharacterEvent(match, (ParameterNames.MatchType, "free"));
    }
}
