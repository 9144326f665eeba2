namespace Velvetine;

/// <summary>The values at which the user-acquisition events are sent.</summary>
[BalanceConfig(FirebaseNames.SessionTimeAnalyticsConfig)]
public sealed class AnalyticsForUaConfig : ConfigBase
{
    public List<AnalyticsForUaEventConfig> sessionTimeEventDataList = [];
    public List<AnalyticsForUaEventConfig> playerEventDataList = [];
    public List<AnalyticsForUaEventConfig> characterSpendingEventsList = [];
}

/// <summary>The steps of one event.</summary>
public sealed class AnalyticsForUaEventConfig
{
    /// <summary>The event's name, with "{count}" for the value.</summary>
    public string eventId = "";

    public List<AnalyticsStepConfig> eventConfiguration = [];
}

/// <param name="needRepeat">Every multiple of the quantity is a milestone, not only the quantity itself.</param>
public sealed record AnalyticsStepConfig(int quantity, bool needRepeat = false);

/// <summary>What a unit of each currency is worth, for the spending events.</summary>
[BalanceConfig(FirebaseNames.CurrencyAnalyticsConfig)]
public sealed class AnalyticsForUaCurrencyConfig : ConfigBase
{
    public List<CurrencyConfig> currencyConfig = [];
}

public sealed record CurrencyConfig(CurrencyType currencyType, float amountPerUnit);
