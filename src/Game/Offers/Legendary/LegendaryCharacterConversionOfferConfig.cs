namespace Velvetine;

[BalanceConfig(FirebaseNames.LegendaryCharacterConversionOfferConfig)]
public sealed class LegendaryCharacterConversionOfferConfig : ConfigBase, IValidation
{
    const string LogChannel = "LegendaryCharacterConversionOfferConfig.ConfigValidation";

    public bool isEnabled = true;

    /// <summary>Days without any purchase before the offer starts, and between two of its showings.</summary>
    public float noPaymentsPeriodDays;

    public float offerDurationHours;
    public int gems;
    public string sku = "";

    public TimeSpan GetNoPaymentsPeriod() => TimeSpan.FromDays(noPaymentsPeriodDays);

    public TimeSpan GetDuration() => TimeSpan.FromHours(offerDurationHours);

    public bool IsValid()
    {
        var fault = this switch
        {
            { sku: null or "" } => "SKU can't be empty",
            { noPaymentsPeriodDays: <= 0 } => "noPaymentsPeriodDays can't be zero or negative",
            { offerDurationHours: <= 0 } => "offerDurationHours can't be zero or negative",
            { gems: <= 0 } => "offerGems can't be zero or negative",
            _ => null,
        };
        return Passes(fault, LogChannel);
    }
}
