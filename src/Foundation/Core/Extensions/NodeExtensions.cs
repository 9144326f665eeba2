namespace Velvetine;

/// <summary>Questions and chores about nodes that several screens have.</summary>
public static partial class NodeExtensions
{
    /// <summary>Whether the two overlap or touch.</summary>
    public static bool ContainsAnyPoint(this Node self, Node container)
    {
        var (box, bounds) = (self.RectIn(container), container.LocalRect);
        return box.Min.X <= bounds.Max.X && box.Min.Y <= bounds.Max.Y && box.Max.X >= bounds.Min.X && box.Max.Y >= bounds.Min.Y;
    }
}
