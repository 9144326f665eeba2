namespace Velvetine;

/// <summary>The prolonged offer in the store and in the showcase: its price, what is due, or the wait for the next day.</summary>
public sealed class StorePurchaseItemProlongedOffer : Node
{
    public StorePurchaseItemProlongedOffer() => Children = [
        new Redrawn<(bool, int)>(() => (Offer.IsOfferBought, Offer.Schedule.Count(Offer.IsClaimable)), _ => Ticket()),
    ];

    static ProlongedOfferManager Offer => Game.ProlongedOfferManager;

    protected override void OnUpdate()
    {
        if (!Offer.IsActive && Parent is StoreRow)
            StoreRow.Withdraw(this);
    }

    static void Open() => Game.ScreenManager.Show(new ProlongedOfferPopup());

    static TicketPlate Ticket()
    {
        if (Offer.IsAnyRewardAvailableToClaim())
            return Ticket(Offer.Claimable, "daily_claim".Localize()).Counting(Offer.GetTimer);
        if (Offer.IsOfferBought)
        {
            return Ticket(null, "liveops_learnmore".Localize())
                .Saying(() => "prolonged_offer_next".Localize()).Counting(Offer.GetTimer);
        }

        var days = Offer.GetActualOfferRewards();
        return Ticket(new Payout(days.Sum(), BoosterUnits.Minutes), Offer.Price ?? "")
            .Sealed("prolonged_offer_days".Localize("num", days.Count));
    }

    static TicketPlate Ticket(Payout? goods, string stub) => new(ProlongedOfferManager.Casting, goods, stub, Open);
}
