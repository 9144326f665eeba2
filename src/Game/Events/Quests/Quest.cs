namespace Velvetine;

/// <summary>One of today's quests: it counts up to its target, is completed, and is then claimed.</summary>
public sealed class Quest(QuestKind kind, QuestConfig config, QuestCondition condition, Quest.QuestData data)
{
    public string Id => kind.Id;

    public QuestKind Kind => kind;

    public int Counter => data.counter;

    /// <summary>A completed quest keeps what it asked, even if the settings have changed since.</summary>
    public int TargetCount => IsCompleted ? Counter : condition.actionsCountToComplete;

    public Payout Reward => new(condition.reward, condition.boosterUnits);

    public int Priority => config.priority;

    public bool IsCompleted => data.isCompleted;

    public bool IsClaimed => data.isClaimed;

    public bool CanBeClaimed => IsCompleted && !IsClaimed;

    public bool IsCrossPromo => Id == QuestIds.UniversalCrossPromo;

    public string Title => config.TitleKeyFor(TargetCount).Localize("num", TargetCount);

    public Sprite Icon => QuestsSettings.IconOf(Id);

    internal QuestData Data => data;

    public EventParameter GetQuestNameParameter() => (ParameterNames.Questname, Id);

    /// <summary>Leads to where the quest can be done, as long as there is something left to do.</summary>
    public void GoTo()
    {
        if (!IsCompleted)
            kind.GoTo();
    }

    /// <summary>Field names are keys in the save file. Target and reward are read again from the day's condition.</summary>
    public sealed class QuestData
    {
        public string questTypeId = "";
        public int counter;
        public bool isCompleted;
        public bool isClaimed;
    }
}
