using System.Diagnostics;

namespace Velvetine.Engine;

/// <summary>The runtime's clock and its timed calls; the only class that reads the system's clocks.</summary>
public static class Time
{
    public const float FrameSeconds = 1f / 60;

    static readonly Stopwatch Running = Stopwatch.StartNew();
    static readonly double StartedAt = Uptime.Seconds;
    static readonly PriorityQueue<Alarm, (double Due, long Order)> Alarms = new();
    static readonly List<Alarm> Ringing = [];
    static DateTime? _manualStart;
    static double _skipped;
    static long _alarmsSet;

    /// <summary>Seconds from the start to the beginning of this frame.</summary>
    public static double Now { get; private set; }

    /// <summary>Seconds since the previous frame; the first frame after a rest counts as an ordinary one.</summary>
    public static float Delta { get; private set; }

    /// <summary>Seconds from the start to this very moment, also those that the computer slept through.</summary>
    public static double Real => _skipped + (_manualStart is null ? Uptime.Seconds - StartedAt : 0);

    /// <summary>Like <see cref="Real"/>, but without the sleep, where the system tells the two apart.</summary>
    public static double Awake => _skipped + (_manualStart is null ? Running.Elapsed.TotalSeconds : 0);

    public static long FrameCount { get; private set; }

    /// <summary>What the device believes the time to be. Players can change it.</summary>
#pragma warning disable RS0030 // This is the one place that may read it.
    public static DateTime DeviceUtcNow => (_manualStart ?? DateTime.UtcNow).AddSeconds(_skipped) + DeviceClockError;
#pragma warning restore RS0030

    /// <summary>Simulates a player who has changed the device's clock.</summary>
    public static TimeSpan DeviceClockError { get; set; }

    internal static double NextAlarm
    {
        get
        {
            while (Alarms.TryPeek(out var alarm, out var key))
            {
                if (alarm.IsPending)
                    return key.Due;
                Alarms.Dequeue();
            }
            return double.PositiveInfinity;
        }
    }

    /// <summary>Calls once, in a later frame. It ends with the scene.</summary>
    public static Alarm After(double seconds, Action action) => Set(new Alarm(action, interval: null), Real + seconds);

    /// <summary>Calls again and again. Calls that were missed are not made up for.</summary>
    public static Alarm Every(double seconds, Action action, double firstAfter = 0) =>
        Set(new Alarm(action, seconds), Real + firstAfter);

    public static async Task Delay(double seconds, CancellationToken cancellation = default)
    {
        cancellation.ThrowIfCancellationRequested();
        var done = new TaskCompletionSource();
        var alarm = After(seconds, () => done.TrySetResult());
        try
        {
            await done.Task.WaitAsync(cancellation);
        }
        finally
        {
            alarm.Cancel();
        }
    }

    public static Task NextFrame(CancellationToken cancellation = default) => Delay(0, cancellation);

    /// <summary>Asks once a frame, and so keeps the frames coming: for short waits only.</summary>
    public static async Task Until(Func<bool> condition, CancellationToken cancellation = default)
    {
        while (!condition())
            await NextFrame(cancellation);
    }

    /// <summary>Moves every clock forward at once.</summary>
    public static void Skip(double seconds) => _skipped += seconds;

    /// <summary>With a start date, the clock stands still unless it is skipped.</summary>
    internal static void Reset(DateTime? manualStart)
    {
        _manualStart = manualStart;
        _skipped = 0;
        DeviceClockError = TimeSpan.Zero;
        Now = Real;
        Delta = FrameSeconds;
        FrameCount = 0;
    }

    internal static void BeginFrame(bool rested)
    {
        var now = Real;
        Delta = rested ? Math.Min(FrameSeconds, (float)(now - Now)) : (float)(now - Now);
        Now = now;
        FrameCount++;
    }

    internal static void RingAlarms()
    {
        // Collected first: an alarm that sets another one for "now" must not keep this frame for ever.
        while (NextAlarm <= Now + 1e-6)
            Ringing.Add(Alarms.Dequeue());

        foreach (var alarm in Ringing)
        {
            alarm.Ring();
            if (alarm is { IsPending: true, Interval: { } interval })
                Set(alarm, alarm.Due + interval > Now ? alarm.Due + interval : Now + interval);
        }
        Ringing.Clear();
    }

    internal static void CancelAlarms()
    {
        while (Alarms.TryDequeue(out var alarm, out _))
            alarm.Cancel();
    }

    static Alarm Set(Alarm alarm, double due)
    {
        alarm.Due = due;
        Alarms.Enqueue(alarm, (due, _alarmsSet++));
        return alarm;
    }
}
