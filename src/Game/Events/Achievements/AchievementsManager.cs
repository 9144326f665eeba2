namespace Velvetine;

/// <summary>Counts for the player's achievements and pays their levels. Which of them exist is settled at the start.</summary>
public sealed class AchievementsManager(Storage storage, AchievementsConfig config)
{
    const string LogChannel = nameof(AchievementsManager);

    readonly AchievementsManagerData _data = storage.GetOrNew<AchievementsManagerData>();
    readonly List<Achievement> _achievements = [];

    // Both give the achievement's id.
    public event Action<string>? OnAchievementCompleted;
    public event Action<string>? OnAchievementClaimed;

    public IReadOnlyList<Achievement> Achievements => _achievements;

    public void Init()
    {
        foreach (var entry in (config.Achievements ?? []).DistinctBy(entry => entry.Id))
        {
            if (entry.Levels is null or [])
                Tessel.LogError($"Levels for achievement with id <{entry.Id}> not found! Can't initialize.", LogChannel);
            else if (AchievementKinds.Find(entry.Id) is { } kind && IsAvailable(kind))
                Add(new(kind, entry.Levels, _data.GetAchievementData(entry.Id)));
        }
        Game.MainNavigationBar.Badges.Add(NavigationState.Activities, GetCompletedNotClaimedAchievementsCount);
    }

    public Achievement? Find(string id) => _achievements.Find(achievement => achievement.Id == id);

    public int GetCompletedNotClaimedAchievementsCount() => _achievements.Count(achievement => achievement.CanBeClaimed);

    /// <summary>Counts one action. A completed level counts nothing until it is claimed.</summary>
    public void IncreaseCounter(Achievement achievement)
    {
        if (achievement.IsCompleted)
            return;

        achievement.AddStep();
        if (!achievement.HasReachedTarget)
            return;

        Complete(achievement);
        Game.ReminderManager.AddAchievementCompletedReminder(achievement);
    }

    /// <summary>Pays a completed level, once, and opens the next.</summary>
    public Payout Claim(Achievement achievement, string source = "achievements")
    {
        if (!achievement.CanBeClaimed)
            return Payout.None;

        var paid = achievement.Reward.Grant(source, achievement.MarkClaimed);
        OnAchievementClaimed.RaiseGuarded(achievement.Id);
        Game.ReminderManager.RemoveAllRemindersForAchievement(achievement.Id);
        Game.AnalyticsController.SendEvent(EventNames.AchievementClaimed, (ParameterNames.AchievementId, achievement.Id),
            (ParameterNames.NewPhaseNumber, achievement.IsTotallyCompleted ? "Totally Completed" : $"{achievement.Level}"));
        CountWhatHasHappened(achievement);
        return paid;
    }

    /// <summary>A completed level always stays: to be claimed, and the last one for good.</summary>
    bool IsAvailable(AchievementKind kind) => kind.IsAvailable?.Invoke() != false || _data.achievementsData.Exists(entry =>
        entry.id == kind.Id && (kind.IsKept || entry.currentLevelState?.completedDate > default(DateTime)));

    void Add(Achievement achievement)
    {
        _achievements.Add(achievement);
        achievement.Kind.Listen(() => IncreaseCounter(achievement));

        // Its target may have been lowered since the last run.
        if (achievement is { HasReachedTarget: true, IsCompleted: false })
            Complete(achievement);
        CountWhatHasHappened(achievement);
    }

    void CountWhatHasHappened(Achievement achievement)
    {
        if (achievement.Kind.HasHappened?.Invoke() == true)
            IncreaseCounter(achievement);
    }

    void Complete(Achievement achievement)
    {
        achievement.MarkCompleted();
        OnAchievementCompleted.RaiseGuarded(achievement.Id);
        Game.AnalyticsController.SendEvent(EventNames.AchievementComplete,
            (ParameterNames.AchievementId, achievement.Id), (ParameterNames.PhaseNumber, achievement.Level));
    }
}
