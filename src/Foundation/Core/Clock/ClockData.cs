using Newtonsoft.Json;

namespace Velvetine;

/// <summary>When the clock was set back, in UTC. Class and field names are keys in the save file.</summary>
public sealed class ClockData : IStorageOnLoadCallback, IStorageOnSaveCallback
{
    public DateTime lastSeen;
    public DateTime latestSeen;
    public List<SetBack> setsBack = [];

    (DateTime Since, DateTime Until, TimeSpan Lag) _behind;

    /// <summary>How long at most the player has been away before this run, also if the clock was behind before it.</summary>
    [JsonIgnore]
    public TimeSpan LongestAbsence { get; private set; } = TimeSpan.MaxValue;

    public void OnLoad()
    {
        var now = Game.TimeManager.UtcNow;
        if (latestSeen <= now)
            LongestAbsence = now - latestSeen;
        var madeUp = setsBack.Where(it => it.from <= now).ToList();
        if (madeUp.Exists(it => it.from - lastSeen > TimeSpan.FromDays(1))) // less is no more than a correction
            _behind = (madeUp.Min(it => it.to), lastSeen, now - lastSeen);
        setsBack.RemoveAll(madeUp.Contains);
        if (lastSeen > now)
            setsBack.Add(new(lastSeen, now));
    }

    public void OnSave()
    {
        lastSeen = Game.TimeManager.UtcNow;
        if (latestSeen < Game.Instance.LastActivity)
            latestSeen = Game.Instance.LastActivity;
    }

    /// <summary>How late that moment was written down, if the clock was behind then and this start finds it right again.</summary>
    public TimeSpan LagOf(DateTime stamp) => _behind.Since <= stamp && stamp <= _behind.Until ? _behind.Lag : TimeSpan.Zero;

    /// <summary>The last time that the clock was set back from beyond <paramref name="stamp"/> to before now.</summary>
    public DateTime FindSetBack(DateTime stamp, DateTime now)
    {
        var known = setsBack.Where(it => it.from >= stamp && it.to <= now).MaxBy(it => it.to);
        if (known is null)
            setsBack.Add(known = new(stamp, now)); // older versions didn't watch the clock
        return known.to;
    }

    public sealed record SetBack(DateTime from, DateTime to);
}
