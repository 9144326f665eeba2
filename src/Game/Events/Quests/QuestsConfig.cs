namespace Velvetine;

/// <summary>Which quests come on which weekday, what they ask and what they pay.</summary>
[BalanceConfig(FirebaseNames.QuestsConfig)]
public sealed class QuestsConfig : ConfigBase, IValidation
{
    public Reward defaultFinalReward = new(CurrencyType.Gems, 60);
    public List<FinalQuestsReward>? finalRewards = [];
    public List<QuestConfig>? quests = [];

    public Reward FinalRewardFor(DayOfWeek day) =>
        finalRewards?.Find(entry => entry.daysOfWeek?.Contains(day) == true)?.reward ?? defaultFinalReward;

    public bool IsValid() => Passes(FindFault(), nameof(QuestsConfig));

    string? FindFault()
    {
        if (quests is null or [])
            return null;
        if (defaultFinalReward.amount <= 0)
            return "Default final reward amount can't be less than or equal to 0!";

        return quests
            .Select((quest, index) => quest.FindFault() is { } mistake ? $"Quest under [{index}] index {mistake}!" : null)
            .FirstOrDefault(mistake => mistake != null);
    }
}

public sealed class FinalQuestsReward
{
    public Reward reward = new(CurrencyType.Gems, 60);
    public DayOfWeek[]? daysOfWeek;
}

public sealed class QuestConfig
{
    public string id = "";
    public string singleTitleLocalizationKey = "";
    public string multipleLowTitleLocalizationKey = "";
    public string multipleTitleLocalizationKey = "";
    public QuestCondition[] questConditions = [];

    /// <summary>Lower values are listed first.</summary>
    public int priority;

    /// <summary>Null when the quest doesn't come on that day.</summary>
    public QuestCondition? GetQuestCondition(DayOfWeek day) =>
        questConditions.FirstOrDefault(condition => condition.daysOfWeek.Contains(day));

    /// <summary>Some languages have a plural of its own for numbers that end in 2, 3 or 4.</summary>
    public string TitleKeyFor(int target) =>
        target == 1 ? singleTitleLocalizationKey
        : target % 10 is >= 2 and <= 4 ? multipleLowTitleLocalizationKey
        : multipleTitleLocalizationKey;

    internal string? FindFault()
    {
        (string Name, string Value)[] texts =
        [
            (nameof(id), id),
            (nameof(singleTitleLocalizationKey), singleTitleLocalizationKey),
            (nameof(multipleLowTitleLocalizationKey), multipleLowTitleLocalizationKey),
            (nameof(multipleTitleLocalizationKey), multipleTitleLocalizationKey),
        ];
        if (texts.FirstOrDefault(text => string.IsNullOrWhiteSpace(text.Value)).Name is { } blank)
            return $"has incorrect {blank}: can't be null or empty or white space";

        var mistake = questConditions is [_, ..]
            ? questConditions.Select(condition => condition.FindFault()).FirstOrDefault(found => found != null)
            : $"{nameof(questConditions)}: can't be null or empty";
        return mistake is null ? null : $"with id [{id}] has incorrect {mistake}";
    }
}

public sealed class QuestCondition
{
    public DayOfWeek[] daysOfWeek = [];
    public int actionsCountToComplete;
    public Reward reward;
    public BoosterUnits boosterUnits;

    internal string? FindFault() =>
        daysOfWeek is null or [] ? $"{nameof(daysOfWeek)}: can't be null or empty"
        : actionsCountToComplete <= 0 ? "condition actions count to complete: can't be less than or equal to 0"
        : reward.amount <= 0 ? "reward amount: can't be less than or equal to 0"
        : null;
}
