namespace Velvetine;

/// <summary>Hands gems and booster hours to a player who has been away.</summary>
public sealed class RetentionBonusPopup : PopupScreen
{
    const string Source = "retention_bonus";

    readonly RetentionBonusData _level;
    readonly PlateButton _claim;

    public RetentionBonusPopup(RetentionBonusData level)
    {
        _level = level;
        Children = [
            Ui.Popup(close: null, [
                Ui.PopupTitle("retention_bonus_title"),
                Ui.PopupBody("retention_bonus_body"),
                Ui.Space(4),
                Ui.Row(Look.Gap, [
                    Gift(CurrencyType.Gems, level.Gems),
                    Gift(CurrencyType.Booster, level.BoosterHours, "timer_h".Localize()),
                ]),
                Ui.Buttons([_claim = Ui.RewardButton("reward_collect", Claim)]),
            ], new Presentation(Occasion.Gift, Art.GemPack(4))),
        ];
    }

    void Claim()
    {
        _claim.Interactable = false;
        using (Game.Storage.HoldSaves())
        {
            Game.Player.AddGems(_level.Gems, Source);
            if (_level.BoosterHours > 0)
                Game.BoosterManager.AddBoosterTime(_level.BoosterHours, showTutorialOnFirstBoosterCollected: true, Source);
            Game.Instance.SaveAllToStorage();
        }
        Game.CountersManager.AnimateTrail(CurrencyType.Gems, _level.Gems, CloseScreen);
        Game.CountersManager.AnimateTrail(CurrencyType.Booster, _level.BoosterHours);
    }

    static Plate Gift(CurrencyType currency, int amount, string unit = "") =>
        Ui.Plate(Tone.Paper2, Ui.Amount(Art.Of(currency), Ui.Title().Showing($"{amount}{unit}")), padding: 32)
            .Grow().ShownIf(amount > 0);
}
