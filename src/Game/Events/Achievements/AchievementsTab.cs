namespace Velvetine;

/// <summary>The achievements under their banner: first what can be claimed, then the nearest goals, then the finished.</summary>
public sealed class AchievementsTab : BaseTab
{
    readonly AchievementsProgressBanner _banner;
    readonly SortedRows<Achievement> _rows;

    public AchievementsTab() => Children = [
        Ui.Scroll(24, [_banner = new(), _rows = new(achievement => new AchievementUIElement(achievement))]),
    ];

    enum AchievementState { ReadyToClaim, InProgress, Completed }

    static AchievementsManager Manager => Game.AchievementsManager;

    protected override void OnEnable()
    {
        Manager.OnAchievementCompleted += Refresh;
        Manager.OnAchievementClaimed += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        Manager.OnAchievementCompleted -= Refresh;
        Manager.OnAchievementClaimed -= Refresh;
    }

    static AchievementState StateOf(Achievement achievement) =>
        achievement.CanBeClaimed ? AchievementState.ReadyToClaim
        : achievement.IsTotallyCompleted ? AchievementState.Completed
        : AchievementState.InProgress;

    /// <summary>Those with a single level stand above all others until they are claimed.</summary>
    static IEnumerable<Achievement> Sort(IEnumerable<Achievement> achievements)
    {
        var isOnTop = achievements
            .OrderBy(StateOf)
            .ThenByDescending(it => StateOf(it) == AchievementState.InProgress ? it.CurrentProgress / it.TargetCount : 0)
            .ThenBy(it => StateOf(it) == AchievementState.InProgress ? "" : it.Id, StringComparer.Ordinal)
            .ToLookup(it => it is { MaxLevel: 0, IsClaimed: false });
        return [.. isOnTop[true].Reverse(), .. isOnTop[false]];
    }

    void Refresh(string? _ = null)
    {
        foreach (var completed in Manager.Achievements.Where(achievement => achievement.IsCompleted))
            Game.ReminderManager.RemoveAllRemindersForAchievement(completed.Id);
        _banner.Show(Manager.Achievements.Count(achievement => achievement.IsTotallyCompleted), Manager.Achievements.Count);
        _rows.Show(Sort(Manager.Achievements));
    }
}
