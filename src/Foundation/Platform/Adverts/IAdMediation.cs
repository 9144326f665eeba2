namespace Velvetine;

public enum AdType { Video, Interstitial }

public enum AdNotice
{
    Opened,
    Rewarded,

    /// <summary>The game is in view again. The close should follow, but some networks lose it.</summary>
    Left,
    Closed,
    ShowFailed,
}

/// <summary>A loaded advert: what one impression earns in US dollars, and its network.</summary>
public sealed record AdInfo(AdType Type, double Revenue, string Source);

/// <summary>A service that keeps one advert of each type loaded, and shows it above the game.</summary>
public interface IAdMediation
{
    event Action<AdInfo>? Loaded;
    event Action<AdNotice>? Notified;
    event Action<AdImpression>? Impression;

    bool IsOnScreen { get; }

    void Start(IronSourceSettings settings, string userId);
    void SetMetaData(string key, string value);
    void SetConsent(bool allowsPersonalizedAds);
    void SetSegment(string name, float pricePerThousand);
    bool IsReady(AdType type);
    bool IsCapped(AdType type, string placementId);
    void Show(AdType type, string placementId);
}
