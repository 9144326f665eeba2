using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Velvetine.Engine;

/// <summary>A steady clock that runs on while the computer sleeps; a stopwatch does so only on Windows.</summary>
static partial class Uptime
{
    const int BootTimeOnLinux = 7, MonotonicOnMacOS = 6;

    public static double Seconds =>
        OperatingSystem.IsLinux() ? Read(BootTimeOnLinux)
        : OperatingSystem.IsMacOS() ? Read(MonotonicOnMacOS)
        : StopwatchSeconds;

    static double StopwatchSeconds => (double)Stopwatch.GetTimestamp() / Stopwatch.Frequency;

    static double Read(int clock) => GetTime(clock, out var time) == 0 ? time.Seconds + time.Nanoseconds / 1e9 : StopwatchSeconds;

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out Instant time);

    readonly record struct Instant(nint Seconds, nint Nanoseconds);
}
