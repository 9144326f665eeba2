namespace Velvetine;

/// <summary>Sends each milestone of an event once, to analytics and attribution, and remembers the highest.</summary>
public sealed class Milestones(AnalyticsForUaData data, AnalyticsController analytics)
{
    public static string GetEventName(string eventId, int count) => eventId.Replace(AnalyticsForUaData.Count, $"{count}");

    /// <summary>After a jump over milestones it catches up: with the first if none was sent yet, else with the last.</summary>
    public void SendEventIfNeed(int value, AnalyticsForUaEventConfig config)
    {
        foreach (var (step, repeats) in config.eventConfiguration)
        {
            if (step < 1 || value < step)
                continue;

            var hasSent = data.sentEventData.TryGetValue(config.eventId, out var highest);
            var milestone = repeats && (hasSent || value % step == 0) ? value / step * step : step;
            if (milestone <= highest)
                continue;

            data.sentEventData[config.eventId] = milestone;
            Send(config.eventId, milestone);
        }
    }

    public void Send(string eventId, int count) => analytics.SendEvent(GetEventName(eventId, count), AnalyticsOptions.All);

    public void SendEventWithParameter(string eventName, string paramName, int currentValue)
    {
        data.sentEventData[eventName] = currentValue;
        analytics.SendEvent(eventName, AnalyticsOptions.All, new EventParameter(paramName, currentValue));
    }

    /// <summary>Indexes configuration entries; of two with one key the first counts.</summary>
    public static Dictionary<TKey, T> Index<TKey, T>(IEnumerable<T> entries, Func<T, TKey> keyOf, Action<TKey> onDuplicate)
        where TKey : notnull
    {
        var index = new Dictionary<TKey, T>();
        foreach (var entry in entries)
        {
            if (!index.TryAdd(keyOf(entry), entry))
                onDuplicate(keyOf(entry));
        }
        return index;
    }
}
