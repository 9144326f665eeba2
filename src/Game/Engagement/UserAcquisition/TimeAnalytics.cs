namespace Velvetine;

/// <summary>The milestones of played minutes.</summary>
public sealed class TimeAnalytics(Milestones milestones, AnalyticsForUaConfig config, Player player)
{
    readonly List<AnalyticsForUaEventConfig> _events = config.sessionTimeEventDataList
        .FindAll(entry => player.IsFirstSession || entry.eventId != EventNames.SmFirstSessionTimeCountmin);

    public void SlowUpdate()
    {
        foreach (var entry in _events)
            milestones.SendEventIfNeed((int)player.TotalPlayedSeconds / 60, entry);
    }
}
