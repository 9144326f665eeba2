/*
 * Writes a StoryState as JSON beside the fingerprint of its script, and reads it back only if the
 * fingerprint matches. The serializer uses ValueConverter for values declared as object, which may
 * be of several types. Encode and Decode must mirror each other, so a new type of value needs its
 * own sign in both.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velvetine.Ink;

/// <summary>A state as JSON. It holds addresses, so it fits only the very story that wrote it.</summary>
sealed partial record SavedState(string Story, StoryState State)
{
    public static string Write(StoryState state, Script script) =>
        JsonSerializer.Serialize(new SavedState(script.Fingerprint, state), Format.Default.SavedState);

    public static StoryState Read(string json, Script script)
    {
        try
        {
            // JSON that is just null is refused with the same message as a foreign fingerprint.
            return JsonSerializer.Deserialize(json, Format.Default.SavedState) is { } saved && saved.Story == script.Fingerprint
                ? saved.State
                : throw new StoryException("The saved state belongs to another story");
        }
        catch (Exception e) when (e is JsonException or FormatException)
        {
            throw new StoryException($"The saved state is damaged: {e.Message}", e);
        }
    }

    [JsonSourceGenerationOptions(IncludeFields = true, Converters = [typeof(ValueConverter)],
        RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
    [JsonSerializable(typeof(SavedState))]
    sealed partial class Format : JsonSerializerContext;

    /// <summary>Whole numbers and truths are written as they are, the rest as text whose first sign names the type.</summary>
    sealed class ValueConverter : JsonConverter<object>
    {
        /// <summary>
        /// Only an int goes out as a number. A double such as 2.0 is written as text after '~', or
        /// it would come back as a whole number.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, object value, JsonSerializerOptions options)
        {
            if (value is int number)
                writer.WriteNumberValue(number);
            else if (value is bool truth)
                writer.WriteBooleanValue(truth);
            else
                writer.WriteStringValue(Encode(value));
        }

        /// <summary>
        /// GetInt32 throws on a fraction or a number beyond its range, and the state is then
        /// reported as damaged.
        /// </summary>
        public override object Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions _) => reader.TokenType switch
        {
            JsonTokenType.Number => reader.GetInt32(),
            JsonTokenType.String => Decode(reader.GetString()),
            _ => reader.GetBoolean(),
        };

        /// <summary>
        /// The text "hi" becomes "^hi", a target at address 42 becomes "&gt;42", and a variable
        /// gold at depth 2 becomes "&amp;2 gold".
        /// </summary>
        static string Encode(object value) => value switch
        {
            string text => $"^{text}",
            double => $"~{Values.ToText(value)}",
            DivertTarget target => $">{target.Address}",
            Reference variable => $"&{Values.ToText(variable.Depth)} {variable.Name}",
            _ => "",
        };

        /// <summary>
        /// A reference must have exactly one space, between depth and name. Null and text with an
        /// unknown sign are refused.
        /// </summary>
        static object Decode(string? text) => text switch
        {
            "" => NoValue.Instance,
            ['^', .. var rest] => rest,
            ['~', .. var rest] => double.Parse(rest, CultureInfo.InvariantCulture),
            ['>', .. var rest] => new DivertTarget(int.Parse(rest, CultureInfo.InvariantCulture)),
            ['&', .. var rest] when rest.Split(' ') is [var depth, var name] =>
                new Reference(name, int.Parse(depth, CultureInfo.InvariantCulture)),
            _ => throw new JsonException($"'{text}' is no value"),
        };
    }
}
