using System.Runtime.CompilerServices;

namespace Velvetine.Engine;

/// <summary>What becomes of a tween when its owner goes.</summary>
public enum TweenLink { KillOnDestroy, CompleteOnDestroy, KillOnDisable, CompleteOnDisable }

/// <summary>A motion over game time. It runs from the moment it is made, unless a sequence takes it in.</summary>
public abstract partial class Tween : IWaitable
{
    public const int Forever = -1;

    Action? _onStart, _onUpdate, _onLoop, _onComplete;
    TaskCompletionSource? _finished;
    Behaviour? _owner;
    TweenLink _link;
    object? _target;
    Tween? _sequence;
    double _clock, _steppedAt, _delay, _position = -1;
    long _loop;
    int _loops = 1;
    bool _yoyo, _paused, _ended, _listed;

    private protected Tween() => Enlist();

    /// <summary>Seconds from start to end, with delay and loops.</summary>
    public float Duration => (float)TotalLength;

    /// <summary>Neither finished nor killed; it may be paused.</summary>
    public bool IsActive => !_ended && _sequence?.IsActive != false;

    public bool IsPlaying => IsActive && !_paused;

    /// <summary>Ends when the tween does, completed or killed.</summary>
    public Task Finished => !IsActive ? Task.CompletedTask
        : _sequence?.Finished ?? (_finished ??= new(TaskCreationOptions.RunContinuationsAsynchronously)).Task;

    bool IWaitable.IsDone => !IsActive;

    internal double TotalLength => _loops == Forever ? double.PositiveInfinity : _delay + Length * _loops;

    /// <summary>Seconds of one loop.</summary>
    private protected abstract double Length { get; }

    private protected bool IsPlain => _delay == 0 && _loops == 1 && _sequence == null;

    private protected bool IsOwnedDirectly => _owner != null;

    internal virtual bool IsOwned => IsOwnedDirectly;

    internal virtual bool HasLostOwner =>
        _owner != null && (!_owner.Exists() || (_link >= TweenLink.KillOnDisable && !_owner.IsEnabled));

    internal virtual bool IsHidden => _owner is { IsEnabled: false };

    public TaskAwaiter GetAwaiter() => Finished.GetAwaiter();

    public Tween Delay(float seconds)
    {
        _delay = Math.Max(0, seconds);
        if (_delay > 0)
            Postpone();
        return this;
    }

    /// <summary>Plays so many times, each from the start or, as a yoyo, every second one backwards.</summary>
    public Tween Loop(int times = Forever, bool yoyo = false)
    {
        (_loops, _yoyo) = (times < 0 ? Forever : Math.Max(1, times), yoyo);
        return this;
    }

    /// <summary>Ties the tween to an object's life, in place of the node that it moves.</summary>
    public Tween BoundTo(Behaviour owner, TweenLink link = TweenLink.KillOnDestroy)
    {
        (_owner, _link) = (owner, link);
        return this;
    }

    /// <summary>Names what <see cref="KillAll(object, bool)"/> finds this tween by, besides its owner.</summary>
    public Tween For(object target)
    {
        _target = target;
        return this;
    }

    /// <summary>Called when the delay is over.</summary>
    public Tween OnStart(Action action) => Add(ref _onStart, action);

    public Tween OnUpdate(Action action) => Add(ref _onUpdate, action);

    /// <summary>Called between two loops.</summary>
    public Tween OnLoop(Action action) => Add(ref _onLoop, action);

    /// <summary>Called at the end, but not when the tween is killed.</summary>
    public Tween OnComplete(Action action) => Add(ref _onComplete, action);

    /// <summary>Plays another tween together with the last step.</summary>
    public Tween With(Tween other) => AsSequence().Join(other);

    /// <summary>Plays another tween after everything so far.</summary>
    public Tween Then(Tween next) => AsSequence().Append(next);

    public Tween Then(Action action) => Then(After(0, action));

    public Tween ThenWait(float seconds) => Then(Wait(seconds));

    /// <summary>Plays another tween so many seconds after the start.</summary>
    public Tween Insert(float seconds, Tween other) => AsSequence().Place(seconds, other);

    public Tween Insert(float seconds, Action action) => Insert(seconds, After(0, action));

    public Tween Pause()
    {
        if (!_paused)
            _clock += Math.Max(0, Time.Real - _steppedAt);
        _paused = true;
        return this;
    }

    public void Resume()
    {
        if (!_paused)
            return;
        _paused = false;
        Enlist();
    }

    /// <summary>Stops where it is, without calling back.</summary>
    public void Kill()
    {
        _ended = true;
        _finished?.SetResult();
        _finished = null;
    }

    /// <summary>Jumps to the end and calls back. An endless tween just stops.</summary>
    public void Complete()
    {
        if (double.IsFinite(TotalLength))
            Seek(TotalLength);
        else
            Kill();
    }

    /// <summary>Shows the state so many seconds into one loop.</summary>
    private protected virtual void Show(double time) { }

    /// <summary>Goes back to the state before the start.</summary>
    private protected virtual void Rewind() { }

    /// <summary>How long nothing will change from so many seconds into one loop.</summary>
    private protected virtual double StillFor(double time) => 0;

    /// <summary>Told when the tween turns out not to start at once.</summary>
    private protected virtual void Postpone() { }

    private protected virtual TweenSequence AsSequence() => new TweenSequence().Append(this);

    private protected void Adopt(Tween step)
    {
        step._sequence = this;
        step.Postpone();
    }

    internal virtual bool Concerns(object target) => _target == target || _owner == target;

    internal double RestAt(double time) =>
        time < _delay ? _delay - time
        : _ended || time >= TotalLength ? double.PositiveInfinity
        : _yoyo || Length == 0 ? 0
        : StillFor((time - _delay) % Length);

    internal void Seek(double time)
    {
        if (time < _delay)
        {
            if (_position >= 0)
                Rewind();
            (_position, _loop) = (-1, 0);
            return;
        }

        time = Math.Min(time, TotalLength);
        if (_ended || time == _position)
            return;
        var starts = _position < 0;
        _position = time;
        if (starts)
            Log.Guard(_onStart);
        if (IsActive)
            Play(time);
    }

    void Play(double time)
    {
        var atEnd = time >= TotalLength;
        var loop = atEnd ? _loops - 1 : Length > 0 ? (long)((time - _delay) / Length) : 0;
        if (loop > _loop)
            FinishLoop();
        _loop = loop;

        var inLoop = atEnd ? Length : time - _delay - (loop > 0 ? loop * Length : 0);
        Show(RunsBackwards ? Length - inLoop : inLoop);
        Log.Guard(_onUpdate);
        if (!atEnd || !IsActive)
            return;
        if (_sequence == null)
            Kill();
        Log.Guard(_onComplete);
    }

    bool RunsBackwards => _yoyo && _loop % 2 == 1;

    void FinishLoop()
    {
        Show(RunsBackwards ? 0 : Length);
        if (!_yoyo)
            Rewind();
        Log.Guard(_onLoop);
    }

    Tween Add(ref Action? callbacks, Action action)
    {
        callbacks += action;
        return this;
    }
}
