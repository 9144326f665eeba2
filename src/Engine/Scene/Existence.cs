using System.Diagnostics.CodeAnalysis;

namespace Velvetine.Engine;

/// <summary>Something that can be gone while references to it remain.</summary>
public interface IDestroyable
{
    bool IsDestroyed { get; }
}

public static class Existence
{
    /// <summary>The one test for "still there": false for null and for destroyed alike.</summary>
    public static bool Exists([NotNullWhen(true)] this IDestroyable? thing) => thing is { IsDestroyed: false };
}
