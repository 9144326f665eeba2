namespace Velvetine;

/// <summary>What the views of the silver membership share.</summary>
static class SilverSeat
{
    static readonly Casting Casting =
        new("silver_vip_title", "silver_vip_joke", Stock.Silver, "marcus", Pose.Flirty, Backdrop.Snapshot("piano_keys"));

    public static MemberCard Card(Action? close = null, IReadOnlyList<Node>? letter = null) =>
        Ui.MemberCard(Casting, Icons.Crown, close, letter);

    public static Plate Perks() =>
        Ui.Perks([.. Game.SilverVipMembershipManager.Config.benefits.Select(key => Ui.Perk(Icons.Check, Ui.Strong(key)))]);

    /// <summary>The word that follows this number of days.</summary>
    public static string DaysKey(int days) =>
        Game.LocalizationManager.GetPluralizedKey("silver_vip_1day", "silver_vip_24days", "silver_vip_days", days);
}
