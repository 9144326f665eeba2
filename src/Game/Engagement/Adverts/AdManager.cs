namespace Velvetine;

/// <summary>The one way to an advert. It keeps the limits and counts the views.</summary>
public sealed partial class AdManager : IDisposable
{
    public const string GlobalPlacementName = "global";

    /// <summary>For a video without a placement of its own, which counts nothing.</summary>
    public const string DefaultRewardedVideoPlacementId = "DefaultRewardedVideo";

    const string LogChannel = nameof(AdManager);
    const double SecondsOfPeace = 300;

    readonly Config _config;
    readonly ITimeManager _clock;
    readonly IAdProvider _provider;
    readonly DidomiController _consent = Game.DidomiController;
    readonly Dictionary<string, AdPlacement> _placements;
    readonly AdPlacement.PlacementState _globalState;
    int _maxPerDay = AdPlacement.Unlimited;
    double _peaceUntil;

    public AdManager(Storage storage, GameBalance balance, ITimeManager clock, IAdProvider provider)
    {
        _config = balance.AdsConfig;
        _clock = clock;
        _provider = provider;
        Interstitials = new InterstitialManager(storage, balance, provider);
        var data = storage.GetOrNew<AdPlacementsData>();
        _placements = AdPlacements.All.ToDictionary(id => id, id => new AdPlacement(StateOf(id), clock));
        _globalState = StateOf(GlobalPlacementName);

        AdPlacement.PlacementState StateOf(string id) => data[id] = data.GetValueOrDefault(id) ?? new();
    }

    public InterstitialManager Interstitials { get; }

    /// <summary>For five minutes after an advert, or anything unasked that has followed a chat, chats bring no other.</summary>
    public bool IsAtPeace => Time.Now < _peaceUntil;

    DateTime Now => _clock.UtcNow;
    bool HasViewsLeftToday => _globalState.HasAnyViewsLeftToday(_maxPerDay, Now);

    public void Init()
    {
        UpdatePlacementsConfig();
        Game.SegmentationManager.OnSegmentChanged += _ => UpdatePlacementsConfig();
        Game.Instance.OnApplicationFocusChanged += hasFocus => _provider.OnApplicationPause(!hasFocus);
        _consent.OnConsentPersonalizedAdsChanged += _provider.SetUserConsent;
        _provider.OnAdsStared += () => Game.AudioManager.SetVideoPlaying(true);
        _provider.OnAdsEnded += () => Game.AudioManager.SetVideoPlaying(false);
        _provider.OnAdsEnded += KeepPeace;
        _provider.Init(_consent.HasAcceptedPersonalizedAds);
    }

    public void Dispose()
    {
        _consent.OnConsentPersonalizedAdsChanged -= _provider.SetUserConsent;
        Interstitials.Dispose();
        _provider.Dispose();
    }

    public void KeepPeace() => _peaceUntil = Time.Now + SecondsOfPeace;

    public Config.SegmentConfig? GetCurrentSegmentConfig() => _config.For(Game.SegmentationManager.CurrentSegment.Id);

    public AdPlacement? GetPlacement(string id)
    {
        if (_placements.TryGetValue(id, out var placement))
            return placement;
        if (!_config.Configs.Exists(entry => entry.Placements.Exists(listed => listed.Name == id)))
            Tessel.LogError($"Cannot find placement {id}", LogChannel);
        return null;
    }

    public bool IsRewardVideoAvailable() => _provider.IsRewardedVideoOrInterstitialAvailable() && HasViewsLeftToday;

    public bool IsPlacementAvailable(string id) =>
        GetPlacement(id) is { } placement && IsRewardVideoAvailable() && IsUnlocked(placement);

    public bool IsPlacementReady(string id) => GetPlacement(id)?.IsReady() == true;

    /// <summary>To be asked before a video is offered.</summary>
    public bool IsPlacementReadyAndAvailable(string id) => IsPlacementAvailable(id) && IsPlacementReady(id);

    public int GetReward(string id) => GetPlacement(id)?.GetReward(HasViewsLeftToday) ?? 0;

