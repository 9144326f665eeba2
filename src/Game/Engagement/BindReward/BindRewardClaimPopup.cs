namespace Velvetine;

/// <summary>Hands over the gems for linking an account.</summary>
public sealed class BindRewardClaimPopup : PopupScreen
{
    readonly PlateButton _collect;

    public BindRewardClaimPopup() => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle("bind_reward_claim_title"),
            Ui.PopupBody("bind_reward_claim_body"),
            Ui.Buttons([_collect = Ui.RewardButton("bind_reward_collect", Claim).AsWayOut()]),
        ], new Presentation(Occasion.Gift, Art.GemPack(2), $"+{Game.BindRewardManager.GetRewardAmount()}")),
    ];

    void Claim()
    {
        _collect.Interactable = false;
        Game.BindRewardManager.ClaimReward().Fly(then: CloseScreen);
    }
}
