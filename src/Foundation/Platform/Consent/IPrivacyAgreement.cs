namespace Velvetine;

public enum AgreementReason { None, Initial, VersionUpdate, PublisherUpdate }

public enum CcpaPreference { Share, NotSharing }

/// <summary>Remembers which privacy agreement the player accepted, and whether a Californian lets data be sold.</summary>
public interface IPrivacyAgreement
{
    AgreementReason ReasonToShow { get; }
    bool ShouldShowCcpaButton { get; }
    CcpaPreference Ccpa { get; set; }

    void Accept(bool adsConsent);
}