    public TimeSpan GetCooldownTimeLeft(string id) =>
        CooldownOf(id, atLeast: HasViewsLeftToday ? TimeSpan.Zero : Now.Date.AddDays(1) - Now);

    /// <summary>The full length of a cooldown's bar.</summary>
    public TimeSpan GetCooldownTime(string id) => CooldownOf(id, atLeast: TimeSpan.FromDays(1));

    /// <summary>Grants the placement's reward as gems. The payout is empty if the video wasn't watched.</summary>
    public async Task<Payout> WatchForGems(
        string id, string source, bool shouldShowUnavailableAdsPopup = false, Action? mark = null, bool takesBonus = false)
    {
        // As it stands beside the button: the bonus may end during the video.
        var amount = takesBonus ? Game.AdBonusManager.MultiplyRewardIfNeed(GetReward(id)) : GetReward(id);
        if (!await TryWatchVideo(id, shouldShowUnavailableAdsPopup))
            return Payout.None;

        var gems = Payout.Gems(amount).Grant(source, mark);
        Game.AnalyticsController.SendRewardedAd(id, amount);
        return gems;
    }

    /// <summary>True if the player has earned the reward.</summary>
    public async Task<bool> TryWatchVideo(string id, bool shouldShowUnavailableAdsPopup = false) =>
        await ShowRewardedVideo(id, shouldShowUnavailableAdsPopup) == AdvertisementResult.Success;

    /// <summary>Blocks the input while the video runs. The caller goes on before the next touch can arrive.</summary>
    public async Task<AdvertisementResult> ShowRewardedVideo(string id, bool shouldShowUnavailableAdsPopup = false)
    {
        var placement = id == DefaultRewardedVideoPlacementId ? null : GetPlacement(id);
        if (placement is null && id != DefaultRewardedVideoPlacementId)
            return AdvertisementResult.Failure;
        if (!Pointer.MayTake())
            return AdvertisementResult.Canceled;

        Game.AnalyticsController.SendEvent(EventNames.RewardedVideoShowRequested, ParameterNames.Placement, id);
        var request = new TaskCompletionSource<AdvertisementResult>();
        Game.UIBlocker.Block(request, alpha: 1);
        if (placement is null || IsDue(placement))
            _provider.ShowRewardedVideo(id, outcome => request.TrySetResult(outcome));
        else
            request.SetResult(AdvertisementResult.NotAvailable);
        var result = await request.Task;

        if (result == AdvertisementResult.Success && placement != null)
        {
            // Counted only afterwards, so that a game that is closed meanwhile has not used up a view without its reward.
            await Interstitials.TryShowInterstitialAfterRewardedVideo();
            placement.SetViewed();
            _globalState.SetViewed(Now);
        }
        if (shouldShowUnavailableAdsPopup && result is AdvertisementResult.NotAvailable or AdvertisementResult.Failure)
            Game.ScreenManager.CreateScreen<UnavailableAdsPopup>();
        Game.UIBlocker.Unblock(request);
        return result;
    }

    bool IsDue(AdPlacement placement) => placement.IsReady() && HasViewsLeftToday && IsUnlocked(placement);

    static bool IsUnlocked(AdPlacement placement) => placement.GetLockType() switch
    {
        AdPlacementLockTypes.DailyBonusCollected => Game.Player.DailyBonusCollected,
        AdPlacementLockTypes.SecondChatStarted => Game.ChatsManager.ChatsCount() > 1,
        _ => true,
    };

    TimeSpan CooldownOf(string id, TimeSpan atLeast) =>
        GetPlacement(id)?.GetCooldownRemainingTime() is { } own && own > atLeast ? own : atLeast;

    /// <summary>A placement that the new segment doesn't name keeps the limits it had.</summary>
    void UpdatePlacementsConfig()
    {
        if (GetCurrentSegmentConfig() is not { } segment)
            return;
        foreach (var config in segment.Placements)
            _placements.GetValueOrDefault(config.Name)?.Config = config;
        _maxPerDay = segment.MaxPerDay;
    }
}
