namespace Velvetine;

/// <summary>The plate of a starter, conversion or target offer, which sells its pack right there.</summary>
public sealed class PurchasedOfferShowcasePlate : Node
{
    readonly SinglePackOfferManager _offer;

    public PurchasedOfferShowcasePlate(SinglePackOfferManager offer, BankProduct product)
    {
        _offer = offer;
        Children = [
            new TicketPlate(offer.Casting, offer.Goods, product.Price, Buy).Sealed(offer.BonusText).Counting(offer.GetTimer),
        ];
    }

    string AnalyticsSource => $"{_offer.OfferName}ShowcasePlate";

    protected override void OnCreate() => _offer.OnOfferPackBought += SendVerification;

    protected override void OnDestroy() => _offer.OnOfferPackBought -= SendVerification;

    void Buy()
    {
        _offer.PurchaseOffer(new(AnalyticsSource));
        _offer.SendAnalyticsEvent(EventNames.OfferSelected, AnalyticsSource);
    }

    void SendVerification() => _offer.SendAnalyticsEvent(EventNames.OfferVerification, AnalyticsSource);
}
