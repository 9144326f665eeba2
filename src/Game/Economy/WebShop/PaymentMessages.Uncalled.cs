namespace Velvetine;

// What the game never asks: single payments, store subscriptions and promo codes. Field names are the backend's keys.

public sealed class GetUnconsumedPaymentByPaymentIdRequest()
    : ClientRequestWithToken<PmtPaymentContent>(Endpoint.Payments, "getUnconsumedPaymentByPaymentId")
{
    public string? paymentId;
    public PmtAggregatorType aggregatorType;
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

public static class PromoCodesError
{
    public const string ErrorCodeUnknown = "PRM_UNKNOWN_CODE";
    public const string ErrorCodeAlreadyConsumed = "PRM_CODE_IS_CONSUMED";
}
