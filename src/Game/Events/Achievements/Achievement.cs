using System.Globalization;

namespace Velvetine;

/// <summary>A long goal, level by level: each counts from 0 to its target, and the next begins when it is claimed.</summary>
public sealed class Achievement
{
    readonly AchievementLevelConfig[] _levels;
    readonly AchievementData _data;

    public Achievement(AchievementKind kind, AchievementLevelConfig[] levels, AchievementData data)
    {
        Kind = kind;
        _levels = levels;
        _data = data;

        // The settings may have changed since the last run: more levels, or a higher target.
        if (IsClaimed)
            OpenNextLevel();
        else if (!HasReachedTarget)
            State.completedDate = default;
    }

    public AchievementKind Kind { get; }

    public string Id => Kind.Id;

    public AchievementSettingsData Settings => AchievementsSettings.GetSettingsForAchievement(Id);

    public Sprite Icon => Icons.Named(Settings.Icon);

    public string Label =>
        Settings.SelectLabelKey(TargetCount).Localize("num", TargetCount.ToString(CultureInfo.InvariantCulture));

    /// <summary>From 0.</summary>
    public int Level => State.level;

    public int MaxLevel => _levels.Length - 1;

    public float CurrentProgress => State.currentProgress;

    public float TargetCount => CurrentLevel.TargetCount;

    public Payout Reward => new(CurrentLevel.Reward, BoosterUnits.Minutes);

    public bool HasReachedTarget => CurrentProgress >= TargetCount;

    public bool IsCompleted => State.completedDate != default;

    public bool IsClaimed => State.claimedDate != default;

    public bool CanBeClaimed => IsCompleted && !IsClaimed;

    public bool IsTotallyCompleted => Level >= MaxLevel && IsClaimed;

    AchievementLevelData State => _data.currentLevelState ??= new();

    AchievementLevelConfig CurrentLevel => _levels[Math.Clamp(Level, 0, MaxLevel)];

    // Counted in whole steps: sixty sixtieths, added up, fall short of one.
    internal void AddStep() =>
        State.currentProgress = Math.Min(TargetCount, (MathF.Round(CurrentProgress * Kind.StepsPerUnit) + 1) / Kind.StepsPerUnit);

    internal void MarkCompleted() => State.completedDate = Game.TimeManager.UtcNow;

    internal void MarkClaimed()
    {
        State.claimedDate = Game.TimeManager.UtcNow;
        OpenNextLevel();
    }

    void OpenNextLevel()
    {
        if (Level < MaxLevel)
            _data.currentLevelState = new() { level = Level + 1 };
    }
}
