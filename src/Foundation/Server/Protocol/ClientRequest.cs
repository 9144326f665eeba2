using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Velvetine;

public enum Endpoint { Broadcasts, Bundles, Promocodes, Synchronization, TesterLogs, Payments }

/// <summary>Marks a request parameter that is left out when it is null; any other null parameter is an error.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OptionalParameterAttribute : Attribute;

/// <summary>Marks a request behind which the player can do nothing but wait: it gets one short try.</summary>
public interface IKeepsPlayerWaiting;

/// <summary>The parts of a request's form, in the order in which they are sent.</summary>
public sealed record RequestForm(List<(string Name, string Text)> Texts, List<(string Name, byte[] Bytes)> Files)
{
    public bool IsPlayerWaiting { get; init; }
}

/// <summary>Posts a request's form to its service and reads the reply.</summary>
public interface INetworkClient
{
    Task<T> SendRequest<T>(Endpoint endpoint, string method, RequestForm form) where T : class;
}

/// <summary>A call to the backend, answered with a <typeparamref name="T"/>. Its public fields are its parameters.</summary>
public abstract partial class ClientRequest<T>(Endpoint endpoint, string method) where T : class
{
    static readonly ConcurrentDictionary<Type, (FieldInfo Field, bool IsOptional)[]> Parameters = new();

    /// <summary>Stays the same on every retry, so that the server can tell a repetition from a new request.</summary>
    public string _reqId = Guid.NewGuid().ToString();

    public async Task<T> SendAsync(INetworkClient client) => await client.SendRequest<T>(endpoint, method, GetFields());

    public RequestForm GetFields()
    {
        var form = new RequestForm([("_clientVersion", ProtocolUtils.GetVersion())], [])
        {
            IsPlayerWaiting = this is IKeepsPlayerWaiting,
        };
        foreach (var (field, isOptional) in Parameters.GetOrAdd(GetType(), type => [.. ListParameters(type)]))
        {
            var value = field.GetValue(this);
            if (value is byte[] bytes)
                form.Files.Add((field.Name, bytes));
            else if (value != null)
                form.Texts.Add((field.Name, Encode(value)));
            else if (!isOptional)
                throw new ArgumentNullException(field.Name);
        }
        return form;
    }

    static string Encode(object value) => value is IConvertible plain
        ? plain.ToString(CultureInfo.InvariantCulture)
        : Json.Write(value);

    // The backend expects a request's own fields first, then those of its base classes.
    static IEnumerable<(FieldInfo, bool)> ListParameters(Type request)
    {
        const BindingFlags Declared = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;
        for (var type = request; type != null; type = type.BaseType)
            foreach (var field in type.GetFields(Declared).OrderBy(field => field.MetadataToken))
                yield return (field, field.FieldType.IsValueType || field.IsDefined(typeof(OptionalParameterAttribute)));
    }
}

/// <summary>A call made in the name of the player's profile.</summary>
public abstract class ClientRequestWithToken<T>(Endpoint endpoint, string method) : ClientRequest<T>(endpoint, method)
    where T : class
{
    public string? ssaToken;
}
