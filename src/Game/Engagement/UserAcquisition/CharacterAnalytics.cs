namespace Velvetine;

/// <summary>The milestones of matches, chats, relationship levels and opened photos and voice messages.</summary>
public sealed class CharacterAnalytics
{
    const string LogChannel = nameof(CharacterAnalytics);

    readonly Milestones _milestones;
    readonly Dictionary<string, int> _sent;
    readonly Dictionary<string, AnalyticsForUaEventConfig> _events;

    public CharacterAnalytics(Milestones milestones, AnalyticsForUaData data, AnalyticsForUaConfig config, bool isNewDay)
    {
        _milestones = milestones;
        _sent = data.sentEventData;
        _events = Milestones.Index(config.playerEventDataList, entry => entry.eventId,
            id => Tessel.LogError($"Duplicate configuration for event {id}", LogChannel));

        foreach (var daily in new[] { EventNames.CharacterMatchedDailyCount, EventNames.ChatStartedDailyCount })
            _sent[daily] = isNewDay ? 0 : _sent.GetValueOrDefault(daily);
    }

    public void OnUniqueRelationsLevelUp(int count) => Reach(EventNames.LevelUpCount, count);

    public void OnRelationsLevelUp(int count)
    {
        Reach(EventNames.LevelUpCumulativeCount, count);
        _milestones.SendEventWithParameter(EventNames.LevelUpRep, ParameterNames.Value, count);
    }

    public void OnPhotoOpened(int total) => Reach(EventNames.PhotoOpenedCount, total);

    public void OnAudioOpened(int total) => Reach(EventNames.AudioOpenedCount, total);

    public void OnChatStarted(int total)
    {
        Reach(EventNames.ChatStartedCount, total);
        CountToday(EventNames.ChatStartedDailyCount);
    }

    public void OnCharacterMatched(int total)
    {
        Reach(EventNames.CharacterMatchedCount, total);
        CountToday(EventNames.CharacterMatchedDailyCount);
    }

    void CountToday(string template)
    {
        var today = _sent[template] + 1;
        Reach(template, today);
        _sent[template] = today;
    }

    void Reach(string template, int value)
    {
        if (_events.TryGetValue(template, out var entry))
            _milestones.SendEventIfNeed(value, entry);
    }
}
