namespace Velvetine;

public enum AdConsent { NoAds, PlainAds, PersonalizedAds }

/// <summary>Stands in for a consent service, with one dialog of three answers.</summary>
public sealed class DesktopConsentService(PreferenceStore store) : IConsentService
{
    const string AnswerKey = "consent.adverts";

    public event Action? Ready;
    public event Action? StatusReceived;
    public event Action? DialogShown;
    public event Action? DialogHidden;
    public event Action<string>? Failed;

    /// <summary>It can't tell where the player lives, so once it is set up it asks everybody.</summary>
    public bool IsConsentRequired { get; private set; }

    /// <summary>Reported in place of becoming ready.</summary>
    public string? Error { get; set; }

    public bool HasAcceptedAds => Answer >= AdConsent.PlainAds;
    public bool HasAcceptedPersonalizedAds => Answer == AdConsent.PersonalizedAds;

    AdConsent Answer => (AdConsent)store.Get(AnswerKey, 0);
    bool HasStatus => store.HasKey(AnswerKey);

    public void SetUp(DidomiTcfCreds credentials)
    {
        ArgumentException.ThrowIfNullOrEmpty(credentials.NoticeId);
        if (Error != null)
        {
            Failed?.Invoke(Error);
            return;
        }
        IsConsentRequired = true;
        if (HasStatus)
            StatusReceived?.Invoke();
        Ready?.Invoke();
    }

    public void ShowNotice()
    {
        if (!HasStatus)
            ShowPreferences();
    }

    public void ShowPreferences() => Ask().Forget();

    async Task Ask()
    {
        DialogShown?.Invoke();
        var answer = await SystemDialog.Ask<AdConsent>(choose => [
            Ui.Sign(Icons.ShieldCheck),
            Ui.PopupTitle("consent_dialog_title"),
            Ui.PopupBody("consent_dialog_body"),
            Ui.Space(12),
            Ui.QuietButton("consent_dialog_personalized", () => choose(AdConsent.PersonalizedAds)),
            Ui.QuietButton("consent_dialog_plain", () => choose(AdConsent.PlainAds)),
            Ui.QuietButton("consent_dialog_refuse", () => choose(AdConsent.NoAds)),
        ]);
        store.Set(AnswerKey, (int)answer);
        store.Flush();
        DialogHidden?.Invoke();
        StatusReceived?.Invoke();
    }
}
