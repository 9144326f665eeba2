namespace Velvetine;

/// <summary>One prize in a well: its picture over its amount, or beside it in a low well.</summary>
public sealed class PrizeWell : Plate
{
    public const float Gap = 12, TallSize = 188, LowHeight = 108, LowWidth = 252;

    public PrizeWell(Reward prize, BoosterUnits boosterUnits = BoosterUnits.Minutes, bool isLow = false)
        : this(Art.Of(prize.currency), prize.GetFormattedReward(boosterUnits), isLow) { }

    public PrizeWell(Sprite picture, string amount, bool isLow = false) : base(Tone.Paper2, Look.IconCorner)
    {
        CatchesTouches = false;
        var besideIcon = amount.Length > 5 ? 38 : 50; // a booster's hours need the smaller size
        Amount = Ui.Words("", isLow ? besideIcon : 44, Fonts.Bold, 1).Showing(amount).OneLine().Centered();
        Children = [
            isLow
                ? Ui.CenteredRow(Gap, [Ui.Icon(picture, 72), Amount]).Fill((Gap, 0))
                : Ui.CenteredColumn(4, [Ui.Icon(picture, 104), Amount]).Fill((Gap, 0)),
        ];
        this.Sized(isLow ? LowWidth : TallSize, isLow ? LowHeight : TallSize).Dressed(under => under.Quiet);
    }

    public TextLocalizer Amount { get; }

    /// <summary>Wells side by side in the middle of so much width. What doesn't fit scrolls sideways.</summary>
    public static Node Shelf(IReadOnlyList<PrizeWell> wells, float width)
    {
        var needed = wells.Sum(well => well.PreferredWidth + Gap) - Gap;
        var row = Ui.CenteredRow(Gap, wells);
        return needed <= width ? row : new ScrollView(row, Axis.Horizontal).Sized(height: wells[0].PreferredHeight);
    }
}
