using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velvetine.Play;

/// <summary>Looks through the events of the managers, their parts and the game's statics for views that are gone.</summary>
static class Listeners
{
    const BindingFlags Any = BindingFlags.Public | BindingFlags.NonPublic;

    static readonly FieldInfo[] StaticEvents = [.. DatingGame.Types.Where(type => !type.ContainsGenericParameters)
        .SelectMany(type => type.GetEvents(Any | BindingFlags.Static)
            .Select(@event => type.GetField(@event.Name, Any | BindingFlags.Static)))
        .OfType<FieldInfo>()];

    public static IEnumerable<string> Forgotten()
    {
        var ofManagers = ManagersAndParts().SelectMany(owner => FieldsOf(owner.GetType()).SelectMany(it => Forgotten(it, owner)));
        return ofManagers.Concat(StaticEvents.SelectMany(field => Forgotten(field, owner: null)));
    }

    static IEnumerable<string> Forgotten(FieldInfo field, object? owner) =>
        from listener in (field.GetValue(owner) as Delegate)?.GetInvocationList() ?? []
        let view = GoneViewOf(listener.Target)
        where view != null
        select $"{view.Name} still listens to {field.DeclaringType!.Name}.{field.Name}";

    /// <summary>A lambda belongs to the views that it has captured, and to the screen in which it is written.</summary>
    static Type? GoneViewOf(object? target)
    {
        if (target is Behaviour { IsDestroyed: true })
            return target.GetType();
        var closure = target?.GetType();
        if (closure?.DeclaringType is not { } author || !closure.IsDefined(typeof(CompilerGeneratedAttribute)))
            return null;
        if (author.IsAssignableTo(typeof(BaseScreen)) && !Game.ScreenManager.Screens.Any(author.IsInstanceOfType))
            return author;
        return FieldsOf(closure).Select(field => GoneViewOf(field.GetValue(target))).FirstOrDefault(view => view != null);
    }

    static HashSet<object> ManagersAndParts()
    {
        var found = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var waiting = new Stack<object>([Game.Platform, .. Game.Managers]);
        while (waiting.TryPop(out var owner))
        {
            if (!found.Add(owner))
                continue;
            foreach (var part in FieldsOf(owner.GetType()).Select(field => field.GetValue(owner)).Where(IsPart))
                waiting.Push(part!);
        }
        return found;
    }

    static bool IsPart(object? value) =>
        value is not (null or Behaviour or Delegate or ValueType) && DatingGame.Assemblies.Contains(value.GetType().Assembly);

    static IEnumerable<FieldInfo> FieldsOf(Type? type) => type is null
        ? []
        : type.GetFields(Any | BindingFlags.Instance | BindingFlags.DeclaredOnly).Concat(FieldsOf(type.BaseType));
}
