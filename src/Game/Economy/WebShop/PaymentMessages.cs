using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Velvetine;

// Web-shop payments. Field names are the backend's keys.

public sealed class GetAllUnconsumedPaymentsRequest()
    : ClientRequestWithToken<PmtPayments>(Endpoint.Payments, "getAllUnconsumedPayments")
{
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

public static class PaymentsErrors
{
    public const string PaymentNotFound = "PAYMENT_NOT_FOUND";
    public const string PaymentAlreadyConsumed = "PAYMENT_ALREADY_CONSUMED";
    public const string AggregatorTypeMismatch = "AGGREGATOR_TYPE_MISMATCH";
    public const string ItIsNotYourPayment = "IT_IS_NOT_YOUR_PAYMENT";
}
