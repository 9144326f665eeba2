namespace Velvetine;

/// <summary>Sells a silver member more days.</summary>
public sealed class SilverVipRenewPopup : OfferPopup
{
    public SilverVipRenewPopup()
    {
        Children = [
            SilverSeat.Card(CloseScreen, [new SilverVipOffers("silver_vip_renew", cardSize: new(280, 370), CloseScreen)]),
        ];
        this.ShowCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }
}
