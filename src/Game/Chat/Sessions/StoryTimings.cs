namespace Velvetine;

/// <summary>Waits between sessions that overrule the stories' own. Times are in minutes; a negative one says nothing.</summary>
[BalanceConfig(FirebaseNames.StoryTimingsConfig)]
public sealed class StoryTimings : ConfigBase
{
    public int Time = -1;
    public List<GroupTiming> GroupsTimings = [];
    public List<GroupsScope> GroupsScopes = [];

    public bool TryGetCharOfflineTime(string groupId, int sessionNum, out int offlineTime)
    {
        var scopeId = GroupsScopes.Find(scope => scope.Ids.Contains(groupId))?.Id ?? groupId;
        var group = GroupsTimings.Find(timing => timing.Id == scopeId);
        var minutes = group?.OfflineTimes.FirstOrDefault(wait => wait.Session == sessionNum)?.Time
            ?? NullIfNegative(group?.Time) ?? NullIfNegative(Time);
        offlineTime = minutes ?? 0;
        return minutes is not null;
    }

    static int? NullIfNegative(int? minutes) => minutes >= 0 ? minutes : null;

    public sealed class GroupTiming
    {
        /// <summary>A story group's id, or a scope's.</summary>
        public string Id = "";

        public int Time = -1;
        public OfflineTimeData[] OfflineTimes = [];
    }

    /// <summary>The wait after one session.</summary>
    public sealed record OfflineTimeData(int Session, int Time);

    /// <summary>Story groups that share the timings of <see cref="Id"/>.</summary>
    public sealed class GroupsScope
    {
        public string? Id;
        public string[] Ids = [];
    }
}
