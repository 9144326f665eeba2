namespace Velvetine;

/// <summary>Runs the consent service and keeps the one answer that adverts need. Outlives reloads.</summary>
public sealed class DidomiController(IConsentService service, bool isEnabled)
{
    const string LogChannel = nameof(DidomiController);

    bool _isInitialized;
    bool _isReady;
    bool? _hasAccepted;

    public event Action<bool>? OnConsentPersonalizedAdsChanged;

    public bool IsEnabled => isEnabled;
    public bool HasAcceptedPersonalizedAds => !isEnabled || _hasAccepted == true;
    public bool IsConsentRequired => (isEnabled && _hasAccepted == null) || service.IsConsentRequired;

    public void Init()
    {
        if (!isEnabled || _isInitialized)
            return;
        _isInitialized = true;
        service.Ready += OnReady;
        service.StatusReceived += OnReceiveConsentStatus;
        service.DialogShown += () => Game.UIBlocker.Block(this);
        service.DialogHidden += () => Game.UIBlocker.Unblock(this);
        service.Failed += error => Tessel.LogError($"Event listener on Error: {error}", LogChannel);
        try
        {
            service.SetUp(AppSettings.Instance.DidomiTcfCreds);
        }
        catch (Exception e)
        {
            SetAnswer(false);
            Tessel.LogError($"Error initialize Didomi TCF: {e}", LogChannel);
        }
    }

    public void ShowPreferences(string placementId)
    {
        if (!_isReady)
            return;
        service.ShowPreferences();
        Game.AnalyticsController.SendEvent(EventNames.DidomiShowPreferences, (ParameterNames.Placement, placementId));
    }

    void OnReady()
    {
        _isReady = true;
        service.ShowNotice();
    }

    void OnReceiveConsentStatus() =>
        SetAnswer(!service.IsConsentRequired || (service.HasAcceptedAds && service.HasAcceptedPersonalizedAds));

    void SetAnswer(bool hasAccepted)
    {
        if (hasAccepted == _hasAccepted)
            return;
        _hasAccepted = hasAccepted;
        OnConsentPersonalizedAdsChanged.RaiseGuarded(hasAccepted);
        Game.AnalyticsController.SendEvent(EventNames.DidomiConsentStatusRecieved,
            (ParameterNames.DidomiHasAcceptedAds, service.HasAcceptedAds),
            (ParameterNames.DidomiHasAcceptedPersonalizedAds, service.HasAcceptedPersonalizedAds));
    }
}
