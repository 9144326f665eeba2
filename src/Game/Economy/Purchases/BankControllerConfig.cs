namespace Velvetine;

/// <summary>How start-up insists on the store's product information.</summary>
[BalanceConfig(FirebaseNames.BankControllerConfig)]
public sealed class BankControllerConfig : ConfigBase
{
    public int maxRetriesCount = 3;

    /// <summary>The pause between two attempts.</summary>
    public float requestTimeOutSeconds = 3;

    public bool initWithInvalidProductsEnabled = true;

    /// <summary>The highest share of products unknown to the store with which the game still starts.</summary>
    public float invalidProductsThreshold = 0.05f;
}

/// <summary>Whether players whose store asks roubles pay in a web view instead.</summary>
[BalanceConfig(FirebaseNames.WebViewBankConfig)]
public sealed class WebViewBankConfig : ConfigBase
{
    public bool enabled;
}
