namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class TaskUtil
{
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
