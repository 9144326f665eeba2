using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Velvetine;

/// <summary>Finds what no section can mean: nulls where its class declares none, and spans of time that no date can hold.</summary>
public sealed class SectionFaults
{
    /// <summary>A thousand years: the sum of several spans still makes a date.</summary>
    const double LongestDays = 365_000;

    readonly NullabilityInfoContext _nullability = new();
    readonly Dictionary<Type, Member[]> _members = [];

    /// <summary>Such as "tabsList[1].id is null".</summary>
    public static IEnumerable<string> In(object section) =>
        new SectionFaults().Search(section, declared: null, "").Select(fault => fault.TrimStart('.'));

    IEnumerable<string> Search(object? value, NullabilityInfo? declared, string path)
    {
        if (value == null)
            return declared?.ReadState == NullabilityState.NotNull ? [$"{path} is null"] : [];

        return Json.ForReading.ContractResolver!.ResolveContract(value.GetType()) switch
        {
            JsonObjectContract contract => MembersOf(contract).SelectMany(
                member => Search(member.Property.ValueProvider!.GetValue(value), member.Declared, $"{path}.{member.Property}")),
            JsonDictionaryContract => ((IDictionary)value).Keys.Cast<object>().SelectMany(
                key => Search(((IDictionary)value)[key], ItemOf(declared), $"{path}[{key}]")),
            JsonArrayContract => ((IEnumerable)value).Cast<object?>().SelectMany(
                (item, index) => Search(item, ItemOf(declared), $"{path}[{index}]")),
            _ => IsTooLong(value, path[(path.LastIndexOf('.') + 1)..]) ? [$"{path} is longer than any date can hold"] : [],
        };
    }

    static bool IsTooLong(object value, string name) => value is int or float or double
        && DaysIn(name) is > 0 and var days && !(Math.Abs(Convert.ToDouble(value)) * days <= LongestDays);

    /// <summary>What a number of that name counts; 0 unless it is time. A reward's amount may be the hours of a booster.</summary>
    static double DaysIn(string name) => name.ToLowerInvariant() switch
    {
        "duration" => 31,
        "amount" or "booster" => 1 / 24.0,
        var words when words.Contains("weeks") => 7,
        var words when words.Contains("days") => 1,
        var words when words.Contains("hours") => 1 / 24.0,
        var words when words.Contains("minutes") || words.Contains("mins") => 1 / 1440.0,
        var words when words.Contains("sec") => 1 / 86400.0,
        _ => 0,
    };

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
