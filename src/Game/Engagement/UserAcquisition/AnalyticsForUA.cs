namespace Velvetine;

/// <summary>Reports revenue: that of each advert, and its sum whenever that passes one cent and five cents.</summary>
public static class AnalyticsForUA
{
    const string AdsImpressionValueCentsKey = "AnalyticsForUA.AdsImpressionValueCentsKey";
    const string AdsImpressionValue5CentsKey = "AnalyticsForUA.AdsImpressionValue5CentsKey";
    const double OneCent = 0.01;
    const double FiveCents = 0.05;

    public static EventParameter CurrencyParam { get; } = new(ParameterNames.Currency, "USD");

    public static EventParameter MakeValueParam(double value) => new(ParameterNames.Value, value);

    public static void SendTotalMonetizationEventVariant(string eventName, EventParameter valueParam) =>
        Game.AnalyticsController.SendClearEvent(eventName, CurrencyParam, valueParam);

    public static void IronSourceEventsOnImpressionDataReadyEvent(AdImpression? impression)
    {
        if (impression?.Revenue is not { } revenue)
            return;

        SendAdsEvent(EventNames.AdImpression, impression, revenue);
        SendAdsEvent(EventNames.AdImpressionMonetization, impression, revenue);
        Accumulate(AdsImpressionValueCentsKey, OneCent, EventNames.AdImpression1CentMonetization, EventNames.TotalMonetization);
        Accumulate(
            AdsImpressionValue5CentsKey, FiveCents, EventNames.AdImpression5CentMonetization, EventNames.TotalMonetization5Cent);

        void Accumulate(string key, double threshold, string adsEvent, string totalEvent)
        {
            var total = AppPlayerPrefs.GetDouble(key) + revenue;
            if (total > threshold)
            {
                SendAdsEvent(adsEvent, impression, total);
                SendTotalMonetizationEventVariant(totalEvent, MakeValueParam(total));
                total = 0;
            }
            AppPlayerPrefs.SetDouble(key, total);
        }
    }

    // The reports expect the format as the unit's name, and the instance as the format.
    static void SendAdsEvent(string name, AdImpression ad, double revenue) => Game.AnalyticsController.SendClearEvent(name,
        (ParameterNames.AdPlatform, "ironSource"),
        (ParameterNames.AdSource, ad.AdNetwork),
        (ParameterNames.AdUnitName, ad.AdFormat),
        (ParameterNames.AdFormat, ad.InstanceName),
        (ParameterNames.Placement, ad.Placement),
        CurrencyParam,
        MakeValueParam(revenue));
}
