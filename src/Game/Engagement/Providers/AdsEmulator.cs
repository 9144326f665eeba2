namespace Velvetine;

/// <summary>For developers: a moment's advert with no mediation behind it.</summary>
public sealed class AdsEmulator : IAdProvider
{
    const float EmulationDuration = 1.5f;

    AdvertPanel? _panel;

    public event Action? OnAdsStared, OnAdsEnded;

    /// <summary>The chance of an advert, in percent.</summary>
    public float AvailabilityFactor { get; init; } = 100;

    public void Init(bool isUserConsentAccepted) { }

    public void SetUserConsent(bool isUserConsentAccepted) { }

    public void OnApplicationPause(bool isPaused) { }

    public void Dispose() => _panel?.Destroy();

    public bool IsRewardedVideoOrInterstitialAvailable() => AvailabilityFactor >= 100 || Rng.Range(0f, 100f) < AvailabilityFactor;

    public bool IsInterstitialAvailable() => true;

    public void ShowRewardedVideo(string placementId, Action<AdvertisementResult> callback) => Show(AdType.Video, callback);

    public void ShowInterstitial(string placementId, Action<AdvertisementResult> callback) => Show(AdType.Interstitial, callback);

    void Show(AdType type, Action<AdvertisementResult> callback)
    {
        if (_panel.Exists())
        {
            callback(AdvertisementResult.AlreadyShowing);
            return;
        }

        OnAdsStared.RaiseGuarded();
        _panel = AdvertPanel.Show(type, EmulationDuration, isWatched =>
        {
            OnAdsEnded.RaiseGuarded();
            callback(isWatched ? AdvertisementResult.Success : AdvertisementResult.Canceled);
        });
    }
}
