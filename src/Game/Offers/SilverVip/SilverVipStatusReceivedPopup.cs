namespace Velvetine;

/// <summary>Crowns the new silver member, or thanks one who stays for more days.</summary>
public sealed class SilverVipStatusReceivedPopup(int? renewedDays) : VipStatusReceivedPopup(Tone.Silver, WordsFor(renewedDays))
{
    public SilverVipStatusReceivedPopup() : this(renewedDays: null) { }

    static string WordsFor(int? renewedDays) => renewedDays is { } days
        ? Game.LocalizationManager.GetPluralizedKey("silver_vip_renewed_1d", "silver_vip_renewed_24d", "silver_vip_renewed", days)
            .Localize("num", days)
        : "silver_vip_received".Localize();
}
