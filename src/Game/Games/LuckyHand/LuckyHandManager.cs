using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Push your luck: each card adds to the pile, until the empty one asks for tokens or takes it all.</summary>
public sealed class LuckyHandManager : MetaGameManager, IStartGameProcess
{
    public const string FreeStarterPack = nameof(FreeStarterPack);

    static readonly Casting Casting =
        new("luckyhand_title", "luckyhand_joke", Stock.Blush, "jin", Pose.Flirty, Backdrop.Place("theatre"))
        {
            Window = BillWindow.Card,
        };

    static readonly MetaGame LuckyHand =
        new("lucky_hand", GameEventIds.LuckyHandLiveOps, CurrencyType.LuckyToken, "lucky", "luckyhand", Casting)
        {
            StartEvent = EventNames.LuckyHandSessionStart,
            FinishEvent = EventNames.LuckyHandSessionFinish,
            Baize = Color.Hex("196B5F"),
        };

    readonly LuckyHandConfig _config;
    readonly LuckyHandData _data;

    public LuckyHandManager(Storage storage, GameBalance balance, ITimeManager clock)
        : this(storage, clock, balance.LuckyHandConfig, storage.GetOrNew<LuckyHandData>()) { }

    LuckyHandManager(Storage storage, ITimeManager clock, LuckyHandConfig config, LuckyHandData data)
        : base(storage, clock, LuckyHand, config, data) =>
        (_config, _data) = (config, data);

    public override CatalogPlace CatalogPlace => CatalogPlace.LuckyHand;

    public override bool IsStarterPackCollected => FreePack.IsEmpty || (IsEventActual
        ? _data.earlierFreePacks.Includes(GetEventEndDate(), ref _data.freePackExpirationDate)
        : _data.isFreePackCollected);

    public override bool HasOpenRound => Round > 0 && !_data.isRoundCollected && SavedRound.Count == MetaGame.CardsInRound;

    public override Payout Bonus => new(_data.boxRewards, BoosterUnits.Minutes);

    public string Id => Kind.EventId;

    public bool IsNeedToAwait => IsGameInProgress;

    public Payout FreePack => new(_config.freeOffer.ActualRewards, BoosterUnits.Minutes);

    public int LootBoxesCount => Math.Min(_config.lootBoxesCount, GetAllBoxRewards().Count);

    public int FailurePrice => GetCurrentLevelConfig().failurePrice;

    public IReadOnlyList<LuckyHandRoundSaveData> SavedRound => _data.savedRound ?? [];

    public bool IsWaitingForPayment => HasOpenedEmptyCard && !_data.isRoundPayed;

    /// <summary>Who has paid for another pick must make it.</summary>
    public bool CanClaimAndLeave => IsGameInProgress && !IsWon && !Pile.IsEmpty && !HasOpenedEmptyCard;

    bool HasOpenedEmptyCard => HasOpenRound && SavedRound.Any(card => card.isOpen);

    public void Init()
    {
        Init<LuckyHandLiveOpsPopup>(Names.LuckyHandShowcasePlate, () => EventShowcasePlate.Create(Id, Casting));
        Events.OnEventEnded += OnEventEnded;
    }

    /// <summary>Reopens the table, and ends when the player has left the game's last screen.</summary>
    public async Task StartProcess()
    {
        ContinueGame();
        while (FindOpenScreen() is { } screen)
            await screen.ClosedAsync;
    }

    public override MetaGameLobbyScreen ShowLobby() => Game.ScreenManager.Show(new LuckyHandLobbyScreen());

    public override IEnumerable<StoreItem> CreateOfferTiles() => IsStarterPackCollected
        ? base.CreateOfferTiles()
        : base.CreateOfferTiles().Prepend(new FreeTokenPackItem(_config.freeOffer).Named(FreeStarterPack));

    public Payout CollectFreePack() => IsStarterPackCollected ? Payout.None : FreePack.Grant("free", mark: () =>
    {
        _data.isFreePackCollected = true;
        if (IsEventActual) // a late pack is not the next run's
            _data.earlierFreePacks.TryAdd(GetEventEndDate(), ref _data.freePackExpirationDate);
    });

    public List<Reward> GetAllBoxRewards() => _config.lootBoxRewards.ToList().RemoveSwipesIfNeed();

    public void DealRound()
    {
        if (!IsGameInProgress || HasOpenRound)
            return;

        TryPromote();
        _data.currentRound++;
        _data.isRoundPayed = false;
        _data.isRoundCollected = false;
        _data.savedRound = Enumerable.Range(0, MetaGame.CardsInRound).Select(DrawCard).ToList().Shuffle();
        Storage.Save();
    }

    public void OpenCard(int place)
    {
        if (!HasOpenRound || IsWaitingForPayment)
            return;

        var card = SavedRound[place];
        card.isOpen = true;
        if (!card.IsEmpty)
            Collect(card.reward);
        Storage.Save();
    }

    public bool TryPayForAnotherPick()
    {
        using var together = Storage.HoldSaves();
        if (!IsWaitingForPayment || !TrySpend(FailurePrice))
            return false;
        _data.isRoundPayed = true;
        return true;
    }

    public Payout ClaimAndLeave() => CanClaimAndLeave ? PayOut(Pile, LuckyHandResult.Left) : Payout.None;

    public void ExitGameAndResetProgress()
    {
        if (IsWaitingForPayment && Pointer.MayTake())
            EndGame(LuckyHandResult.Lost);
    }

    protected override bool DoGamesOutliveEvent => true;

    protected override MetaGameTableScreen CreateTable() => new LuckyHandGameScreen();

    protected override StoreItem CreateOfferTile(StoreData offer, BankProduct product) =>
        new LuckyTokenPurchaseStoreItem(offer, product);

    protected override void ResetProgress()
    {
        base.ResetProgress();
        _data.boxRewards = null;
    }

    protected override void ForgetEndedRun()
    {
        if (!IsGameInProgress && IsRunOver)
            _data.isFreePackCollected = false;
    }

    LuckyHandLevelConfig GetCurrentLevelConfig() => _config.levels[LevelIndex];

    LuckyHandRoundSaveData DrawCard(int index)
    {
        if (index == 0 && Round >= GetCurrentLevelConfig().firstUnsafeRound)
            return new();
        var prize = PossibleRewards.GetRandomElement();
        return new() { reward = prize with { amount = prize.amount * Level } };
    }

    void Collect(Reward prize)
    {
        AddNewReward(prize);
        _data.isRoundCollected = true;
        if (IsWon)
            _data.boxRewards = [.. GetAllBoxRewards().Shuffle().Take(LootBoxesCount)];
    }

    void OnEventEnded(string name)
    {
        if (name == Id)
            ResetTokensIfNeed();
    }
}
