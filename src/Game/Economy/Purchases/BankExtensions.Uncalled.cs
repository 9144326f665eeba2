using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class BankExtensions
{
    public static bool TryParsePayload<T>(this BankPurchaseResult purchaseResult, [NotNullWhen(true)] out T? payload) =>
        TryParsePayload(purchaseResult.DeveloperPayload, out payload);
}
