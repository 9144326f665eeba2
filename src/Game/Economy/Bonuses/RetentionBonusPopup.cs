namespace Velvetine;

/// <summary>Hands gems and booster hours to a player who has been away.</summary>
public sealed class RetentionBonusPopup : PopupScreen
{
    readonly PlateButton _claim;

    public RetentionBonusPopup(Payout bonus) => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle("retention_bonus_title"),
            Ui.PopupBody("retention_bonus_body"),
            Ui.Space(4),
            Ui.Row(Look.Gap, [.. bonus.Rewards.Select(reward => Gift(reward, bonus.BoosterUnits))]),
            Ui.Buttons([_claim = Ui.RewardButton("reward_collect", Claim).AsWayOut()]),
        ], new Presentation(Occasion.Gift, Art.GemPack(4))),
    ];

    static Plate Gift(Reward reward, BoosterUnits units) =>
        Ui.Plate(Tone.Paper2, new CurrencyItem(reward, units, Ui.Title()), padding: 32).Grow();

    void Claim()
    {
        _claim.Interactable = false;
        Game.RetentionBonusManager.Claim().Fly(then: CloseScreen);
    }
}
