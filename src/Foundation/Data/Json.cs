using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace Velvetine;

/// <summary>
/// The JSON of saves, settings and server messages: public members under their own names, enumerations as numbers,
/// and members that the text leaves out as the constructor made them.
/// </summary>
public static class Json
{
    static readonly JsonSerializerSettings ForWriting = new() { Converters = [new HexColors()] };

    public static JsonSerializerSettings ForReading { get; } = new(ForWriting) { ContractResolver = new SoundLists() };

    public static string Write(object? value, bool indented = false) =>
        JsonConvert.SerializeObject(value, indented ? Formatting.Indented : Formatting.None, ForWriting);

    /// <summary>Throws for a text that holds no <typeparamref name="T"/>, also for "null".</summary>
    public static T Read<T>(string text) =>
        ReadOrNull<T>(text) ?? throw new JsonSerializationException($"The text holds no {typeof(T).Name}");

    public static T? ReadOrNull<T>(string text) => JsonConvert.DeserializeObject<T>(text, ForReading);

    /// <summary>A tree that writes back as it was read: texts that look like dates stay texts.</summary>
    public static JToken Parse(string text)
    {
        using var reader = Reader(text);
        var tree = JToken.Load(reader);
        ExpectEnd(reader);
        return tree;
    }

    public static bool IsValid(string? text)
    {
        try
        {
            Parse(text ?? "");
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>The members of an object, each as compact JSON text.</summary>
    public static Dictionary<string, string> Members(string text)
    {
        using var reader = Reader(text);
        if (!reader.Read() || reader.TokenType != JsonToken.StartObject)
            throw new JsonReaderException("The text is no JSON object");

        var members = new Dictionary<string, string>();
        while (reader.Read() && reader is { TokenType: JsonToken.PropertyName, Value: string name } && reader.Read())
            members[name] = JRaw.Create(reader).Value as string ?? "null";

        if (reader is not { TokenType: JsonToken.EndObject, Depth: 0 })
            throw new JsonReaderException("The JSON object does not end");
        ExpectEnd(reader);
        return members;
    }

    static JsonTextReader Reader(string text) => new(new StringReader(text)) { DateParseHandling = DateParseHandling.None };

    static void ExpectEnd(JsonReader reader)
    {
        if (reader.Read())
            throw new JsonReaderException("More text follows the JSON value");
    }

    sealed class HexColors : JsonConverter<Color>
    {
        public override void WriteJson(JsonWriter writer, Color value, JsonSerializer serializer) =>
            writer.WriteValue($"{value}");

        public override Color ReadJson(JsonReader reader, Type type, Color old, bool hasOld, JsonSerializer serializer) =>
            Color.Hex($"{reader.Value}");
    }

    /// <summary>
    /// Left alone, the library appends to a list that has default entries, which then grows with every load, and puts a
    /// written null in the place of a collection that its readers count on.
    /// </summary>
    sealed class SoundLists : DefaultContractResolver
    {
        protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
        {
            var property = base.CreateProperty(member, memberSerialization);
            var isList = typeof(IList).IsAssignableFrom(property.PropertyType);
            if (isList && property.Writable)
                property.ObjectCreationHandling ??= ObjectCreationHandling.Replace;
            if (isList || typeof(IDictionary).IsAssignableFrom(property.PropertyType))
                property.NullValueHandling ??= NullValueHandling.Ignore;
            return property;
        }
    }
}
