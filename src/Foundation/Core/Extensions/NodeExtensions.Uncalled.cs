namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class NodeExtensions
{
    public static bool HasAnyActiveChild(this Node container) => container.Children.Any(child => child.IsActive);

    public static int CountActiveChildren(this Node container) => container.Children.Count(child => child.IsActive);

    /// <summary>Switches every child off and returns so many items, new ones where there were too few.</summary>
    public static List<T> EnsureEnoughItems<T>(this Node container, int count, Func<T> create) where T : Node
    {
        var items = container.Children.OfType<T>().Take(count).ToList();
        foreach (var child in container.Children.ToArray())
            child.IsActive = false;
        while (items.Count < count)
        {
            var item = create();
            item.IsActive = false;
            items.Add(container.Add(item));
        }
        return items;
    }

    /// <summary>Whether the top left or the bottom right corner is inside. The right and top edges count as outside.</summary>
    public static bool IsContain(this Node self, Node container)
    {
        var (box, bounds) = (self.RectIn(container), container.LocalRect);
        return bounds.Contains(new(box.Min.X, box.Max.Y)) || bounds.Contains(new(box.Max.X, box.Min.Y));
    }
}
