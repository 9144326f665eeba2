using Newtonsoft.Json;

namespace Velvetine;

// Asking the server for payments, and confirming each. Every step answers whether the poll may go on.
public sealed partial class TopUpsManager
{
    readonly HashSet<string?> _skippedPaymentIds = [];
    bool _isPolling;
    bool _wereKitIdsSent;
    double _lastPollTime = double.NegativeInfinity;

    public void SlowUpdate()
    {
        var isDue = Time.Real > _lastPollTime + _config.timeBetweenUpdatesSeconds;
        if (Enabled && isDue && !_isPolling && Game.StartScreensQueueManager.IsQueueEnded && Game.Synchronization.IsStateSettled)
            GetTopUps().Forget();
    }

    public async Task<bool> GetTopUps()
    {
        _isPolling = true;
        try
        {
            if (!_wereKitIdsSent && !await SendKORBIds())
                return false;
            return !Enabled || (await ConsumePaymentInProgress() && await ProcessPayments());
        }
        finally
        {
            _isPolling = false;
            if (_wereKitIdsSent)
                _lastPollTime = Time.Real;
        }
    }

    async Task<bool> SendKORBIds()
    {
        var ids = new SsaDtoKorbPushInfo
        {
            userId = Game.KORBController.UserId,
            deviceId = Game.Platform.Device.UniqueId,
            deviceToken = "NotImplemented",
        };
        try
        {
            await Send(new SetKorbPushInfoRequest { korbPushInfo = ids });
            return _wereKitIdsSent = true;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            return Failed("Error sending korb ids", e);
        }
    }

    async Task<bool> ProcessPayments()
    {
        try
        {
            foreach (var payment in (await SendAsKnownPayer(() => new GetAllUnconsumedPaymentsRequest())).payments ?? [])
            {
                if (!_skippedPaymentIds.Contains(payment.paymentId) && !await CompleteOrSkip(payment))
                    return false;
            }
            return true;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            return Failed("Error sending top up info request", e);
        }
    }

    async Task<bool> CompleteOrSkip(PmtPaymentContent payment)
    {
        if (ReadPayload(payment) is not { } payload)
            return false;

        if (payload.IsTooNewFor(Game.Platform.Device.AppVersion))
        {
            Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(ShowUpdatePopup);
        }
        else if (payload.rewards is not [_, ..] rewards)
        {
            Tessel.LogError($"Empty rewards in payment id: {payment.paymentId}, payload: {payment.developerPayload}", LogChannel);
        }
        else
        {
            Grant(payment, rewards, payload.bonusId);
            return await ConsumePaymentInProgress();
        }
        _skippedPaymentIds.Add(payment.paymentId);
        return true;
    }

    static TopUpPayload? ReadPayload(PmtPaymentContent payment)
    {
        try
        {
            var payload = Json.Read<TopUpPayload>(payment.developerPayload ?? "");
            return payload.HasNegativeAmount ? throw new JsonException("A reward is negative") : payload;
        }
        catch (JsonException e)
        {
            Tessel.LogError($"Can't deserialize payload: {payment.developerPayload}. Exception:\n{e}", LogChannel);
            ReportUnableToConsume(payment.paymentId, $"Bad payload: {payment.developerPayload}").Forget();
            return null;
        }
    }

    async Task<bool> ConsumePaymentInProgress()
    {
        if (_data.inProgressPaymentId is not { Length: > 0 } id)
            return true;

        // The server must keep a payment whose goods a crash or a conflict between saves could still undo.
        if (!storage.Save() || !await Game.Synchronization.TrySecureStateAsync(isPlayerWaiting: true))
            return false;

        try
        {
            await SendAsKnownPayer(() => new ConsumePaymentRequest { paymentId = id });
        }
        catch (NetworkException e) when (e.code
            is PaymentsErrors.PaymentAlreadyConsumed or PaymentsErrors.PaymentNotFound or PaymentsErrors.ItIsNotYourPayment)
        {
            // The server will never list it again, and insisting would hold up every payment after it.
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            if (e is not NetworkException)
                ReportUnableToConsume(id, $"Error consuming payment:\n{e}").Forget();
            return Failed("Error consuming payment", e);
        }

        _data.inProgressPaymentId = null;
        storage.Save();
        Game.Synchronization.RequireSynchronization(important: true);
        return true;
    }

    /// <summary>A server that has forgotten the kit's ids is told them again, once.</summary>
    async Task<T> SendAsKnownPayer<T>(Func<ClientRequestWithToken<T>> request) where T : class
    {
        try
        {
            return await Send(request());
        }
        catch (NetworkException e) when (e.code == SynchronizationError.AggIdNotFound)
        {
            if (!await SendKORBIds())
                throw;
            return await Send(request());
        }
    }

    static async Task ReportUnableToConsume(string? paymentId, string error)
    {
        try
        {
            await Send(new SetUnableToConsumeRequest { paymentId = paymentId, consumeError = error });
        }
        catch (NetworkException)
        {
            // The next poll meets the payment again.
        }
    }

    static Task<T> Send<T>(ClientRequestWithToken<T> request) where T : class
    {
        request.ssaToken = Game.MetadataStorage.token;
        return request.SendAsync(Game.Client);
    }

    static bool Failed(string what, Exception error)
    {
        Tessel.LogError($"{what}:\n{error}", LogChannel);
        return false;
    }
}
