using System.Reflection;
using System.Text;

namespace Velvetine.Play;

/// <summary>
/// Finds what is on the screen by text key, shown text, field name, node name or class, never by pixels.
/// "name#2" is the second of several; "outer/inner" looks inside another element.
/// </summary>
public static class Elements
{
    static readonly Dictionary<Type, (FieldInfo Field, string Name)[]> NodeFields = [];

    /// <summary>In drawing order. What a scroll view holds counts as shown, since it can be scrolled to.</summary>
    public static List<Node> Shown(Node? root = null)
    {
        List<Node> shown = [];
        Collect(root ?? Stage.Root);
        return shown;

        void Collect(Node node)
        {
            if (!IsShown(node))
                return;

            shown.Add(node);
            foreach (var child in node.Children)
                Collect(child);
        }
    }

    public static List<Node> Named(string name, Node? root = null)
    {
        if (Exactly(name, root) is [_, ..] exact)
            return exact;

        if (name.Split('/', 2) is [var outer and not "", var inner and not ""] && Named(outer, root) is [_, ..] outers)
            return [.. outers.SelectMany(node => Named(inner, node)).Distinct()];
        if (name.Split('#') is [var many, var number] && int.TryParse(number, out var index))
            return [.. Named(many, root).Skip(index - 1).Take(1)];
        return Shown(root).FindAll(node => node is Text text && Read(text).Contains(name));
    }

    /// <summary>By a whole name only: no path, no number and no part of a text.</summary>
    public static List<Node> Exactly(string name, Node? root = null)
    {
        var inFields = Fields().Where(field => IsSame(field.Name)).Select(field => field.Node).ToHashSet();
        return Shown(root).FindAll(node => IsSame(node.Name) || IsSame(node.GetType().Name) || inFields.Contains(node)
            || IsSame((node as TextLocalizer)?.LocKey) || (node is Text text && IsSame(Read(text)))
            || node.Components.Any(component => IsSame(component.GetType().Name)));

        bool IsSame(string? other) => name.Equals(other, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>One line for each element that has a name worth knowing, indented by nesting.</summary>
    public static string Tree()
    {
        var lines = new StringBuilder();
        Describe(Stage.Root, 0, Fields().ToLookup(field => field.Node, field => field.Name), lines);
        return lines.ToString();
    }

    /// <summary>With plain blanks, as one types it into a script.</summary>
    static string Read(Text text) => text.PlainText.Replace('\u00A0', ' ').Replace('\u202F', ' ');

    static bool IsShown(Node node) => node is { IsActiveInHierarchy: true, Alpha: > 0.02f, Scale: { X: not 0, Y: not 0 } };

    static void Describe(Node node, int depth, ILookup<Node, string> fields, StringBuilder lines)
    {
        if (!IsShown(node))
            return;

        if (Description(node, fields) is { } description)
            lines.Append(' ', 2 * depth++).AppendLine(description);
        foreach (var child in node.Children)
            Describe(child, depth, fields, lines);
    }

    static string? Description(Node node, ILookup<Node, string> fields)
    {
        if (node is Text { Value: "" })
            return null;
        if (node is Text text)
            return $"\"{Read(text).ReplaceLineEndings(" ")}\" {(text as TextLocalizer)?.LocKey}".TrimEnd();

        var type = node.GetType();
        var isPlain = node is Plate or Shade or Image or Group && type.Name == node.Name
            && (type.Assembly == typeof(Node).Assembly || type == typeof(Plate) || type == typeof(Ticket));
        if (isPlain || node.Name is nameof(Node) or nameof(Shape))
            return null;

        var state = node switch
        {
            BaseScreen { IsSleeping: true } => "(asleep)",
            { Interactable: false } => "(off)",
            Toggle { IsOn: true } => "(on)",
            _ => null,
        };
        return string.Join(' ', fields[node].Prepend(node.Name).Append(state).OfType<string>().Distinct());
    }

    static IEnumerable<(Node Node, string Name)> Fields()
    {
        foreach (var owner in Stage.Root.GetAll<Behaviour>())
        {
            foreach (var (field, name) in FieldsOf(owner.GetType()))
            {
                if (field.GetValue(owner) is Node node)
                    yield return (node, name);
            }
        }
    }

    /// <summary>The fields in which the game's own classes keep nodes.</summary>
    static (FieldInfo Field, string Name)[] FieldsOf(Type? type)
    {
        if (type is null || type.Assembly == typeof(Node).Assembly)
            return [];
        if (NodeFields.TryGetValue(type, out var known))
            return known;

        var own = type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => field.DeclaringType == type && field.FieldType.IsAssignableTo(typeof(Node)))
            .Select(field => (field, field.Name.Split('>')[0].TrimStart('_', '<')));
        return NodeFields[type] = [.. own, .. FieldsOf(type.BaseType)];
    }
}
