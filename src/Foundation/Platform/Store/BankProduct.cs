using System.Text.RegularExpressions;

namespace Velvetine;

public enum ProductType { Consumable, NonConsumable, Subscription }

/// <summary>A product as the store knows it. <paramref name="Price"/> is ready to be shown.</summary>
public sealed partial record BankProduct(
    string Sku, ProductType ProductType, string Currency, string Price, float PriceMicros)
{
    /// <summary>What the game calls it.</summary>
    [Newtonsoft.Json.JsonIgnore]
    public string Description => Game.Platform.Store.Goods.NameOf(Sku);

    [GeneratedRegex(@"[0-9]([0-9.,\s]*[0-9])?")]
    static partial Regex Number { get; }

    /// <summary>Another amount, with the currency's sign where the store puts it.</summary>
    public string PriceWith(double amount) => Number.Replace(Price, amount.Written("0.00"));
}

public sealed record BankProductsRequest(IReadOnlyDictionary<string, ProductType> Products);

/// <summary>Without a list of valid products the store could not be asked at all.</summary>
public sealed record BankProductsResponse(
    IReadOnlyList<BankProduct>? ValidProducts, IReadOnlyList<string>? InvalidProductsIds = null, BankError? Error = null);

public sealed record BankError(int Code, string Description, string Domain);

/// <summary>The store's report of how one purchase has ended.</summary>
public sealed record BankPurchaseResult(string ProductIdentifier, BankProduct? Product)
{
    /// <summary>The same in every report of one purchase; empty when nothing was bought.</summary>
    public string PurchaseId { get; init; } = "";

    /// <summary>When it was paid.</summary>
    public DateTime? PurchaseData { get; init; }

    public DateTime? ExpirationDate { get; init; }
    public BankError? Error { get; init; }
    public string? DeveloperPayload { get; init; }

    /// <summary>It was delivered before, if to another profile, and is reported because it is still owned.</summary>
    public bool IsRestored { get; init; }
}
