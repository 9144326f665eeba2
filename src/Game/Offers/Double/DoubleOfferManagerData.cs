namespace Velvetine;

public enum DoubleOfferState { WaitFirstPurchase, WaitRegularPurchase, OfferInProgress }

/// <summary>The present period. Class and field names are keys in the save file.</summary>
public sealed class DoubleOfferManagerData
{
    public DateTime purchasePeriodStartUtc;
    public int currentPurchasePeriodMinutes;
    public DoubleOfferState state;
    public List<string> paidPromotionOffers = [];

    // Saves spell it this way.
    public string? cashedSolvencyRateId;
}
