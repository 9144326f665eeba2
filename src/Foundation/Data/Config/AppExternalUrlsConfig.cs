namespace Velvetine;

/// <summary>The support address and the legal pages, which are filled in by <see cref="Client.FillInAddress"/>.</summary>
[BalanceConfig(FirebaseNames.AppExternalUrlsConfig)]
public sealed class AppExternalUrlsConfig : ConfigBase
{
    public string supportEmail = "";
    public string termsUrl = "";
    public string privacyPolicyUrl = "";
    public string eulaUrl = "";
    public string subscriptionTermsUrl = "";

    /// <summary>The shipped addresses until there is a balance: the consent popup is up before it.</summary>
    public static AppExternalUrlsConfig Current =>
        Game.Find<GameBalance>()?.AppExternalUrlsConfig ?? ConfigToolHelper.ReadDefault<AppExternalUrlsConfig>();
}
