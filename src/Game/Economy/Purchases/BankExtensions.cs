/*
 * Turns the JSON text stored with a purchase back into a typed payload, reporting failure as false
 * instead of throwing on malformed JSON.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace Velvetine;

/// <summary>Reads back what a seller has sent along with its purchase.</summary>
public static partial class BankExtensions
{
    const string LogChannel = nameof(BankExtensions);

    public static bool TryParsePayload<T>(string? text, [NotNullWhen(true)] out T? payload)
    {
        payload = default;
        if (text.IsNullOrEmpty())
            return false;

        try
        {
            payload = Json.ReadOrNull<T>(text);
        }
        catch (JsonException e)
        {
            Tessel.LogError($"Couldn't parse payload into {typeof(T).Name}.\nPayload content: {text}\n{e}", LogChannel);
        }
        // A value equal to its type's default counts as no payload: "0" read as an int gives
        // false.
        return payload is not null && !payload.Equals(default(T));
    }
}
