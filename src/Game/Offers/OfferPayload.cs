namespace Velvetine;

/// <summary>Travels with the purchase of a shelf's pack, and names the offer on whose terms it was begun.</summary>
public sealed record OfferPayload(string? id)
{
    public static string Write(string id) => Json.Write(new OfferPayload(id));

    /// <summary>Other sellers' payloads need not be objects.</summary>
    public static bool Names(string? text, string id) =>
        text is ['{', ..] && BankExtensions.TryParsePayload(text, out OfferPayload? payload) && payload.id == id;
}
