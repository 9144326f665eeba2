namespace Velvetine;

/// <summary>Who is offered the perpetual pass at a discount, when, and for how long.</summary>
[BalanceConfig(FirebaseNames.PerpetualSubscriptionOfferConfig)]
public sealed class PerpetualSubscriptionOfferConfig : ConfigBase, IValidation
{
    public bool enabled;
    public float minDaysAfterInstall;

    // Both count from the last trigger of either kind.
    public float delayForSilverVipTriggerDays;
    public float delayForSessionStartTriggerDays;

    public int discountPercent;
    public float offerDurationHours;
    public List<string>? allowedSolvencyCohorts;

    public bool IsValid()
    {
        var fault = this switch
        {
            { enabled: false } => null,
            { allowedSolvencyCohorts: null or [] } => "allowedSolvencyCohorts can't be empty",
            { minDaysAfterInstall: <= 0 } => "minDaysAfterInstall must be positive",
            { delayForSilverVipTriggerDays: <= 0 } => "delayForSilverVipTriggerDays must be positive",
            { delayForSessionStartTriggerDays: <= 0 } => "delayForSessionStartTriggerDays must be positive",
            { discountPercent: <= 0 } => "discountPercent must be positive",
            { offerDurationHours: <= 0 } => "offerDurationHours must be positive",
            _ => null,
        };
        return Passes(fault, $"{nameof(PerpetualSubscriptionOfferConfig)}.ConfigValidation");
    }
}
