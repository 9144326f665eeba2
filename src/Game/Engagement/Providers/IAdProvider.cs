namespace Velvetine;

/// <summary>Where adverts come from. Each request is answered exactly once.</summary>
public interface IAdProvider : IDisposable
{
    event Action? OnAdsStared, OnAdsEnded;

    void Init(bool isUserConsentAccepted);
    void SetUserConsent(bool isUserConsentAccepted);
    void OnApplicationPause(bool isPaused);
    bool IsRewardedVideoOrInterstitialAvailable();
    void ShowRewardedVideo(string placementId, Action<AdvertisementResult> callback);
    bool IsInterstitialAvailable();
    void ShowInterstitial(string placementId, Action<AdvertisementResult> callback);
}
