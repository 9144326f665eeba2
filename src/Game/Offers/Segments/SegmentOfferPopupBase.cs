namespace Velvetine;

/// <summary>The popup of a segment offer. While it is open, time can't take the offer away.</summary>
public abstract class SegmentOfferPopupBase(SegmentOfferManagerBase offer, SegmentOfferPopupBase.AnalyticsSource source)
    : OfferPopup
{
    /// <summary>Analytics gets these names as they stand.</summary>
    public enum AnalyticsSource { autolaunch = 1, button_swipe_list_screen }

    protected override bool IsOver => !offer.IsActive;

    protected void Buy()
    {
        offer.PurchaseOffer(new(GetType().Name));
        Send(EventNames.OfferSelected);
    }

    protected override void OnCreate()
    {
        offer.BlockDeactivationByTimer();
        offer.OnOfferPackBought += SendVerification;
        Send(EventNames.OfferShown);
    }

    protected override void OnDestroy()
    {
        offer.UnblockDeactivationByTimer();
        offer.OnOfferPackBought -= SendVerification;
    }

    void SendVerification() => Send(EventNames.OfferVerification);

    void Send(string eventName) => offer.SendAnalyticsEvent(eventName, source.ToString());
}
