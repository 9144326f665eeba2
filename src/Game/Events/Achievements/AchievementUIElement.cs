namespace Velvetine;

/// <summary>An achievement's row. With several levels it shows stars and a bar; with one, what a tap will do.</summary>
public sealed class AchievementUIElement : Button, IRefreshable
{
    const float ShelvedAlpha = 0.7f;

    readonly Plate _plate;
    readonly AchievementMedal _medal = new();
    readonly LevelStars _stars;
    readonly Text _label;
    readonly GoalBar _progress;
    readonly Node _invitation, _shelved;
    readonly ClaimableReward _reward;

    public AchievementUIElement(Achievement achievement) : base(achievement.MaxLevel == 0 ? achievement.Kind.OnTap : null)
    {
        Achievement = achievement;
        Name = achievement.Id;
        NeedsAim = achievement.MaxLevel == 0; // such a row leads away, and may slide under a hand that collects rewards
        var words = Ui.Column(2, [
            _stars = new(),
            _label = Ui.Strong().OneLine(),
            _progress = new(),
            _invitation = Ui.Small(achievement.Settings.ActionDescriptionLocalizationKey ?? "").Soft().OneLine(),
            _shelved = Ui.Small("achievement_shelved").Soft().OneLine(),
        ]);
        _reward = new(Claim);
        Children = [_plate = Ui.Plate(Tone.Seat, Ui.Row(Look.Gap, [_medal, words.Grow(), _reward]), (16, 12, 28, 12))];
    }

    public Achievement Achievement { get; }

    public void Refresh()
    {
        var isShelved = Achievement.IsTotallyCompleted;
        var invites = Achievement is { MaxLevel: 0, IsCompleted: false, Settings.ActionDescriptionLocalizationKey: not null };
        Alpha = isShelved ? ShelvedAlpha : 1;
        _plate.Tone = isShelved ? Tone.Night : Achievement.CanBeClaimed ? Tone.Seat2 : Tone.Seat;
        _medal.Show(Achievement);
        _stars.Show(Achievement);
        _label.Value = Achievement.Label;
        _shelved.IsActive = isShelved;
        _invitation.IsActive = invites;
        _progress.IsActive = !isShelved && !invites;
        _progress.Show(Achievement.CurrentProgress, Achievement.TargetCount);
        _reward.Show(Achievement.Reward, Achievement.CanBeClaimed, isShelved);
    }

    void Claim()
    {
        _stars.Land(Achievement.Level);
        _medal.ShakeRotation(10, 0.5f, swings: 2);
        Game.AchievementsManager.Claim(Achievement).Fly(darken: false);
    }
}
