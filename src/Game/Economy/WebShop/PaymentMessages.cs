using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Velvetine;

// Web-shop payments, store subscriptions and promo codes. Field names are the backend's keys.

public sealed class GetAllUnconsumedPaymentsRequest()
    : ClientRequestWithToken<PmtPayments>(Endpoint.Payments, "getAllUnconsumedPayments")
{
    public PmtAggregatorType aggregatorType;
}

public sealed class GetUnconsumedPaymentByPaymentIdRequest()
    : ClientRequestWithToken<PmtPaymentContent>(Endpoint.Payments, "getUnconsumedPaymentByPaymentId")
{
    public string? paymentId;
    public PmtAggregatorType aggregatorType;
}

public sealed class ConsumePaymentRequest() : ClientRequestWithToken<PmtPaymentContent>(Endpoint.Payments, "consumePayment")
{
    public string? paymentId;
    public PmtAggregatorType aggregatorType;
}

public sealed class SetUnableToConsumeRequest()
    : ClientRequestWithToken<PmtPaymentContent>(Endpoint.Payments, "setUnableToConsume")
{
    public string? paymentId;
    public PmtAggregatorType aggregatorType;
    [OptionalParameter] public string? consumeError;
}

public sealed class GetAndroidSubscriptionInfoRequest()
    : ClientRequest<SsaDtoAndroidSubscriptionInfo>(Endpoint.Synchronization, "subscriptions/getAndroidSubscriptionInfo")
{
    public string? productId;
    public string? purchaseToken;
}

public sealed class ConsumePromoCodeRequest() : ClientRequest<PrmDtoCodeConsumption>(Endpoint.Promocodes, "prm/consumePromoCode")
{
    public string? promoCode;
}

[JsonConverter(typeof(StringEnumConverter))]
public enum GcsSkarnDeviceType { ANDROID, IOS, SRV, EDITOR, WEBGL, ASAMSUNG }

[JsonConverter(typeof(StringEnumConverter))]
public enum PmtAggregatorType { KORB }

public sealed class PmtPaymentContent
{
    public string? paymentId;
    public string? transactionId;
    public string? bundleId;
    public GcsSkarnDeviceType deviceType;
    public string? developerPayload;
    public bool isSubscription;
    public PmtAggregatorType aggregatorType;
    public PmtSubscriptionInfo? subscriptionInfo;
    public long payedAt;

    /// <summary>Cents, despite its name.</summary>
    public int amountUsdMilli;

    public bool unableToConsume;
    public string? unableToConsumeError;
}

public sealed class PmtPayments
{
    public List<PmtPaymentContent> payments = [];
}

public sealed class PmtSubscriptionInfo
{
    public long start;
    public long end;
}

public sealed class PrmDtoCodeConsumption
{
    public string? payload;
}

/// <summary>The store's subscription record as the server relays it.</summary>
public sealed class SsaDtoAndroidSubscriptionInfo
{
    public Dictionary<string, object?> data = [];

    public (long Start, long Expiry) GetInfo()
    {
        TryGetLong("startTimeMillis", out var start);
        TryGetLong("expiryTimeMillis", out var expiry);
        return (start, expiry);
    }

    public bool TryGetLong(string key, out long result)
    {
        switch (data.GetValueOrDefault(key))
        {
            case string text:
                return long.TryParse(text, out result);
            case long number:
                result = number;
                return true;
            default:
                Tessel.LogError($"Couldn't parse value of {key}", "DefaultLogChannel");
                result = 0;
                return false;
        }
    }
}

public static class PaymentsErrors
{
    public const string PaymentNotFound = "PAYMENT_NOT_FOUND";
    public const string PaymentAlreadyConsumed = "PAYMENT_ALREADY_CONSUMED";
    public const string AggregatorTypeMismatch = "AGGREGATOR_TYPE_MISMATCH";
    public const string ItIsNotYourPayment = "IT_IS_NOT_YOUR_PAYMENT";
}

public static class PromoCodesError
{
    public const string ErrorCodeUnknown = "PRM_UNKNOWN_CODE";
    public const string ErrorCodeAlreadyConsumed = "PRM_CODE_IS_CONSUMED";
}
