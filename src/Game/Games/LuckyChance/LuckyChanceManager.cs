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
        Game.BankController.OnAnyPurchaseEnded += OfferAgainUnlessPaid;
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
        Game.ScreenManager.Show(new LuckyChanceScreen(group, product.Price));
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
    bool IsTooSoon() => !Game.Player.BlowAKissTutorCompleted || !HasPassed(Game.Player.GetTimeSinceInstall())
        || !HasPassed(Stamps.Since(_data.lastShown, clock.Now));

    bool HasPassed(TimeSpan pause) => pause.TotalMinutes >= _config.nextChanceDelayMinutes;

    void CountSession(string characterId, ChatState state)
    {
        if (!Game.ScreenManager.TryFindLastScreen<ChatScreen>(out var chat))
            return;

        if (_data.lastFinishedChapterCharacter != characterId)
            _data.finishedSameCharacterChaptersSinceLastChance = 0;
        _data.lastFinishedChapterCharacter = characterId;
        _data.finishedChaptersSinceLastChance++;
        _data.finishedSameCharacterChaptersSinceLastChance++;
        if (!HasChattedEnough())
            return;

        if (state == ChatState.Offline)
            chat.StartRoutine(OfferAfterOfflinePopup(chat));
        else
            chat.AfterReward(OfferForSessions);
    }

    bool HasChattedEnough() =>
        _data.finishedChaptersSinceLastChance >= _config.showAfterSessionsWithAnyCharacters
        || _data.finishedSameCharacterChaptersSinceLastChance >= Math.Max(2, _config.showAfterSessionsWithOneCharacter);

    /// <summary>Lets the chat's own popup come and go. For a player who lingers over it, the next session tries again.</summary>
    IEnumerator OfferAfterOfflinePopup(ChatScreen chat)
    {
        var delay = balance.ChatSettings.DelayBeforeOfflinePopup;
        var deadline = Time.Now + 2 * delay;
        yield return Wait.Seconds(delay);
        do
            yield return null;
        while (IsCovered() && Time.Now < deadline);

        if (!IsCovered())
            OfferForSessions();

        bool IsCovered() => Game.ScreenManager.GetTopScreen() != chat;
    }

    void OfferForSessions()
    {
        if (!TryShowLuckyChance())
            return;
        _data.lastFinishedChapterCharacter = null;
        _data.finishedChaptersSinceLastChance = 0;
        _data.finishedSameCharacterChaptersSinceLastChance = 0;
    }
}
