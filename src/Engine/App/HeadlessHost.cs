using System.Diagnostics;

namespace Velvetine.Engine;

/// <summary>Runs the stage without a window, on a clock that moves only with its frames.</summary>
public sealed class HeadlessHost : Host
{
    /// <summary>A Wednesday noon, in whichever time zone the machine is.</summary>
    public static readonly DateTime DefaultStart = new DateTime(2027, 3, 3, 12, 0, 0, DateTimeKind.Local).ToUniversalTime();

    static readonly TimeSpan WorkTimeout = TimeSpan.FromSeconds(90);

    readonly AutoResetEvent _woken = new(false);
    SKSurface? _surface;
    double? _leftAt;

    public HeadlessHost(int width = 576, int height = 1024, DateTime? startUtc = null)
        : base(startUtc ?? DefaultStart) => Resize(width, height);

    /// <summary>What a frame that changed the screen has cost, from its input to its pixels.</summary>
    public event Action<TimeSpan>? FrameDrawn;

    /// <summary>
    /// How much of the pending work is held up on purpose, so that the clock need not wait for it. If it is more than is pending,
    /// a server has yet to notice that the game hung up, and the clock waits for that.
    /// </summary>
    public Func<int> ExcusedWork { get; set; } = () => 0;

    /// <summary>Somebody is always there, but for <see cref="Idle"/>.</summary>
    public override double RestSeconds => Time.Real - _leftAt ?? 0;

    /// <summary>Whether each frame is drawn as it would be in a window. Off, only pictures are.</summary>
    public bool DrawsFrames { get; set; }

    /// <summary>What the drawn frames have left on the screen.</summary>
    public SKSurface Surface => _surface ??= SKSurface.Create(new SKImageInfo(Renderer.Size.Width, Renderer.Size.Height));

    public void Resize(int width, int height)
    {
        Release();
        Renderer.Resize(new SKSizeI(width, height));
    }

    public override void Step() => Jump(Time.FrameSeconds);

    /// <summary>Lets time go by, frame by frame while something moves and from one timed call to the next otherwise.</summary>
    public void Run(double seconds)
    {
        var end = Time.Real + seconds;
        FinishWork();
        while (end - Time.Real > 1e-6)
        {
            var rest = IsBusy ? Time.FrameSeconds : Math.Max(Time.FrameSeconds, Time.NextAlarm - Time.Real);
            Jump(Math.Min(rest, end - Time.Real));
        }
    }

    /// <summary>One frame that comes so much later. Each timed call that has become due is made once.</summary>
    public void Jump(double seconds)
    {
        FinishWork();
        Time.Skip(seconds);
        var start = Stopwatch.GetTimestamp();
        RunFrame();
        if (DrawsFrames && Renderer.DamagedAreas.Count > 0)
        {
            Renderer.DrawDamage(Surface);
            FrameDrawn?.Invoke(Stopwatch.GetElapsedTime(start));
        }
        FinishWork();
    }

    /// <summary>Jumps ahead to the return of a player who has left the game open and in front.</summary>
    public void Idle(double seconds)
    {
        _leftAt = Time.Real;
        Jump(seconds);
        Stage.EndAbsence();
        _leftAt = null;
        Step();
    }

    internal override void Wake() => _woken.Set();

    private protected override void Release()
    {
        _surface?.Dispose();
        _surface = null;
    }

    /// <summary>The clock stands still until workers and transfers are done, so a slow machine plays the same game.</summary>
    void FinishWork()
    {
        var start = Stopwatch.GetTimestamp();
        while (Work.Pending != ExcusedWork())
        {
            if (Stopwatch.GetElapsedTime(start) > WorkTimeout)
                throw new TimeoutException($"{Work.Pending} workers or transfers don't end");
            if (!Stage.Thread.HasPosts)
                _woken.WaitOne(2);
            Stage.Thread.Pump();
        }
    }
}
