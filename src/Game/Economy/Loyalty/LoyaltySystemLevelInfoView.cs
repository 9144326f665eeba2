namespace Velvetine;

/// <summary>One level in the table: passed, the player's own, or still locked.</summary>
public sealed class LoyaltySystemLevelInfoView : Plate
{
    const float LockedAlpha = 0.5f;

    public LoyaltySystemLevelInfoView(int index, LoyaltySystemLevel level)
        : base(index == Game.LoyaltySystemManager.LoyaltyLevelIndex ? Stock.Blush : Tone.Paper2, Look.TabCorner)
    {
        var isLocked = index > Game.LoyaltySystemManager.LoyaltyLevelIndex;
        Alpha = isLocked ? LockedAlpha : 1;
        PreferredHeight = 92;
        Children = [
            Ui.Row(Look.Gap, [
                Ui.Icon(isLocked ? Icons.LockKey : Icons.LockKeyOpen),
                Ui.Strong("trust_lvl").Filling("level", index + 1).OneLine().Grow(),
                .. Bonuses(level),
            ]).Fill((28, 0)),
        ];
    }

    static Node[] Bonuses(LoyaltySystemLevel level) => level is { additionalGemsPercent: <= 0, additionalTicketsPercent: <= 0 }
        ? [Ui.Small("loyalty_no_bonuses").Soft()]
        : [
            Bonus(CurrencyType.Gems, level.additionalGemsPercent),
            Bonus(CurrencyType.PhotoTickets, level.additionalTicketsPercent),
        ];

    static Row Bonus(CurrencyType currency, int percent) =>
        Ui.Amount(Art.Of(currency), Ui.Strong().Showing($"+{percent.AsPercent()}").OneLine()).Aligned(Align.Left).Sized(210);
}
