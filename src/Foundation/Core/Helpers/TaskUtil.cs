using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Chores around tasks and their cancellation.</summary>
public static class TaskUtil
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

    /// <summary>True as soon as one task yields true; the others run on. A task that fails first fails the whole.</summary>
    public static async Task<bool> WhenAnyHasSuccess(params Task<bool>[] tasks)
    {
        var waiting = tasks.ToHashSet();
        while (waiting.Count > 0)
        {
            var finished = await Task.WhenAny(waiting);
            if (await finished)
                return true;
            waiting.Remove(finished);
        }
        return false;
    }
}
