using System.Net.NetworkInformation;

namespace Velvetine;

/// <summary>Pings the config server about every ten seconds and announces when the answer changes.</summary>
public sealed partial class InternetConnectionCheckManager : IDisposable
{
    const float RequestsDelay = 10;
    const float RequestTimeout = 10;

    readonly Client _client;
    readonly HttpTransport _transport;
    double _lastCheckTime;

    public InternetConnectionCheckManager(Client client)
    {
        _client = client;
        _transport = new(client.Configuration, RequestTimeout);
        KeepPinging().Forget();
    }

    public event Action<bool>? OnConnectionStatusChanged;
    public event Action? OnReceivedPingResponse;

    public bool IsAvailable { get; private set; } = true;

    public bool IsInternetAvailable() => IsAvailable;

    /// <summary>Pings at once. Doesn't wait for the popup that a failure brings.</summary>
    public async Task<bool> CheckInternetWithPopup()
    {
        await SendPing();
        if (!IsAvailable)
        {
            UniversalPopUpView.ShowWarning(
                UniversalPopUpView.NoInternetErrorPopup, "txt_connection_error".Localize(), "title_warning", "btn_continue");
        }
        return IsAvailable;
    }

    public void Dispose() => _transport.Dispose();

    async Task KeepPinging()
    {
        while (true)
        {
            await SendPing();
            var lastCheckTime = _lastCheckTime;
            await Time.Delay(RequestsDelay, _transport.Life);
            while (lastCheckTime != _lastCheckTime) // somebody else pinged meanwhile
            {
                lastCheckTime = _lastCheckTime;
                await Time.Delay(lastCheckTime + RequestsDelay + 1 - Time.Real, _transport.Life);
            }
        }
    }

    async Task SendPing()
    {
        _transport.Life.ThrowIfCancellationRequested();
        _lastCheckTime = Time.Real;
        if (!_client.Configuration.IsLocal && !NetworkInterface.GetIsNetworkAvailable())
            SetAvailable(false);

        var reply = await _transport.Get(_client.GetPingUrl());
        SetAvailable(reply.IsSuccess);
        if (reply.IsSuccess)
        {
            _lastCheckTime = Time.Real;
            Log.Guard(OnReceivedPingResponse);
        }
    }

    void SetAvailable(bool isAvailable)
    {
        if (isAvailable == IsAvailable)
            return;
        IsAvailable = isAvailable;
        OnConnectionStatusChanged.RaiseGuarded(isAvailable);
    }
}
