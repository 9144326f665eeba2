using System.Text.Json;

namespace Velvetine.Studio;

/// <summary>Hands out the web shop's payments until the game confirms each, and answers for store subscriptions.</summary>
sealed class PaymentService(ProfileStore store, Func<DateTimeOffset> clock)
{
    const int RememberedSubscriptions = 1000;
    const int RememberedPayments = 100;

    static readonly TimeSpan SubscriptionPeriod = TimeSpan.FromDays(30);

    readonly OrderedDictionary<(string Product, string Token), DateTimeOffset> _subscriptionStarts = [];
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
        return new { payments = profile.Payments.Where(profile.IsOpen) };
    }

    public object Consume(StudioRequest request)
    {
        var profile = Payer(request);
        var payment = Unconsumed(profile, request.Text("paymentId"));
        store.Save(Forget(profile with { ConsumedPaymentIds = [.. profile.ConsumedPaymentIds, payment.PaymentId] }));
        return payment;
    }

    public object SetUnableToConsume(StudioRequest request)
    {
        var profile = Payer(request);
        var payment = Unconsumed(profile, request.Text("paymentId"));
        var marked = payment with { UnableToConsume = true, UnableToConsumeError = request.Beginning("consumeError") };
        store.Save(Forget(profile with { Payments = [.. profile.Payments.Select(other => other == payment ? marked : other)] }));
        return marked;
    }

    /// <summary>With no store to ask, a subscription runs for one period from when this server first hears of it.</summary>
    public object GetSubscription(StudioRequest request)
    {
        var purchase = (request.Text("productId"), request.Text("purchaseToken"));
        var start = _subscriptionStarts.TryGetValue(purchase, out var known) ? known : clock();
        _subscriptionStarts.Remember(purchase, start, RememberedSubscriptions);
        var startTimeMillis = start.ToUnixTimeMilliseconds();
        var expiryTimeMillis = (start + SubscriptionPeriod).ToUnixTimeMilliseconds();
        return new { data = new { startTimeMillis, expiryTimeMillis } };
    }

    /// <summary>Drops the oldest settled payments, but never a gift, which is given only once.</summary>
    static Profile Forget(Profile profile)
    {
        var settled = profile.Payments.Where(payment => payment.AmountUsdMilli > 0 && !profile.IsOpen(payment));
        var payments = profile.Payments.Except(settled.SkipLast(RememberedPayments)).ToList();
        return profile with
        {
            Payments = payments,
            ConsumedPaymentIds = [.. profile.ConsumedPaymentIds.Intersect(payments.Select(payment => payment.PaymentId))],
        };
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
