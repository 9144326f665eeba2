namespace Velvetine.Engine;

// Making tweens, and the list of those that run.
public abstract partial class Tween
{
    // Eighteen frames of a sixtieth must make 0.3 seconds, however they round.
    const double Tolerance = 1e-5;

    static readonly List<Tween> Running = [];
    static Alarm? _wakeUp;

    static Tween()
    {
        Stage.Animating += Advance;
        Stage.Unloading += KillAll;
        Stage.Unloaded += KillAll;
    }

    /// <summary>Whether a tween is under way that will end by itself.</summary>
    public static bool AnyFinitePlaying => Running.Exists(tween => tween.RunsByItself && double.IsFinite(tween.TotalLength));

    bool RunsByItself => _sequence == null && IsPlaying;

    public static Tween Value(float from, float to, float seconds, Action<float> set, Ease ease = Ease.OutQuad) =>
        Value(() => from, to, seconds, set, ease);

    public static Tween Value(Vector2 from, Vector2 to, float seconds, Action<Vector2> set, Ease ease = Ease.OutQuad) =>
        Value(() => from, to, seconds, set, ease);

    public static Tween Value(Color from, Color to, float seconds, Action<Color> set, Ease ease = Ease.OutQuad) =>
        Value(() => from, to, seconds, set, ease);

    /// <summary>Starts from whatever <paramref name="from"/> says when the tween's turn comes.</summary>
    public static Tween Value(Func<float> from, float to, float seconds, Action<float> set, Ease ease = Ease.OutQuad) =>
        new ValueTween<float>(from, (start, t) => t == 1 ? to : start + (to - start) * t, set, seconds, ease);

    public static Tween Value(Func<Vector2> from, Vector2 to, float seconds, Action<Vector2> set, Ease ease = Ease.OutQuad) =>
        new ValueTween<Vector2>(from, (start, t) => t == 1 ? to : start + (to - start) * t, set, seconds, ease);

    public static Tween Value(Func<Color> from, Color to, float seconds, Action<Color> set, Ease ease = Ease.OutQuad) =>
        new ValueTween<Color>(from, (start, t) => t == 1 ? to : Color.Lerp(start, to, t), set, seconds, ease);

    /// <summary>Counts in whole numbers.</summary>
    public static Tween Count(long from, long to, float seconds, Action<long> set, Ease ease = Ease.OutQuad) =>
        new ValueTween<long>(() => from, (start, t) => start + (long)Math.Round((to - start) * (double)t), set, seconds, ease);

    /// <summary>
    /// An authored track: values at given seconds, eased from each to the next. Tracks join by <see cref="With"/>.
    /// </summary>
    public static Tween Keys(Action<float> set, (float Seconds, float Value)[] keys, Ease ease = Ease.InOutSine)
    {
        Func<float, float, float, float> blend = (from, to, share) => float.Lerp(from, to, ease.At(share));
        return Value(0, keys[^1].Seconds, keys[^1].Seconds, time => set(Keyframes.At(keys, time, blend)), Ease.Linear);
    }

    public static Tween Wait(float seconds) => new Interval(Math.Max(0, seconds));

    public static Tween After(float seconds, Action action) => Wait(seconds).OnComplete(action);

    /// <summary>An empty sequence. <c>Then</c>, <c>With</c> and <c>Insert</c> add to it and return it.</summary>
    public static Tween Sequence() => new TweenSequence();

    /// <summary>Ends the tweens that move, are bound to or were made for a target, and the sequences that hold one.</summary>
    public static void KillAll(object target, bool complete = false)
    {
        foreach (var tween in Running.FindAll(tween => tween._sequence == null && tween.IsActive && tween.Concerns(target)))
            tween.End(complete);
    }

    public static void KillAll() => Running.ForEach(tween => tween.Kill());

    static void Advance()
    {
        // Tweens that callbacks make wait for the next frame.
        for (int i = 0, count = Running.Count; i < count; i++)
            Running[i].Step();
        foreach (var tween in Running)
            tween._listed = tween._sequence == null && !tween._ended;
        Running.RemoveAll(tween => !tween._listed);
        AskForNextFrame();
    }

    /// <summary>Delays, pauses within sequences and endless tweens on hidden objects let the loop sleep.</summary>
    static void AskForNextFrame()
    {
        var rest = double.PositiveInfinity;
        foreach (var tween in Running)
        {
            if (tween.IsPlaying && (double.IsFinite(tween.TotalLength) || !tween.IsHidden))
                rest = Math.Min(rest, tween.RestAt(tween._clock));
        }

        if (rest <= Time.FrameSeconds)
        {
            Stage.RequestFrame();
        }
        else if (double.IsFinite(rest) && (_wakeUp is not { IsPending: true } || _wakeUp.Due > Time.Real + rest + Tolerance))
        {
            _wakeUp?.Cancel();
            _wakeUp = Time.After(rest, Stage.RequestFrame);
        }
    }

    void Enlist()
    {
        if (!_listed)
            Running.Add(this);
        (_listed, _steppedAt) = (true, Time.Real);
        Stage.RequestFrame();
    }

    void Step()
    {
        if (_sequence != null || _ended)
            return;
        try
        {
            if (HasLostOwner)
                End(complete: _link is TweenLink.CompleteOnDestroy or TweenLink.CompleteOnDisable);
            else if (!_paused)
                CatchUp();
        }
        catch (Exception exception)
        {
            Kill();
            Log.Error(exception);
        }
    }

    void CatchUp()
    {
        if (Time.Now > _steppedAt)
            (_clock, _steppedAt) = (_clock + Time.Now - _steppedAt, Time.Now);
        Seek(_clock + Tolerance >= TotalLength ? TotalLength : _clock);
    }

    void End(bool complete)
    {
        if (complete)
            Complete();
        else
            Kill();
    }

    sealed class Interval(double seconds) : Tween
    {
        private protected override double Length => seconds;

        private protected override double StillFor(double time) => seconds - time;
    }
}
