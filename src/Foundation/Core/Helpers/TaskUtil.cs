using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Chores around tasks and their cancellation.</summary>
public static partial class TaskUtil
{
    public static void CancelAndDisposeIfNotNull(this CancellationTokenSource? source)
    {
        if (source is not { IsCancellationRequested: false })
            return;
        source.Cancel();
        source.Dispose();
    }

    /// <summary>Cancels what ran on the old source and puts a new one in its place.</summary>
    public static CancellationToken RefreshToken([NotNull] ref CancellationTokenSource? source)
    {
        source.CancelAndDisposeIfNotNull();
        source = new();
        return source.Token;
    }
}
