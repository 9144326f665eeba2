namespace Velvetine;

/// <summary>Leads to the cashback packs while the window is open, and to the plans once there are any.</summary>
public static class CashbackOfferShowcasePlate
{
    static CashbackOfferManager Offer => Game.CashbackOfferManager;

    public static Node Create() => new Redrawn<(int Due, int Next)>(
        () => (Offer.GetCollectableReward(), Offer.GetNextReward().Amount), gems => Ticket(gems.Due, gems.Next));

    static TicketPlate Ticket(int due, int next)
    {
        var stub = due > 0 ? "daily_claim" : "liveops_learnmore";
        var plate = new TicketPlate(CashbackOfferManager.Casting, due > 0 ? Payout.Gems(due) : null, stub.Localize(), Open);
        if (next > 0)
            plate.Line.Localize("cashback_offer_next", "num", next.Grouped());
        return plate.Counting(Offer.GetTimer);
    }

    static void Open() => Game.ScreenManager.Show<BaseScreen>(
        Offer.HasPlans ? new ShopWithCashbackOfferPopup() : new GuaranteedCashbackOfferPopup());
}
