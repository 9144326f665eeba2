using static Velvetine.ParameterNames.CommonParameterNames;

namespace Velvetine;

/// <summary>What the features add to every event: how well the player pays.</summary>
public static class StandardParameters
{
    public static IEnumerable<EventParameter> Build()
    {
        var solvencyRate = Game.Find<SolvencyCohortManager>()?.CurrentSolvencyRateId;
        yield return (ParameterNames.SolvencyRateValue, solvencyRate is { Length: > 0 } ? solvencyRate : "not_defined");

        if (Game.Find<AnalyticsThresholder>() is { ThresholdCount: not 0 } thresholder)
            yield return (ThresholdValue, thresholder.ThresholdCount);
        if (Game.Find<LoyaltySystemManager>() is { } loyalty)
            yield return (ShopLevel, loyalty.LoyaltyLevelIndex + 1);
    }
}
