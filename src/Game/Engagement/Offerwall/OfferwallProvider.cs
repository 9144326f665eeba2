namespace Velvetine;

public enum OfferwallConnectStatus { None, ConnectionInProgress, Connected }

public enum OfferwallRequestStatus { None, RequestInProgress, ContentReady, RequestError }

/// <summary>Keeps the offerwall's service connected and one wall loaded.</summary>
public sealed class OfferwallProvider(IOfferwallService service, InternetConnectionCheckManager internet, CancellationToken life)
{
    public const string PlacementId = "Offerwall";
    const string LogChannel = nameof(OfferwallProvider);
    const float ReconnectTimeoutSeconds = 30;

    OfferwallConnectStatus _connectStatus;
    OfferwallRequestStatus _requestStatus;

    public event Action? OnConnected, OnDismissed;

    public bool IsAvailable => _connectStatus == OfferwallConnectStatus.Connected;

    public bool IsReady => IsAvailable && _requestStatus == OfferwallRequestStatus.ContentReady;

    public bool IsShowing { get; private set; }

    public void Init()
    {
        internet.OnConnectionStatusChanged += _ => ConnectIfNeed().Forget();
        ConnectIfNeed().Forget();
    }

    /// <summary>Does nothing while the wall is loaded or on its way.</summary>
    public async Task RequestContent()
    {
        if (!IsAvailable || _requestStatus is OfferwallRequestStatus.RequestInProgress or OfferwallRequestStatus.ContentReady)
            return;

        _requestStatus = OfferwallRequestStatus.RequestInProgress;
        var isLoaded = await service.RequestContent(PlacementId, life);
        _requestStatus = isLoaded ? OfferwallRequestStatus.ContentReady : OfferwallRequestStatus.RequestError;
        if (!isLoaded)
            Tessel.LogError($"Request content failed for placement with id: <{PlacementId}>", LogChannel);
    }

    /// <summary>A wall that isn't loaded is only requested again.</summary>
    public async Task ShowOfferwall()
    {
        if (IsReady)
        {
            Game.AnalyticsController.SendEvent(EventNames.OfferwallTryShow);
            _requestStatus = OfferwallRequestStatus.None;
            IsShowing = true;
            var showing = service.ShowContent(PlacementId);
            Game.AnalyticsController.SendEvent(EventNames.OfferwallShown);
            await showing;
            IsShowing = false;
            OnDismissed.RaiseGuarded();
        }
        await RequestContent();
    }

    async Task ConnectIfNeed()
    {
        while (_connectStatus == OfferwallConnectStatus.None && internet.IsInternetAvailable())
        {
            _connectStatus = OfferwallConnectStatus.ConnectionInProgress;
            if (await service.Connect(AppSettings.Instance.TapjoySetting.SdkKey, life))
            {
                _connectStatus = OfferwallConnectStatus.Connected;
                OnConnected.RaiseGuarded();
                await RequestContent();
                return;
            }

            _connectStatus = OfferwallConnectStatus.None;
            Tessel.LogError($"The offerwall can't connect, trying again in {ReconnectTimeoutSeconds} s", LogChannel);
            await Time.Delay(ReconnectTimeoutSeconds, life);
        }
    }
}
