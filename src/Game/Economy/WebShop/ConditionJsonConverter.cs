using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Velvetine;

/// <summary>The "type" by which JSON names a condition's class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ConditionIdAttribute(string id) : Attribute
{
    public string Id => id;
}

/// <summary>Reads and writes a condition as an object with a "type" and the fields of that class.</summary>
public sealed class ConditionJsonConverter : JsonConverter<ICondition>
{
    const string TypeKey = "type";

    /// <summary>Listed, because to search for them would load every class of the game during start-up.</summary>
    static readonly Dictionary<string, Type> Classes = new[]
    {
        typeof(AndCondition), typeof(GemsSpentCondition), typeof(PlayerLifetimeCondition),
        typeof(TopUpFreeGiftReceivedCondition), typeof(TopUpNotificationPopupViewedCondition),
    }.ToDictionary(IdOf);

    public override ICondition ReadJson(
        JsonReader reader, Type objectType, ICondition? existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        var json = JObject.Load(reader);
        var id = (string?)json[TypeKey] ?? throw new JsonSerializationException("Missing $type field.");
        var type = Classes.GetValueOrDefault(id) ?? throw new JsonSerializationException($"Unknown type: {id}");
        var condition = (ICondition)Activator.CreateInstance(type)!;
        json.Remove(TypeKey);
        serializer.Populate(json.CreateReader(), condition);
        return condition;
    }

    public override void WriteJson(JsonWriter writer, ICondition? value, JsonSerializer serializer)
    {
        var type = value!.GetType();
        var members = new OrderedDictionary<string, object?> { [TypeKey] = IdOf(type) };
        foreach (var field in type.GetFields())
            members[field.Name] = field.GetValue(value);
        serializer.Serialize(writer, members);
    }

    static string IdOf(Type type) => type.GetCustomAttribute<ConditionIdAttribute>()?.Id
        ?? throw new InvalidOperationException($"Type {type} doesn't have a {nameof(ConditionIdAttribute)}");
}
