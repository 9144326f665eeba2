namespace Velvetine;

/// <summary>The support address and the legal pages.</summary>
[BalanceConfig(FirebaseNames.AppExternalUrlsConfig)]
public sealed class AppExternalUrlsConfig : ConfigBase
{
    public string supportEmail = "";
    public string termsUrl = "";
    public string privacyPolicyUrl = "";
    public string eulaUrl = "";
    public string subscriptionTermsUrl = "";
}
