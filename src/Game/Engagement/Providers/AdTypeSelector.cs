namespace Velvetine;

/// <summary>Knows which kind of advert earns more at the moment.</summary>
public sealed class AdTypeSelector
{
    const double Tolerance = 1e-6;

    /// <summary>Its videos are never passed over.</summary>
    const string PreferredNetwork = "facebook";

    readonly OrderedDictionary<AdType, AdInfo> _latest = [];

    public AdType Selected { get; private set; } = AdType.Video;

    public double RevenueOf(AdType type) => _latest.GetValueOrDefault(type)?.Revenue ?? 0;

    public void TrySetAdsMode(AdInfo loaded)
    {
        _latest[loaded.Type] = loaded;
        var best = _latest.GetValueOrDefault(AdType.Video) is { Source: PreferredNetwork, Revenue: > 0 } video
            ? video
            : _latest.Values.Aggregate((chosen, other) => other.Revenue - chosen.Revenue > Tolerance ? other : chosen);
        if (best.Type == Selected)
            return;

        Game.AnalyticsController.SendEvent(EventNames.InterInsteadVideoSwitchMode,
            (ParameterNames.Type, NameOf(best.Type)), (ParameterNames.Revenue, best.Revenue),
            (ParameterNames.PreviousType, NameOf(Selected)), (ParameterNames.PreviousRevenue, RevenueOf(Selected)));
        Selected = best.Type;
    }

    static string NameOf(AdType type) => type == AdType.Video ? "video" : "interstitial";
}
