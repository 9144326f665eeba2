using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Velvetine;

/// <summary>Finds the nulls that a JSON text has put where its class declares none.</summary>
public sealed class MissingValues
{
    readonly NullabilityInfoContext _nullability = new();
    readonly Dictionary<Type, Member[]> _members = [];

    /// <summary>Their places, such as "tabsList[1].id".</summary>
    public static IEnumerable<string> In(object section) => new MissingValues().Search(section, declared: null, "");

    IEnumerable<string> Search(object? value, NullabilityInfo? declared, string path)
    {
        if (value == null)
            return declared?.ReadState == NullabilityState.NotNull ? [path.TrimStart('.')] : [];

        return Json.ForReading.ContractResolver!.ResolveContract(value.GetType()) switch
        {
            JsonObjectContract contract => MembersOf(contract).SelectMany(
                member => Search(member.Property.ValueProvider!.GetValue(value), member.Declared, $"{path}.{member.Property}")),
            JsonDictionaryContract => ((IDictionary)value).Keys.Cast<object>().SelectMany(
                key => Search(((IDictionary)value)[key], ItemOf(declared), $"{path}[{key}]")),
            JsonArrayContract => ((IEnumerable)value).Cast<object?>().SelectMany(
                (item, index) => Search(item, ItemOf(declared), $"{path}[{index}]")),
            _ => [],
        };
    }

    Member[] MembersOf(JsonObjectContract contract)
    {
        if (!_members.TryGetValue(contract.UnderlyingType, out var members))
        {
            members = [.. contract.Properties.Where(it => it.Writable && !it.Ignored).Select(Read)];
            _members.Add(contract.UnderlyingType, members);
        }
        return members;
    }

    Member Read(JsonProperty property) => new(property, property.DeclaringType!.GetMember(property.UnderlyingName!)[0] switch
    {
        FieldInfo field => _nullability.Create(field),
        var member => _nullability.Create((PropertyInfo)member),
    });

    static NullabilityInfo? ItemOf(NullabilityInfo? collection) =>
        collection?.ElementType ?? collection?.GenericTypeArguments.LastOrDefault();

    sealed record Member(JsonProperty Property, NullabilityInfo Declared);
}
