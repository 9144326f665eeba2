namespace Velvetine;

/// <summary>Today's quests. Class and field names are keys in the save file.</summary>
public sealed class QuestManagerData
{
    public List<Quest.QuestData>? questsData;

    /// <summary>In spite of its name: when today's set was started, in UTC.</summary>
    public DateTime expirationTimeForDaily;

    public bool canShowNotifications;
    public QuestsFinalRewardData? finalRewardData;
}

public sealed class QuestsFinalRewardData
{
    public bool isClaimed;
    public Reward reward;
}
