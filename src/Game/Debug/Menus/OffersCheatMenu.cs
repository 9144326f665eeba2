namespace Velvetine;

/// <summary>Tells of each segment offer how long it runs, or why it doesn't.</summary>
public sealed class OffersCheatMenu : CheatMenu
{
    public OffersCheatMenu() => Children = [
        CheatUi.Words(() => $"Max payment: {Game.Player.MaxPayment}"),
        .. Game.SegmentOfferManagers.All.Select(offer => CheatUi.Words(() => Describe(offer))),
    ];

    static string Describe(SegmentOfferManagerBase offer)
    {
        var lines = StateOf(offer).Concat(offer.GetCheatMenuAdditionalLines());
        return $"<color=#{(offer.IsActive ? "82E776" : "CDCDF4")}>{string.Join('\n', lines)}</color>";
    }

    static IEnumerable<string> StateOf(SegmentOfferManagerBase offer)
    {
        if (!offer.IsActive)
            return [$"{offer.OfferName} is NOT ACTIVE", $"Not active reason: «{offer.NotActiveReason}»"];

        List<string> lines = [$"{offer.OfferName} is ACTIVE", $"Timer: {Clock(offer.GetTimer())}"];
        if (offer.GetAutoShowPromoTimer().IsPositive())
            lines.Add($"Promo cooldown: {Clock(offer.GetAutoShowPromoTimer())}");
        return lines;
    }

    static string Clock(TimeSpan span) => General.GetLocalizedTimer(span, texts: null, minCounters: 1, maxCounters: 4);
}
