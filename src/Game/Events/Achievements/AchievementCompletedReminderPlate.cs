namespace Velvetine;

/// <summary>A completed level of an achievement with its claim button. A tap beside the button opens the achievements.</summary>
public sealed class AchievementCompletedReminderPlate : ReminderPlate
{
    readonly AchievementsManager _achievements = Game.AchievementsManager;
    readonly Achievement _achievement;

    // The plate stays with this level and its reward, while the achievement moves on at the claim.
    readonly int _level;
    readonly Payout _levelReward;

    readonly LevelStars _stars = new();
    readonly ClaimableReward _reward;

    public AchievementCompletedReminderPlate(Achievement achievement)
    {
        _achievement = achievement;
        _level = achievement.Level;
        _levelReward = achievement.Reward;
        var progress = new GoalBar().With(bar => bar.Show(achievement.CurrentProgress, achievement.TargetCount));
        Children = [
            Toast(
                new AchievementMedal(128).With(medal => medal.Show(achievement)),
                [Ui.Label().Showing(achievement.Label).OneLine(), Ui.Row(16, [_stars, progress.Grow()])],
                _reward = new ClaimableReward(Claim).Small()),
        ];
    }

    bool IsClaimed => _achievement.Level != _level || _achievement.IsClaimed;

    protected override void OnEnable()
    {
        _achievements.OnAchievementClaimed += Refresh;
        Refresh();
        Game.AnalyticsController.SendEvent(EventNames.AchievementReminder, ParameterNames.AchievementId, _achievement.Id);
    }

    protected override void OnDisable() => _achievements.OnAchievementClaimed -= Refresh;

    protected override void OnTap()
    {
        if (!Game.ScreenManager.HasScreen<WheelOfFortuneScreen>())
            ActivitiesScreen.FindOrOpen().OpenAchievements();
        Close();
    }

    void Claim()
    {
        _stars.Land(_level);
        _achievements.Claim(_achievement, "achievement_reminder_reward").Fly(then: Close);
    }

    void Refresh(string? _ = null)
    {
        _stars.Show(_achievement);
        _reward.Show(_levelReward, _achievement.IsCompleted && !IsClaimed, IsClaimed);
    }
}
