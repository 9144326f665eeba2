namespace Velvetine.Engine;

/// <summary>What happens off the main thread. It is counted, so that a test's clock can stand still until it is done.</summary>
public static class Work
{
    public static int Pending => Stage.Thread.PendingWork;

    public static Task Run(Action work) => Track(Task.Run(work));

    public static Task<T> Run<T>(Func<T> work) => Track(Task.Run(work));

    public static Task Run(Func<Task> work) => Track(Task.Run(work));

    public static Task<T> Run<T>(Func<Task<T>> work) => Track(Task.Run(work));

    /// <summary>Counts a task that ends without the main thread's help, such as a transfer.</summary>
    public static async Task Track(Task task)
    {
        var thread = Stage.Thread;
        Interlocked.Increment(ref thread.PendingWork);
        try
        {
            // Never at once, however fast the worker was: the same game must play the same way every time.
            await task.ConfigureAwait(ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.ForceYielding);
        }
        finally
        {
            Interlocked.Decrement(ref thread.PendingWork);
        }
    }

    public static async Task<T> Track<T>(Task<T> task)
    {
        await Track((Task)task);
        return await task;
    }
}
