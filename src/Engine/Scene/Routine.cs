namespace Velvetine.Engine;

/// <summary>Anything that a routine can wait for by yielding it.</summary>
public interface IWaitable
{
    bool IsDone { get; }
}

/// <summary>A pause in a routine.</summary>
public sealed record Wait(double Duration)
{
    public static Wait Seconds(double seconds) => new(seconds);

    public static IWaitable Until(Func<bool> condition) => new Condition(condition);

    sealed class Condition(Func<bool> isMet) : IWaitable
    {
        public bool IsDone => isMet();
    }
}

/// <summary>A method that goes on in later frames. See <see cref="Behaviour.StartRoutine"/>.</summary>
public sealed class Routine : IWaitable
{
    readonly Stack<IEnumerator> _calls = [];
    readonly Action _resume;
    IWaitable? _awaited;
    Alarm? _alarm;

    internal Routine(IEnumerator steps)
    {
        _calls.Push(steps);
        _resume = Resume;
    }

    public bool IsDone => _calls.Count == 0;

    public void Stop()
    {
        _alarm?.Cancel();
        _calls.Clear();
    }

    internal void Resume()
    {
        try
        {
            while (!IsDone && !IsHeldUp() && Advance())
            {
            }
        }
        catch (Exception exception)
        {
            Stop();
            Log.Error(exception);
        }
    }

    bool IsHeldUp()
    {
        if (_awaited is not { IsDone: false })
        {
            _awaited = null;
            return false;
        }

        _alarm = Time.After(0, _resume);
        return true;
    }

    /// <summary>Takes one step and tells whether the next can follow at once.</summary>
    bool Advance()
    {
        var steps = _calls.Peek();
        var hasMore = steps.MoveNext();
        if (IsDone) // stopped from within
            return false;
        if (!hasMore)
        {
            _calls.Pop();
            return true;
        }

        switch (steps.Current)
        {
            case IEnumerator inner:
                _calls.Push(inner);
                return true;
            case IWaitable waitable:
                _awaited = waitable;
                return true;
            case Task task:
                ResumeAfter(task).Forget();
                return false;
            case Wait or null:
                _alarm = Time.After((steps.Current as Wait)?.Duration ?? 0, _resume);
                return false;
            default:
                throw new InvalidOperationException($"A routine can't wait for a {steps.Current.GetType().Name}");
        }
    }

    /// <summary>The routine goes on however the task ended; a failure is logged.</summary>
    async Task ResumeAfter(Task task)
    {
        try
        {
            await task;
        }
        finally
        {
            Resume();
        }
    }
}
