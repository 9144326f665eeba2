using System.Reflection;

namespace Velvetine.Play;

/// <summary>Looks through the events of the hub, of its managers and of the game's statics for views that are gone.</summary>
static class Listeners
{
    const BindingFlags Any = BindingFlags.Public | BindingFlags.NonPublic;

    static readonly FieldInfo[] StaticEvents = [.. typeof(Game).Assembly.GetTypes().Where(type => !type.ContainsGenericParameters)
        .SelectMany(type => type.GetEvents(Any | BindingFlags.Static)
            .Select(@event => type.GetField(@event.Name, Any | BindingFlags.Static)))
        .OfType<FieldInfo>()];

    public static IEnumerable<string> Forgotten()
    {
        var owners = typeof(Game).GetProperties(BindingFlags.Public | BindingFlags.Static).Select(Published)
            .OfType<object>().Distinct();
        var handlers = owners.SelectMany(owner => DelegateFields(owner.GetType()).Select(field => (field, owner: (object?)owner)))
            .Concat(StaticEvents.Select(field => (field, owner: (object?)null)));

        return handlers.SelectMany(handler => (handler.field.GetValue(handler.owner) as Delegate)?.GetInvocationList() ?? [],
                (handler, listener) => (handler.field, listener))
            .Where(found => found.listener.Target is Behaviour { IsDestroyed: true })
            .Select(found => $"{found.listener.Target!.GetType().Name} still listens to "
                + $"{found.field.DeclaringType!.Name}.{found.field.Name}");
    }

    static object? Published(PropertyInfo manager)
    {
        try
        {
            return manager.GetValue(null);
        }
        catch (TargetInvocationException) // not built in this game
        {
            return null;
        }
    }

    static IEnumerable<FieldInfo> DelegateFields(Type? type) => type is null
        ? []
        : type.GetFields(Any | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(field => field.FieldType.IsAssignableTo(typeof(Delegate)))
            .Concat(DelegateFields(type.BaseType));
}
