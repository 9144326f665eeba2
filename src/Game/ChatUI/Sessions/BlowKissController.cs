namespace Velvetine;

/// <summary>One wait, and the ways to end it: a kiss whose price falls with the time left, videos, or patience.</summary>
public sealed class BlowKissController
{
    const string Placement = AdPlacements.BlowAKiss;

    readonly BlowKissConfig _config = Game.GameBalance.BlowKissConfig;
    readonly ChatsManager _chats = Game.ChatsManager;
    readonly ChatScreen _chat;
    readonly bool _hasPrice;
    bool _hasEnded;

    public BlowKissController(ChatScreen chat)
    {
        _chat = chat;

        // The balance only says whether a kiss costs anything at all.
        var balance = Game.GameBalance.ChatBalance;
        _hasPrice = !_config.IsBlowKissFree(Game.Player, chat.CurrentSessionNumber)
            && (balance.GetIntValue(ChatBalance.BlowAKissKey) > 0 || balance.GetIntValue(ChatBalance.BlowAKissTicketsKey) > 0);
    }

    public CharacterInfo Character => _chat.CharacterInfo;

    /// <summary>False once the chat has gone on, for whatever reason.</summary>
    public bool IsOpen => !_hasEnded && _chat.Exists() && _chat.ChatState == ChatState.Inactive;

    public TimeSpan TimeLeft => (BackAt - Game.TimeManager.Now).GetPositiveOrZero();

    /// <summary>From 1 down to 0.</summary>
    public float ShareLeft => BackAt > LeftAt ? (float)(TimeLeft / (BackAt - LeftAt)) : 0;

    /// <summary>What makes the kiss free; null when it has a price.</summary>
    public BlowKissPurchaseType? FreeBy =>
        _chats.IsGoldenTicketPurchased(Character) ? BlowKissPurchaseType.GoldenTicket
        : !_hasPrice ? BlowKissPurchaseType.Free
        : Game.EventManager.IsEventActualNow(GameEventIds.FreeBlowKissLiveOps) ? BlowKissPurchaseType.LiveOps
        : null;

    public bool IsFree => FreeBy != null;

    public bool CanWatchAd => !IsFree && MinutesPerVideo > 0 && Game.AdManager.IsPlacementReadyAndAvailable(Placement);

    /// <summary>What a video takes off the wait. A minute that has begun counts: after the last video nothing is left.</summary>
    public TimeSpan SavedByVideo => TimeSpan.FromMinutes(Math.Ceiling(Math.Min(TimeLeft.TotalMinutes, MinutesPerVideo)));

    /// <summary>Tickets whenever the player has enough of them.</summary>
    public CurrencyType Currency =>
        PriceIn(CurrencyType.BlowAKissTickets) is > 0 and var tickets
        && Game.CurrenciesManager.GetAmount(CurrencyType.BlowAKissTickets) >= tickets
            ? CurrencyType.BlowAKissTickets
            : CurrencyType.Gems;

    int MinutesPerVideo => _config.blowKissTimerReductionForAdInMinutes;
    DateTime LeftAt => _chat.History.StartInactiveDate;
    DateTime BackAt => _chats.GetCharacterOnlineTime(Character);

    public int PriceIn(CurrencyType currency)
    {
        var perSecond = currency == CurrencyType.Gems ? _config.blowKissGemsCostPerSecond : _config.blowKissTicketsCostPerSecond;
        return (int)Math.Ceiling(perSecond * Math.Max(1, TimeLeft.TotalSeconds));
    }

    public void BlowKiss(CurrencyType currency)
    {
        if (!IsOpen || TimeLeft == TimeSpan.Zero)
            return;

        // The payment and the session that it has bought reach the disk together.
        using var hold = Game.Storage.HoldSaves();
        if (FreeBy is { } reason)
        {
            if (reason != BlowKissPurchaseType.LiveOps)
                Game.Player.FreeBlowAKissUsed = true;
            ReportFree(reason);
        }
        else if (TryPay(currency))
        {
            AnalyticsForChatScreen.SendAnalyticsBlowKissUsed(
                Character, _chat.CurrentChapterNumber, _chat.CurrentSessionNumber, currency);
        }
        else
        {
            return;
        }
        End(SessionTransitionType.BlowKissPurchased);
        _chats.RegisterChatAction(ChatActionType.BlowKissSent);
    }

    public async Task WatchAd()
    {
        if (await Game.AdManager.TryWatchVideo(Placement, shouldShowUnavailableAdsPopup: true) && IsOpen)
            ShortenWait();
    }

    public void Expire(bool isByVideo = false)
    {
        if (!IsOpen)
            return;

        ReportFree(BlowKissPurchaseType.Free, isByVideo);
        End(SessionTransitionType.BlowKissTimeOut);
    }

    void ShortenWait()
    {
        _chat.Messages.JumpToEnd();
        using var hold = Game.Storage.HoldSaves();
        _chats.RegisterChatAction(ChatActionType.BlowKissReduced);
        if (TimeLeft.TotalMinutes > MinutesPerVideo)
            _chats.SetWait(Character, BackAt.AddMinutes(-MinutesPerVideo));
        else
            Expire(isByVideo: true);
    }

    bool TryPay(CurrencyType currency)
    {
        var (price, source) = (PriceIn(currency), _chat.SourceInfo);
        source.Type = "blow_kiss";
        if (currency == CurrencyType.Gems)
            return Game.Player.TryPurchaseWithGems(price, GemsSpentReason.BlowKiss, source, _chat);

        var parameters = AnalyticsController.CreateCharacterEventParameters(Character,
            (ParameterNames.Type, "base"),
            (ParameterNames.Price, price),
            (ParameterNames.PurchasedSessionNumber, _chat.CurrentSessionNumber));
        return Game.CurrenciesManager.TrySpend(currency, price, source.Source, parameters, animateSpend: true, source);
    }

    void ReportFree(BlowKissPurchaseType type, bool isByVideo = false) => AnalyticsForChatScreen.SendAnalyticsBlowKissUsed(
        Character, _chat.CurrentChapterNumber, _chat.CurrentSessionNumber, type, isByVideo);

    void End(SessionTransitionType type)
    {
        _hasEnded = true;
        _chat.ContinueStory(type);
    }
}
