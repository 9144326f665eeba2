namespace Velvetine;

/// <summary>The reward of a goal: shown while it is to come, a button once it can be claimed, and pale afterwards.</summary>
public sealed class ClaimableReward : Row
{
    const float ClaimedAlpha = 0.5f, DeadMargin = 32;

    readonly PlateButton _button;
    readonly Image _icon;
    readonly Text _amount;
    readonly Button _preview = new() { Interactable = false, TouchMargin = DeadMargin };

    /// <param name="amount">The text to write the amount in; the icon follows its size.</param>
    public ClaimableReward(Action claim, Text? amount = null)
    {
        _amount = amount ?? Ui.Heading();
        _amount.Wraps = false;
        MinWidth = 180;
        Alignment = Align.Right;
        Children = [
            _preview.Holding(Ui.Row(10, [_icon = new Image().Square(_amount.FontSize * 1.3f), _amount])),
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
        // A second click on what has just been claimed is not meant for what lies under it.
        _preview.BlocksTouches = isClaimed;
        _button.IsActive = canBeClaimed;
        _button.Label.Localize("claim_reward_button", "reward", $"{Art.Inline(reward.currency)} {amount}");
    }
}
