namespace Velvetine;

/// <summary>The reward of a goal: shown while it is to come, a button once it can be claimed, and pale afterwards.</summary>
public sealed class ClaimableReward : Row
{
    const float ClaimedAlpha = 0.5f;

    readonly PlateButton _button;
    readonly Image _icon;
    readonly Text _amount;
    readonly Node _preview;

    /// <param name="amount">The text to write the amount in; the icon follows its size.</param>
    public ClaimableReward(Action claim, Text? amount = null)
    {
        _amount = amount ?? Ui.Heading();
        _amount.Wraps = false;
        MinWidth = 180;
        Alignment = Align.Right;
        Children = [
            _preview = Ui.Row(10, [_icon = new Image().Square(_amount.FontSize * 1.3f), _amount]),
            _button = Ui.RewardButton("", claim).Medium().Named("claim"),
        ];
        _button.Label.Wraps = false;
    }

    public ClaimableReward Small() => this.With(_ => _button.Small());

    public void Show(Payout payout, bool canBeClaimed, bool isClaimed)
    {
        var reward = payout.Rewards.FirstOrDefault();
        var amount = reward.GetFormattedReward(payout.BoosterUnits);
        _icon.Sprite = Art.Of(reward.currency);
        _amount.Value = amount;
        _preview.IsActive = !canBeClaimed;
        _preview.Alpha = isClaimed ? ClaimedAlpha : 1;
        _button.IsActive = canBeClaimed;
        _button.Label.Localize("claim_reward_button", "reward", $"{Art.Inline(reward.currency)} {amount}");
    }
}
