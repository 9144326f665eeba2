namespace Velvetine;

/// <summary>How the adverts of this machine behave. Emulator leaves the mediation out altogether.</summary>
public enum AdvertMode { Normal, NoFill, NoVideo, NoReward, NoClose, Fail, Emulator }

/// <summary>Stands in for an advert mediation, with adverts of our own.</summary>
public sealed class DesktopAdMediation : IAdMediation
{
    public const float AdvertSeconds = 5;

    AdvertPanel? _panel;

    public event Action<AdInfo>? Loaded;
    public event Action<AdNotice>? Notified;
    public event Action<AdImpression>? Impression;

    public AdvertMode Mode { get; set; }

    public Dictionary<AdType, AdInfo> Stock { get; } = new()
    {
        [AdType.Video] = new(AdType.Video, Revenue: 0.012, "house"),
        [AdType.Interstitial] = new(AdType.Interstitial, Revenue: 0.006, "house"),
    };

    public HashSet<string> CappedPlacements { get; } = [];
    public Dictionary<string, string> MetaData { get; } = [];
    public bool HasConsent { get; private set; }
    public (string Name, float PricePerThousand)? Segment { get; private set; }
    public bool IsOnScreen => _panel.Exists();

    public void Start(IronSourceSettings settings, string userId)
    {
        Load(AdType.Video);
        Load(AdType.Interstitial);
    }

    public void SetMetaData(string key, string value) => MetaData[key] = value;

    public void SetConsent(bool allowsPersonalizedAds) => HasConsent = allowsPersonalizedAds;

    public void SetSegment(string name, float pricePerThousand) => Segment = (name, pricePerThousand);

    public bool IsReady(AdType type) => Mode != AdvertMode.NoFill && (Mode, type) != (AdvertMode.NoVideo, AdType.Video);

    public bool IsCapped(AdType type, string placementId) =>
        type == AdType.Interstitial && CappedPlacements.Contains(placementId);

    public void Show(AdType type, string placementId)
    {
        if (Mode == AdvertMode.Fail)
        {
            Notified?.Invoke(AdNotice.ShowFailed);
            return;
        }

        _panel = AdvertPanel.Show(type, AdvertSeconds, isWatched => End(type, isWatched));
        Notified?.Invoke(AdNotice.Opened);
        var format = type == AdType.Video ? "rewarded_video" : "interstitial";
        Impression?.Invoke(new(Stock[type].Source, format, InstanceName: "desktop", placementId, Stock[type].Revenue));
    }

    void End(AdType type, bool isWatched)
    {
        if (isWatched && type == AdType.Video && Mode != AdvertMode.NoReward)
            Notified?.Invoke(AdNotice.Rewarded);
        Notified?.Invoke(AdNotice.Left);
        if (Mode != AdvertMode.NoClose)
            Notified?.Invoke(AdNotice.Closed);
        Load(type);
    }

    void Load(AdType type)
    {
        if (IsReady(type))
            Loaded?.Invoke(Stock[type]);
    }
}
