using static Velvetine.SegmentOfferPopupBase;

namespace Velvetine;

/// <summary>One pack as a ticket. Analytics knows each offer's popup by the name of its class.</summary>
public abstract class SinglePackOfferPopup : SegmentOfferPopupBase
{
    protected SinglePackOfferPopup(SinglePackOfferManager offer, BankProduct product, AnalyticsSource source)
        : base(offer, source) => Children = [
        Ui.OfferTicket(offer.Casting, CloseScreen, [Ui.Goods(offer.Goods.Rewards)], Buy)
            .Priced(product.Price).Sealed(offer.BonusText, "offer_more_gems".Localize()).Counting(offer.GetTimer),
    ];
}

public sealed class StarterOfferPopup(StarterOfferManager offer, BankProduct product, AnalyticsSource source)
    : SinglePackOfferPopup(offer, product, source);

public sealed class ConversionOfferPopup(ConversionOfferManager offer, BankProduct product, AnalyticsSource source)
    : SinglePackOfferPopup(offer, product, source);

public sealed class TargetOfferPopup(TargetOfferManager offer, BankProduct product, AnalyticsSource source)
    : SinglePackOfferPopup(offer, product, source);
