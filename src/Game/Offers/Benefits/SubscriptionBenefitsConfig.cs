namespace Velvetine;

/// <summary>The keys of the texts that list what a VIP gets. They may use ${coefficient} and ${hours}.</summary>
[BalanceConfig(FirebaseNames.SubscriptionBenefitsConfig)]
public sealed class SubscriptionBenefitsConfig : ConfigBase
{
    public string[] Benefits = [];
}
