namespace Velvetine;

/// <summary>How long one flow may keep the player waiting, all its steps together.</summary>
public sealed class Patience(CancellationToken life, float seconds = Patience.FlowSeconds)
{
    const float FlowSeconds = 30;

    double _end = Time.Real + seconds;

    public bool IsExhausted => Time.Real >= _end;

    /// <summary>False when the task, which then goes on in the background, takes longer.</summary>
    public async Task<bool> Await(Task<bool> task)
    {
        var first = await Task.WhenAny(task, Time.Delay(Math.Max(0, _end - Time.Real), life));
        life.ThrowIfCancellationRequested();
        return first == task && await task;
    }

    /// <summary>What the player takes to decide doesn't count.</summary>
    public async Task<T> AwaitPlayer<T>(Task<T> decision)
    {
        var start = Time.Real;
        var result = await decision;
        _end += Time.Real - start;
        return result;
    }
}
