namespace Velvetine.Engine;

/// <summary>What nodes and components share: the lifecycle, and routines and timed calls that end with it.</summary>
public abstract class Behaviour : IDestroyable
{
    CancellationTokenSource? _lifetime;
    List<Routine>? _routines;
    bool _isCreated;
    bool _isStarted;

    public event Action? Disabled;

    /// <summary>Raised at the end of the frame in which it was destroyed, whether it was ever active or not.</summary>
    public event Action? Destroyed;

    public bool IsDestroyed { get; private protected set; }

    /// <summary>True between <see cref="OnEnable"/> and <see cref="OnDisable"/>.</summary>
    public bool IsEnabled { get; private set; }

    /// <summary>Cancelled when this is destroyed.</summary>
    public CancellationToken Lifetime => IsDestroyed ? new CancellationToken(canceled: true) : (_lifetime ??= new()).Token;

    private protected abstract bool ShouldBeEnabled { get; }

    /// <summary>Gone at once for <see cref="Existence.Exists"/>; <see cref="OnDestroy"/> follows as the frame ends.</summary>
    public abstract void Destroy();

    /// <summary>
    /// Runs up to its first yield at once and ends when this is disabled. It may yield null (the next frame),
    /// <see cref="Seconds"/>, <see cref="Until"/>, another routine, a task or a tween.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps)
    {
        var routine = new Routine(steps);
        if (!ShouldBeEnabled)
        {
            routine.Stop();
            return routine;
        }

        _routines ??= [];
        _routines.RemoveAll(earlier => earlier.IsDone);
        _routines.Add(routine);
        routine.Resume();
        return routine;
    }

    public void StopAllRoutines()
    {
        var routines = _routines;
        _routines = null;
        routines?.ForEach(routine => routine.Stop());
    }

    /// <summary>Calls once after a while, unless this is disabled first.</summary>
    public Routine After(double seconds, Action action)
    {
        return StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return Seconds(seconds);
            action();
        }
    }

    /// <summary>Calls now and then again and again, until this is disabled.</summary>
    public Routine Every(double seconds, Action action)
    {
        return StartRoutine(Steps());

        IEnumerator Steps()
        {
            while (true)
            {
                Log.Guard(action);
                yield return Seconds(seconds);
            }
        }
    }

    protected static Wait Seconds(double seconds) => Wait.Seconds(seconds);

    protected static IWaitable Until(Func<bool> condition) => Wait.Until(condition);

    /// <summary>Once, inside the call that first makes this active in the scene; parents before their children.</summary>
    protected virtual void OnCreate() { }

    protected virtual void OnEnable() { }

    /// <summary>Once, after the creator's own set-up and before the first update and drawing.</summary>
    protected virtual void OnStart() { }

    /// <summary>In every frame that happens. It doesn't cause frames: see <see cref="Stage.RequestFrame"/>.</summary>
    protected virtual void OnUpdate() { }

    protected virtual void OnLateUpdate() { }

    /// <summary>The node's size has changed.</summary>
    protected virtual void OnRectChanged() { }

    /// <summary>The window has gained or lost the focus.</summary>
    protected virtual void OnFocusChanged(bool hasFocus) { }

    protected virtual void OnDisable() { }

    /// <summary>Only for what was created.</summary>
    protected virtual void OnDestroy() { }

    internal void CreateIfDue()
    {
        if (_isCreated || !ShouldBeEnabled)
            return;
        _isCreated = true;
        Call(Hook.Create);
    }

    /// <summary>Safe to call at any time, also from within a hook that switches things on and off.</summary>
    internal void FollowActivity()
    {
        CreateIfDue();
        if (!ShouldBeEnabled)
            StopAllRoutines();
        if (IsEnabled == ShouldBeEnabled)
            return;

        IsEnabled = !IsEnabled;
        if (IsEnabled)
        {
            Lifecycle.Enlist(this, _isStarted);
            Call(Hook.Enable);
        }
        else
        {
            Call(Hook.Disable);
            Log.Guard(Disabled);
        }
    }

    internal void StartIfDue()
    {
        if (_isStarted || !IsEnabled)
            return;
        _isStarted = true;
        Call(Hook.Start);
    }

    internal void FinishDestruction()
    {
        if (_lifetime != null)
            Log.Guard(_lifetime.Cancel);
        Log.Guard(Destroyed);
        if (_isCreated)
            Call(Hook.Destroy);
        (Disabled, Destroyed) = (null, null);
    }

    internal void Call(Hook hook)
    {
        try
        {
            switch (hook)
            {
                case Hook.Create: OnCreate(); break;
                case Hook.Enable: OnEnable(); break;
                case Hook.Start: OnStart(); break;
                case Hook.Update when _isStarted: OnUpdate(); break;
                case Hook.LateUpdate when _isStarted: OnLateUpdate(); break;
                case Hook.RectChanged: OnRectChanged(); break;
                case Hook.FocusChanged: OnFocusChanged(Stage.HasFocus); break;
                case Hook.Disable: OnDisable(); break;
                case Hook.Destroy: OnDestroy(); break;
            }
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }
}
