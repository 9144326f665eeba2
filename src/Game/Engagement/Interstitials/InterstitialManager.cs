using static Velvetine.InterstitialPlacements;

namespace Velvetine;

/// <summary>Fills natural breaks with an advert. Payers and VIPs are spared all but the one after a run of videos.</summary>
public sealed class InterstitialManager : IDisposable
{
    readonly IAdProvider _provider;
    readonly InterstitialAdsConfig _config;
    readonly int _videosPerForcedAdvert;
    readonly Dictionary<string, InterstitialPlacement> _placements;
    AFKHandler? _afkHandler;
    int _videoWatchedCount;
    bool _wasSkippedDueToUnavailable;

    public InterstitialManager(Storage storage, GameBalance balance, IAdProvider provider)
    {
        _provider = provider;
        _config = balance.InterstitialAdsConfig;
        _videosPerForcedAdvert = balance.AdManagerConfig.forceInterstitialAfterRewardQuantity;
        _placements = All.ToDictionary(id => id, id => new InterstitialPlacement(id, _config.GetPlacementConfig(id), storage));
        Game.GameStateHandler.OnCurrentStateChanged += WatchIdlePlayer;
    }

    bool IsForcedAdvertEnabled =>
        _videosPerForcedAdvert > 0 && _config.GetPlacementConfig(ForceInterstitialAfterRV)?.IsEnabled() == true;

    public void Dispose() => _afkHandler?.Dispose();

    /// <summary>Without an id: whether this player gets interstitials at all.</summary>
    public bool IsInterstitialEnabled(string id = "")
    {
        if (id == ForceInterstitialAfterRV && IsForcedAdvertEnabled)
            return true;
        if (Game.Player.HasBoughtSomething || Game.BenefitsManager.IsVip)
            return false;
        return _config.GetPlacementConfig(id)?.IsEnabled() ?? _config.InterstitialConfigs?.Any(it => it.IsEnabled()) == true;
    }

    public bool IsCanShowInterstitial(string id, bool isIncreaseShowRequests) => IsInterstitialEnabled(id)
        && (id == DefaultInterstitial || _placements.GetValueOrDefault(id)?.CanShow(isIncreaseShowRequests) == true);

    /// <summary>For a break whose caller doesn't wait. Nothing comes in the peace after an advert or a popup.</summary>
    public void Request(string id)
    {
        if (!Game.AdManager.IsAtPeace)
            ShowInterstitial(id).Forget();
    }

    /// <param name="isIncreaseShowRequests">False after <see cref="IsCanShowInterstitial"/> has counted this request.</param>
    public async Task<AdvertisementResult> ShowInterstitial(
        string id, bool isNeedToShowNoAdsPopup = true, bool isIncreaseShowRequests = true)
    {
        if (!IsInterstitialEnabled(id))
            return AdvertisementResult.None;
        if (!_provider.IsInterstitialAvailable())
            return AdvertisementResult.NotAvailable;
        if (id == DefaultInterstitial)
            return await Show(id);
        if (!_placements.TryGetValue(id, out var placement))
        {
            Tessel.LogError($"Cannot find interstitial placement {id}", nameof(AdManager));
            return AdvertisementResult.Failure;
        }

        if (isIncreaseShowRequests)
            placement.CountRequest();
        var result = placement.CanShow(countsRequest: false) ? await Show(id) : AdvertisementResult.NotAvailable;
        if (result != AdvertisementResult.Success)
            return result;

        placement.SetViewed();
        if (isNeedToShowNoAdsPopup)
            Game.NoAdsManager.TryShowNoAdsPopup();
        return result;
    }

    /// <summary>Follows every n-th video, or the next one when no interstitial was loaded.</summary>
    public async Task TryShowInterstitialAfterRewardedVideo()
    {
        if (!IsForcedAdvertEnabled)
            return;

        _videoWatchedCount++;
        if (_videoWatchedCount % _videosPerForcedAdvert != 0 && !_wasSkippedDueToUnavailable)
            return;
        _wasSkippedDueToUnavailable = !_provider.IsInterstitialAvailable();
        await ShowInterstitial(ForceInterstitialAfterRV, isNeedToShowNoAdsPopup: false);
    }

    async Task<AdvertisementResult> Show(string id)
    {
        var request = new TaskCompletionSource<AdvertisementResult>();
        Game.UIBlocker.Block(request, alpha: 1);
        _provider.ShowInterstitial(id, outcome => request.TrySetResult(outcome));
        var result = await request.Task;
        Game.UIBlocker.Unblock(request);
        return result;
    }

    void WatchIdlePlayer(GameState state)
    {
        if (state != GameState.OnStartSession || _config.SecondsToDetectUserAsAFK <= 0)
            return;
        _afkHandler = new AFKHandler(_config.SecondsToDetectUserAsAFK);
        _afkHandler.OnUserBecameAfk += InterruptIdlePlayer;
    }

    void InterruptIdlePlayer()
    {
        var isBrowsing = Game.ScreenManager.GetTopScreen() is StoreScreen or ProfileScreen or CharacterGalleryScreen;
        if (!isBrowsing && !Game.UIBlocker.IsBlockerActive)
            Request(AfkInterstitial);
    }
}
