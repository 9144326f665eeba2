using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>No card is empty and some multiply the pile, but each new level has a price and only the last one pays out.</summary>
public sealed class RiskFreeLuckyHandManager : MetaGameManager
{
    static readonly Casting Casting =
        new("riskfree_lucky_title", "riskfree_lucky_joke", Stock.Mint, "leilani", Pose.Smile, Backdrop.Place("harbour"))
        {
            Window = BillWindow.Card,
        };

    static readonly MetaGame SafeHands = new("risk_free_lucky_hand", GameEventIds.RiskFreeLuckyHandLiveOps,
        CurrencyType.RiskFreeLuckyToken, "safe", "riskfree_lucky", Casting)
    {
        StartEvent = EventNames.RiskFreeLuckyHandSessionStart,
        FinishEvent = EventNames.RiskFreeLuckyHandSessionFinish,
        Baize = Color.Hex("24498A"),
    };

    readonly RiskFreeLuckyHandConfig _config;
    readonly RiskFreeLuckyHandData _data;

    public RiskFreeLuckyHandManager(Storage storage, GameBalance balance, ITimeManager clock)
        : this(storage, clock, balance.RiskFreeLuckyHandConfig, storage.GetOrNew<RiskFreeLuckyHandData>()) { }

    RiskFreeLuckyHandManager(Storage storage, ITimeManager clock, RiskFreeLuckyHandConfig config, RiskFreeLuckyHandData data)
        : base(storage, clock, SafeHands, config, data) =>
        (_config, _data) = (config, data);

    public override CatalogPlace CatalogPlace => CatalogPlace.RiskFreeLuckyHand;

    /// <summary>A new level waits for its price.</summary>
    public bool IsLocked => IsGameInProgress && Level > 1 && Round == 0 && !_data.isRoundPayed;

    public IEnumerable<int> Multipliers => _config.levels.SelectMany(level => level.rewards)
        .Where(card => card.isMultiplier).Select(card => card.multiplier).Distinct().Order();

    public void Init() => Init<RiskFreeLuckyHandLiveOpsPopup>(Names.RiskFreeLuckyHand, CreatePlate);

    public override MetaGameLobbyScreen ShowLobby() => Game.ScreenManager.Show(new RiskFreeLuckyHandLobbyScreen());

    public int GetContinueGamePrice() => GetCurrentLevelConfig().levelStartPrice;

    public int GetResetGamePrice() => _data.resetCount < _config.freeResetLimit ? 0 : _config.paidResetPrice;

    /// <summary>Draws a round's cards and collects the first, whichever was picked. Empty while no round is due.</summary>
    public List<RiskFreeLuckyHandReward> PlayRound()
    {
        TryPromote();
        if (!IsGameInProgress || IsLocked || IsWon)
            return [];

        _data.currentRound++;
        _data.isRoundPayed = false;
        var cards = GetCurrentLevelConfig().Deal(Round, includeSwipes: !Reward.AreSwipesUnlimited);
        Collect(cards[0]);
        Storage.Save();
        return cards;
    }

    public bool TryContinueGame()
    {
        using var together = Storage.HoldSaves();
        if (!IsLocked || !TrySpend(GetContinueGamePrice()))
            return false;
        _data.isRoundPayed = true;
        return true;
    }

    /// <summary>In place of paying for a level: the pile is thrown away.</summary>
    public bool TryRestartGame()
    {
        using var together = Storage.HoldSaves();
        var price = GetResetGamePrice();
        if (!IsLocked || !Pointer.MayTake() || !TrySpend(price))
            return false;

        SendFinishGameAnalytics(LuckyHandResult.Reset, (ParameterNames.Price, price));
        _data.resetCount++;
        StartGame();
        return true;
    }

    /// <summary>A game with a pile waits in the lobby.</summary>
    public void Leave()
    {
        if (Pile.IsEmpty)
            EndGame(LuckyHandResult.Left);
        else
            SendFinishGameAnalytics(LuckyHandResult.Left);
    }

    protected override MetaGameTableScreen CreateTable() => new RiskFreeLuckyHandGameScreen();

    protected override StoreItem CreateOfferTile(StoreData offer, BankProduct product) =>
        new SimpleMetaGamePurchaseItem(offer, product);

    // A game that was won in time keeps its pile until that is claimed.
    protected override void ForgetEndedRun()
    {
        if (!IsGameInProgress || !IsRunOver || IsWon)
            return;
        _data.droppedGame = new(
            _data.eventExpirationDate, Round, Level, _data.collectedRewards, _data.isRoundPayed, _data.resetCount);
        ResetProgress();
        _data.resetCount = 0;
    }

    protected override void RecallEndedRun()
    {
        base.RecallEndedRun();
        if (IsGameInProgress || _data.droppedGame is not { } game || HasPassed(game.expirationDate))
            return;

        (_data.inProgress, _data.currentRound, _data.currentLevel) = (true, game.round, game.level);
        (_data.collectedRewards, _data.isRoundPayed, _data.resetCount) = (game.pile, game.isRoundPayed, game.resetCount);
        _data.droppedGame = null;
    }

    RiskFreeLuckyHandLevelConfig GetCurrentLevelConfig() => _config.levels[LevelIndex];

    void Collect(RiskFreeLuckyHandReward card)
    {
        if (card.multiplier >= 2 && !Pile.IsEmpty)
            SetPile(Pile.Times(card.multiplier));
        else
            AddNewReward(card.reward);
    }

    PosterPlate CreatePlate()
    {
        var rounds = Ui.Strong().Showing(() => IsGameInProgress ? $"{GetProgress()}/{GetTotalRoundsCount()}" : "");
        return new PosterPlate(Casting, OpenFromPlate, rounds)
        {
            Progress = () => IsGameInProgress ? GetProgress() / (float)GetTotalRoundsCount() : null,
            ButtonKey = () => IsGameInProgress ? "btn_continue" : "liveops_learnmore",
        }.Counting(Events.CountdownToEnd(Kind.EventId));
    }

    void OpenFromPlate()
    {
        if (IsGameInProgress)
            Events.CreateScreen(Kind.EventId);
        else
            Events.ShowPopupOnRequest(Kind.EventId);
    }
}
