namespace Velvetine;

/// <summary>Offers a spin for real money in the pauses of a story. Every spin wins one of its group's prizes.</summary>
public sealed partial class LuckyChanceManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    readonly LuckyChanceConfig _config = balance.LuckyChanceConfig;
    readonly LuckyChanceManagerData _data = storage.GetOrNew<LuckyChanceManagerData>();

    public bool IsEnabled => _config.isEnabled;

    LuckyChanceScreen? ActiveScreen => Game.ScreenManager.FindScreen<LuckyChanceScreen>();

    public void Init()
    {
        Game.BankController.Register(this);
        Game.BankController.OnAnyPurchaseEnded += _ => OfferAgainUnlessPaid();
        Game.BankController.OnPurchaseSuccessPopupClosed += ShowRewardIfMine;
        if (IsEnabled)
            Game.ChatsManager.OnChatReachedBlowAKiss += CountSession;
        OnSecondPassed();
    }

    public void OnSecondPassed()
    {
        _data.boughtOnOtherDays.TurnTo(clock.Today, ref _data.lastResetDate, ref _data.boughtLuckyChancesToday);
        if (NeedsToShowScreenInQueue() && Game.StartScreensQueueManager.HasLateTurn)
            ShowRewardAnimation();
    }

    /// <param name="isCheat">Skips the wait for the right time.</param>
    public bool TryShowLuckyChance(bool isCheat = false)
    {
        if (!IsEnabled || (!isCheat && IsTooSoon()) || ActiveScreen != null)
            return false;

        var group = GetActiveSpinGroup();
        if (Game.BankController.FindProduct(group.sku) is not { } product)
            return false;
        _data.lastShown = clock.Now;
        Game.ScreenManager.Show(new LuckyChanceScreen(group, product.Price)).OnClose += Game.AdManager.KeepPeace;
        return true;
    }

    /// <summary>For the end of a session. One that had no turn is due again at the next.</summary>
    public bool TryShowForSessions()
    {
        if (!HasChattedEnough() || !TryShowLuckyChance())
            return false;

        _data.lastFinishedChapterCharacter = null;
        _data.finishedChaptersSinceLastChance = 0;
        _data.finishedSameCharacterChaptersSinceLastChance = 0;
        return true;
    }

    public LuckyChanceConfig.SpinGroup GetActiveSpinGroup()
    {
        var bought = _data.boughtLuckyChancesToday;
        foreach (var group in _config.spinGroups.SkipLast(1))
        {
            bought -= group.spinsPerDay;
            if (bought < 0)
                return group;
        }
        return _config.spinGroups[^1];
    }

    /// <summary>The first time that somebody leaves, the player needs an explanation, not an offer.</summary>
    bool IsTooSoon() => !Game.Player.BlowAKissTutorCompleted || Game.AdManager.IsAtPeace
        || !HasPassed(Game.Player.GetTimeSinceInstall()) || !HasPassed(Stamps.Since(_data.lastShown, clock.Now));

    bool HasPassed(TimeSpan pause) => pause.TotalMinutes >= _config.nextChanceDelayMinutes;

    void CountSession(string characterId, ChatState state)
    {
        if (_data.lastFinishedChapterCharacter != characterId)
            _data.finishedSameCharacterChaptersSinceLastChance = 0;
        _data.lastFinishedChapterCharacter = characterId;
        _data.finishedChaptersSinceLastChance++;
        _data.finishedSameCharacterChaptersSinceLastChance++;
    }

    bool HasChattedEnough() =>
        _data.finishedChaptersSinceLastChance >= _config.showAfterSessionsWithAnyCharacters
        || _data.finishedSameCharacterChaptersSinceLastChance >= Math.Max(2, _config.showAfterSessionsWithOneCharacter);
}
