namespace Velvetine;

/// <summary>What the views of deposits share.</summary>
static class HoneyPot
{
    public static readonly Casting Casting =
        new("deposit_title", "deposit_joke", Stock.Paper, "greta", Pose.Portrait, Backdrop.Place("florist", 0.36f));

    public static bool HasArt(DepositType type) => type is >= DepositType.Day and <= DepositType.Month;

    public static Sprite Picture(DepositType type, bool isOpen) =>
        Art.Prop($"deposit-{(int)type}-{(isOpen ? "open" : "closed")}");

    public static string Interest(DepositElementConfig terms) => (terms.percent * 100).AsPercent();

    public static string Period(DepositElementConfig terms) =>
        terms.depositPeriodDays == 1 ? "deposit_day".Localize() : "deposit_days".Localize("days", terms.depositPeriodDays);
}
