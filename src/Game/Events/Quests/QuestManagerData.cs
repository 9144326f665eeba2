namespace Velvetine;

/// <summary>Today's quests. Class and field names are keys in the save file.</summary>
public sealed class QuestManagerData
{
    public List<Quest.QuestData>? questsData;

    /// <summary>In spite of its name the day of this set; in older saves the moment at which it was started.</summary>
    public DateTime expirationTimeForDaily;

    public DayLog<QuestsOfDay> otherDays = [];

    public bool canShowNotifications;
    public QuestsFinalRewardData? finalRewardData;
}

public sealed class QuestsOfDay
{
    public List<Quest.QuestData>? questsData;
    public QuestsFinalRewardData? finalRewardData;
}

public sealed class QuestsFinalRewardData
{
    public bool isClaimed;
    public Reward reward;
}
