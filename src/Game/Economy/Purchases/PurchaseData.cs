using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace Velvetine;

/// <summary>One purchase as the game sees it. <paramref name="Rewards"/> is the catalog's own list.</summary>
public sealed record PurchaseData(
    string ProductID, ProductType Type, bool IsPending, DateTime PurchaseTime, BankPurchaseResult Purchase, List<Reward>? Rewards)
{
    [JsonIgnore]
    public List<Reward> ProcessedRewards => Rewards.ProcessConversion() ?? [];

    public override string ToString() => Json.Write(this);
}

/// <summary>Reads back what a seller has sent along with its purchase.</summary>
public static class BankExtensions
{
    const string LogChannel = nameof(BankExtensions);

    public static bool TryParsePayload<T>(this BankPurchaseResult purchaseResult, [NotNullWhen(true)] out T? payload) =>
        TryParsePayload(purchaseResult.DeveloperPayload, out payload);

    public static bool TryParsePayload<T>(string? text, [NotNullWhen(true)] out T? payload)
    {
        payload = default;
        if (string.IsNullOrEmpty(text))
            return false;

        try
        {
            payload = Json.ReadOrNull<T>(text);
        }
        catch (JsonException e)
        {
            Tessel.LogError($"Couldn't parse payload into {typeof(T).Name}.\nPayload content: {text}\n{e}", LogChannel);
        }
        return payload is not null && !payload.Equals(default(T));
    }
}
