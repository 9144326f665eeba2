using System.Text.Json;

namespace Velvetine.Studio;

/// <summary>Hands out the web shop's payments until the game confirms each, and answers for store subscriptions.</summary>
sealed class PaymentService(ProfileStore store, Func<DateTimeOffset> clock)
{
    static readonly TimeSpan SubscriptionPeriod = TimeSpan.FromDays(30);

    readonly Dictionary<(string Product, string Token), DateTimeOffset> _subscriptionStarts = [];
    readonly HashSet<string> _knownPayers = [];

    /// <summary>The publisher's ids are not kept: after a restart of this server, every game is asked for them again.</summary>
    public object IntroducePayer(StudioRequest request)
    {
        var profile = store.Authenticate(request).Profile;
        request.Json<Dictionary<string, JsonElement>>("korbPushInfo");
        _knownPayers.Add(profile.UserId);
        return new { };
    }

    public object GetUnconsumed(StudioRequest request)
    {
        var profile = Payer(request);

        // One that the game can't read would hold up all behind it. It stays in the profile, for support.
        var open = profile.Payments
            .Where(payment => !payment.UnableToConsume && !profile.ConsumedPaymentIds.Contains(payment.PaymentId));
        return new { payments = open };
    }

    public object Consume(StudioRequest request)
    {
        var profile = Payer(request);
        var payment = Unconsumed(profile, request.Text("paymentId"));
        store.Save(profile with { ConsumedPaymentIds = [.. profile.ConsumedPaymentIds, payment.PaymentId] });
        return payment;
    }

    public object SetUnableToConsume(StudioRequest request)
    {
        var profile = Payer(request);
        var payment = Unconsumed(profile, request.Text("paymentId"));
        var marked = payment with { UnableToConsume = true, UnableToConsumeError = request.Optional("consumeError") };
        store.Save(profile with { Payments = [.. profile.Payments.Select(other => other == payment ? marked : other)] });
        return marked;
    }

    /// <summary>With no store to ask, a subscription runs for one period from when this server first hears of it.</summary>
    public object GetSubscription(StudioRequest request)
    {
        var purchase = (request.Text("productId"), request.Text("purchaseToken"));
        _subscriptionStarts.TryAdd(purchase, clock());
        var startTimeMillis = _subscriptionStarts[purchase].ToUnixTimeMilliseconds();
        var expiryTimeMillis = (_subscriptionStarts[purchase] + SubscriptionPeriod).ToUnixTimeMilliseconds();
        return new { data = new { startTimeMillis, expiryTimeMillis } };
    }

    Profile Payer(StudioRequest request)
    {
        var profile = store.Authenticate(request).Profile;
        if (request.Text("aggregatorType") != "KORB")
            throw new StudioError("AGGREGATOR_TYPE_MISMATCH");
        return _knownPayers.Contains(profile.UserId) ? profile : throw new StudioError("AGG_ID_NOT_FOUND", status: 404);
    }

    Payment Unconsumed(Profile profile, string id)
    {
        if (profile.ConsumedPaymentIds.Contains(id))
            throw new StudioError("PAYMENT_ALREADY_CONSUMED", status: 409);
        if (profile.Payments.FirstOrDefault(payment => payment.PaymentId == id) is { } own)
            return own;

        var isSomebodyElses = store.Profiles.SelectMany(other => other.Payments).Any(payment => payment.PaymentId == id);
        throw isSomebodyElses ? new StudioError("IT_IS_NOT_YOUR_PAYMENT", status: 403) : new("PAYMENT_NOT_FOUND", status: 404);
    }
}
