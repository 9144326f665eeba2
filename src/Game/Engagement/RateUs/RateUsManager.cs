namespace Velvetine;

/// <summary>Decides when to ask for a rating: twice at most, never again after a yes.</summary>
public sealed class RateUsManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    public const string PopupResultStoreRating = "store_rating";
    public const string PopupResultEmailFeedback = "email_feedback";
    public const string PopupResultNotNow = "not_now";
    public const string PopupResultClosed = "closed";

    readonly RateUsData _data = storage.GetOrNew<RateUsData>("");
    readonly Config _config = balance.RateUsConfig;

    public bool ShouldShowReviewRequest() =>
        _config.isEnabled && !_data.isAppRated && _data.seenTimes < 2 && HasEarnedTheQuestion() && !IsTooSoonToRepeat();

    public void ShowWindowIfNeeded()
    {
        if (!ShouldShowReviewRequest())
            return;
        if (_config.showInGamePopup)
        {
            Game.ScreenManager.ShowUnasked(CreatePopup, isStillWanted: TryTakeTurn);
            return;
        }
        NoteRequest();
        storage.Save();
        ShowNativeRateUsWindow();
    }

    /// <summary>Another chat has closed. The question follows it if an advert has kept it from following its own.</summary>
    public void ShowWindowIfPutOff()
    {
        if (_data.isPutOff)
            ShowWindowIfNeeded();
    }

    public void ShowNativeRateUsWindow() => UpdateGame.OpenStorePage();

    /// <summary>The player has gone to the store page, or has written a mail.</summary>
    public void StopAsking()
    {
        _data.isAppRated = true;
        storage.Save();
    }

    public void SendRateUsResultAnalytics(string result) =>
        Game.AnalyticsController.SendEvent("rate_game", (ParameterNames.Result, result));

    void NoteRequest()
    {
        Game.AnalyticsController.SendEvent("rate_game_condition_fulfilled");
        _data.seenTimes++;
        _data.lastSeen = clock.UtcNow;
    }

    // It comes twice at most, and leaves no peace: whoever plays for five minutes would never be offered tickets for a video.
    RateUsPopup CreatePopup()
    {
        NoteRequest();
        return new RateUsPopup();
    }

    /// <summary>In the peace after an advert, the question is put off until another chat has closed.</summary>
    bool TryTakeTurn()
    {
        _data.isPutOff = Game.AdManager.IsAtPeace;
        return !_data.isPutOff && ShouldShowReviewRequest();
    }

    bool HasEarnedTheQuestion() =>
        (_config.paymentsRequired > 0 && Game.Player.HasPaidTimes >= _config.paymentsRequired)
        || Game.ChatsManager.GetCharProgressLevelUpsSumm() >= _config.relationshipLevelIncreasesReqired;

    bool IsTooSoonToRepeat() =>
        _data.seenTimes == 1
        && Stamps.Since(_data.lastSeen, clock.UtcNow).TotalDays < _config.timeToFollowUpWindowDays;

    [BalanceConfig(FirebaseNames.RateUsConfig)]
    public sealed class Config : ConfigBase
    {
        public bool isEnabled;

        /// <summary>Without it the store page opens unasked.</summary>
        public bool showInGamePopup;

        public float timeToFollowUpWindowDays;

        /// <summary>Purchases that earn the question without any chatting; 0 switches this off.</summary>
        public int paymentsRequired;

        // The remote configuration spells it this way.
        public int relationshipLevelIncreasesReqired;
    }
}

/// <summary>The player's answers so far. Class and field names are keys in the save file.</summary>
public sealed class RateUsData
{
    public int seenTimes;
    public bool isAppRated;
    public bool isPutOff;
    public DateTime lastSeen;
}
