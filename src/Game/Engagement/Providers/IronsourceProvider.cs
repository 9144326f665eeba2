namespace Velvetine;

/// <summary>Adverts from the mediation: one result for each request, and an interstitial where it beats a video.</summary>
public sealed class IronsourceProvider(Storage storage, GameBalance balance, ITimeManager clock, IAdMediation service)
    : IAdProvider
{
    const float EmergencyCloseSeconds = 3;

    /// <summary>Tells the networks, each in its own spelling, that the players are adults.</summary>
    static readonly (string Key, string Value)[] Audience =
        [("Moloco_COPPA", "false"), ("Chartboost_Coppa", "false"), ("do_not_sell", "False"), ("is_child_directed", "False")];

    readonly IronSourceData _data = storage.GetOrNew<IronSourceData>();
    readonly UsersWaterfallConfig _waterfall = balance.UsersWaterfallConfig;
    readonly bool _mayReplaceVideo = balance.Features.IsEnabled(Feature.InterstitialInsteadOfVideoFeature);
    readonly AdTypeSelector _selector = new();
    Action<AdvertisementResult>? _callback;
    bool _hasEarnedReward;
    Routine? _emergencyClose;
    DateTime _videosRanOut;

    public event Action? OnAdsStared, OnAdsEnded;

    bool HasVideo => service.IsReady(AdType.Video);
    bool HasStandIn => _mayReplaceVideo && service.IsReady(AdType.Interstitial);

    bool IsWaitingForVideo =>
        (clock.Now - _videosRanOut).TotalSeconds < balance.AdsConfig.RewardVideoLoadWaitCooldownSeconds;

    public void Init(bool isUserConsentAccepted)
    {
        if (_data.Revenue > 0 && _waterfall.IsEnabled)
            service.SetSegment(_waterfall.GetSegmentByPrice(_data.Revenue).Name, _data.Revenue);
        foreach (var (key, value) in Audience)
            service.SetMetaData(key, value);
        service.SetConsent(isUserConsentAccepted);
        service.Notified += Follow;
        service.Loaded += NoteLoaded;
        service.Impression += AnalyticsForUA.IronSourceEventsOnImpressionDataReadyEvent;
        service.Start(AppSettings.Instance.IronSourceSettings, Game.Player.UserId);
    }

    public void Dispose()
    {
        service.Notified -= Follow;
        service.Loaded -= NoteLoaded;
        service.Impression -= AnalyticsForUA.IronSourceEventsOnImpressionDataReadyEvent;
    }

    public void SetUserConsent(bool isUserConsentAccepted) => service.SetConsent(isUserConsentAccepted);

    public bool IsRewardedVideoOrInterstitialAvailable() => HasStandIn || HasVideo;

    /// <summary>Back in the game with no word of the advert's end, the player is let go after a while.</summary>
    public void OnApplicationPause(bool isPaused)
    {
        _emergencyClose?.Stop();
        if (!isPaused && _callback != null && !service.IsOnScreen)
            _emergencyClose = Game.Instance.After(EmergencyCloseSeconds, Close);
    }

    public void ShowRewardedVideo(string placementId, Action<AdvertisementResult> callback)
    {
        if (_callback != null)
            callback(AdvertisementResult.AlreadyShowing);
        else if (HasStandIn && (_selector.Selected == AdType.Interstitial || !HasVideo))
            ShowStandIn(placementId, callback);
        else
            Show(AdType.Video, placementId, callback);
    }

    public bool IsInterstitialAvailable() => service.IsReady(AdType.Interstitial);

    public void ShowInterstitial(string placementId, Action<AdvertisementResult> callback)
    {
        if (_callback != null)
            callback(AdvertisementResult.AlreadyShowing);
        else
            Show(AdType.Interstitial, placementId, callback);
    }

    void ShowStandIn(string placementId, Action<AdvertisementResult> callback)
    {
        if (IsWaitingForVideo)
        {
            callback(AdvertisementResult.NotAvailable);
            return;
        }

        EventParameter placement = (ParameterNames.Placement, placementId);
        EventParameter[] prices =
        [
            (ParameterNames.RewardedVideoPrice, _selector.RevenueOf(AdType.Video)),
            (ParameterNames.InterstitialPrice, _selector.RevenueOf(AdType.Interstitial)),
        ];
        Game.AnalyticsController.SendEvent(EventNames.ShowInterstitialInsteadVideo, [placement, .. prices]);
        Show(AdType.Interstitial, placementId, result =>
        {
            Game.AnalyticsController.SendEvent(EventNames.ShowInterstitialInsteadVideoResult,
                [placement, (ParameterNames.InitialResult, result), (ParameterNames.Result, result), .. prices]);
            callback(result);
        });
    }

    void Show(AdType type, string placementId, Action<AdvertisementResult> callback)
    {
        if (!service.IsReady(type) || service.IsCapped(type, placementId))
        {
            callback(AdvertisementResult.NotAvailable);
            return;
        }

        // An interstitial has no reward of its own: having seen it is enough.
        _callback = callback;
        _hasEarnedReward = type == AdType.Interstitial;
        service.Show(type, placementId);
    }

    void Follow(AdNotice notice)
    {
        switch (notice)
        {
            case AdNotice.Opened:
                OnAdsStared.RaiseGuarded();
                break;
            case AdNotice.Rewarded:
                _hasEarnedReward = true;
                break;
            case AdNotice.Left:
                OnApplicationPause(isPaused: false);
                break;
            case AdNotice.Closed:
                Game.Instance.StartRoutine(CloseNextFrame());
                break;
            case AdNotice.ShowFailed:
                End(AdvertisementResult.Failure);
                break;
        }
    }

    /// <summary>The reward may be reported just after the close.</summary>
    IEnumerator CloseNextFrame()
    {
        yield return null;
        Close();
    }

    void Close() => End(_hasEarnedReward ? AdvertisementResult.Success : AdvertisementResult.Canceled);

    void End(AdvertisementResult result)
    {
        if (_callback is not { } callback)
            return;
        _callback = null;
        _emergencyClose?.Stop();
        if (!HasVideo)
            _videosRanOut = clock.Now;
        OnAdsEnded.RaiseGuarded();
        callback(result);
    }

    void NoteLoaded(AdInfo advert)
    {
        if (_mayReplaceVideo)
            _selector.TrySetAdsMode(advert);
        if (advert.Type != AdType.Video)
            return;
        _videosRanOut = default;
        if (_waterfall.IsEnabled)
            AssignTier(price: (float)(advert.Revenue * 1000));
    }

    void AssignTier(float price)
    {
        if (_waterfall.GetSegmentByPrice(price).Name is not [_, ..] tier)
            return;
        _data.Revenue = price;
        Game.AnalyticsController.SendEvent(EventNames.IronsourceWaterfallTierAssigned,
            (ParameterNames.WaterfallTierId, tier), (ParameterNames.AdPrice, price));
        service.SetSegment(tier, price);
    }
}
