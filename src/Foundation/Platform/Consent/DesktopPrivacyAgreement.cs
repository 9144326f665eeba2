namespace Velvetine;

/// <summary>Keeps the player's answers in the preferences. Another version or publisher makes it ask again.</summary>
public sealed class DesktopPrivacyAgreement(PreferenceStore store) : IPrivacyAgreement
{
    const string VersionKey = "privacy.accepted_version";
    const string PublisherKey = "privacy.accepted_publisher";
    const string AdsKey = "privacy.ads_consent";
    const string CcpaKey = "privacy.ccpa";

    public int Version { get; set; } = 1;
    public string Publisher { get; set; } = "Velvetine";

    /// <summary>The time zone is the nearest that a desktop comes to knowing the player's state.</summary>
    public bool ShouldShowCcpaButton { get; set; } =
        TimeZoneInfo.Local.Id is "America/Los_Angeles" or "US/Pacific" or "Pacific Standard Time";

    public AgreementReason ReasonToShow =>
        !store.HasKey(VersionKey) ? AgreementReason.Initial
        : store.Get(PublisherKey, "") != Publisher ? AgreementReason.PublisherUpdate
        : store.Get(VersionKey, 0) < Version ? AgreementReason.VersionUpdate
        : AgreementReason.None;

    public CcpaPreference Ccpa
    {
        get => (CcpaPreference)store.Get(CcpaKey, 0);
        set
        {
            store.Set(CcpaKey, (int)value);
            store.Flush();
        }
    }

    public void Accept(bool adsConsent)
    {
        store.Set(VersionKey, Version);
        store.Set(PublisherKey, Publisher);
        store.Set(AdsKey, adsConsent ? 1 : 0);
        store.Flush();
    }
}
