using System.Globalization;

namespace Velvetine;

/// <summary>The game's one clock: the server's time at start-up plus the real time since, never the device's.</summary>
public sealed class TimeManager : ITimeManager
{
    const string LogChannel = nameof(TimeManager);
    const string KeepBetweenLaunchesKey = "debug_time_keep_between_launches";
    const string DebugOffsetKey = "debug_time_offset";
    const string NextSessionDebugOffsetKey = "next_session_debug_time_offset";

    (DateTime Utc, double RealSeconds)? _anchor;
    DateTime? _currentDate;

    public TimeManager()
    {
        // Or .NET keeps to the first zone. Running waits are in local time, so a new one may come only before the saves are read.
        TimeZoneInfo.ClearCachedData();
        DebugOffset = NextSessionDebugOffset;
        NextSessionDebugOffset = TimeSpan.Zero;
        Game.Instance.OnSlowUpdate += WatchDate;
    }

    /// <summary>The local date changed while the game was running.</summary>
    public event Action? OnDayInRuntimeChanged;

    public DateTime UtcNow => _anchor is var (utc, realSeconds) ? utc.AddSeconds(Time.Real - realSeconds) : DeviceTime();

    public DateTime Now => UtcNow.ToLocalTime();

    public bool KeepBetweenLaunches
    {
        get => AppPlayerPrefs.GetBool(KeepBetweenLaunchesKey, true);
        set => AppPlayerPrefs.SetBool(KeepBetweenLaunchesKey, value);
    }

    /// <summary>Stored but never applied: an edited preferences file must not move the clock.</summary>
    public TimeSpan DebugOffset
    {
        get => TimeSpan.Zero;
        set => StoreTicks(DebugOffsetKey, value);
    }

    public TimeSpan NextSessionDebugOffset
    {
        get => new(long.TryParse(AppPlayerPrefs.GetString(NextSessionDebugOffsetKey), out var ticks) ? ticks : 0);
        set => StoreTicks(NextSessionDebugOffsetKey, value);
    }

    /// <summary>Asks the config server for the time until it answers, with the network popup between two tries.</summary>
    public async Task InitOnLoad(Client client)
    {
        while (_anchor == null)
        {
            try
            {
                _anchor = ((await client.GetConfigServerData()).timestamp.UnixMillisecondsToUtcDateTime(), Time.Real);
            }
            catch (Exception e) when (e is not OperationCanceledException)
            {
                Log.Warning($"The server doesn't tell the time ({e.Message}), asking the player to try again");
                await Bundles.ShowBundlesErrorPopup(BundlesLoadingError.Network, retry: false);
            }
        }
    }

    void WatchDate()
    {
        var before = _currentDate;
        _currentDate = Now.Date;
        if (before != null && before != _currentDate)
            OnDayInRuntimeChanged.RaiseGuarded();
    }

    static DateTime DeviceTime()
    {
        Tessel.LogError("Server time is used before it's initialized", LogChannel);
        return Time.DeviceUtcNow;
    }

    static void StoreTicks(string key, TimeSpan span) =>
        Game.Platform.Preferences.Set(key, span.Ticks.ToString(CultureInfo.InvariantCulture));
}
