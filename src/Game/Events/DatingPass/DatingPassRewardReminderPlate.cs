using static Velvetine.DatingPassManager;

namespace Velvetine;

/// <summary>A level just reached. Its button claims the reward of a bought pass; all else leads to the pass.</summary>
public sealed class DatingPassRewardReminderPlate : ReminderPlate
{
    readonly DatingPassManager _passes = Game.DatingPassManager;
    readonly PassType _pass;
    readonly int _rewardIndex;

    public DatingPassRewardReminderPlate(PassType pass, int rewardIndex)
    {
        _pass = pass;
        _rewardIndex = rewardIndex;
        var isLast = rewardIndex == _passes.GetRewardsCount(pass) - 1;
        var points = _passes.GetTotalProgressRequirementForLevel(pass, rewardIndex);
        var progress = isLast ? "completed_caption".Localize() : $"{points}/{points}";
        var caption = Ui.Label().Showing($"{pass.Casting.Title.Localize()} · {progress}");
        var levels = Ui.Row(24, [
            new LevelDisc().Show(rewardIndex, Tone.Cherry),
            Ui.Column(4, [caption.OneLine().Centered(), new ProgressBar { Value = 1 }, Ui.Space(14)]).Grow(),
            new LevelDisc().Show(rewardIndex + 1, Tone.Cherry).ShownIf(!isLast),
        ]);
        Children = [Toast(Ui.Icon(pass.Emblem, PictureSize), [levels], GetButton())];
    }

    protected override void OnTap()
    {
        DatingPassScreen.FindOrOpen().OpenTab(_pass, _rewardIndex);
        Close();
    }

    PlateButton GetButton()
    {
        if (!_passes.IsPurchased(_pass))
            return Ui.QuietButton("liveops_learnmore", OnTap).Small();

        var reward = _passes.GetRewardOrReplacement(_pass, _rewardIndex);
        return Ui.RewardButton("", Claim).Small().WithIcon(reward.Icon).Showing(reward.Amount).Named("get");
    }

    void Claim()
    {
        _passes.ClaimReward(_pass, _rewardIndex).Forget();
        Close();
    }
}
