namespace Velvetine;

/// <summary>Wells that share a width: they narrow a little before their row begins to scroll.</summary>
public static class PrizeRow
{
    const float Widest = 286, NarrowestTall = 166, NarrowestLow = 216;

    public static PrizeWell[] WellsOf(IEnumerable<Reward> prizes, bool isLow = false) =>
        [.. prizes.Select(prize => new PrizeWell(prize, BoosterUnits.Minutes, isLow))];

    public static Node Of(IReadOnlyList<PrizeWell> wells, float width)
    {
        foreach (var well in wells)
        {
            var share = MathF.Floor((width + PrizeWell.Gap) / wells.Count - PrizeWell.Gap);
            var narrowest = well.PreferredHeight == PrizeWell.LowHeight ? NarrowestLow : NarrowestTall;
            well.PreferredWidth = Math.Clamp(share, narrowest, Widest);
        }
        return PrizeWell.Shelf(wells, width);
    }

    /// <summary>Across a popup.</summary>
    public static Node InPopup(Payout prizes, bool isLow = false) =>
        Of(WellsOf(prizes.Rewards, isLow), Ui.PopupWidth - 2 * Ui.PopupPadding);
}
