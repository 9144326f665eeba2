namespace Velvetine;

/// <summary>How a screen says, in its constructor or later, what it wants of the counters.</summary>
public static class CounterRequests
{
    extension(BaseScreen screen)
    {
        public void ShowCounters(params CurrencyType[] currencies) =>
            Array.ForEach(currencies, currency => Game.CountersManager.RequestGlobalCounter(currency, screen));

        public void HideCounters(params CurrencyType[] currencies) =>
            Array.ForEach(currencies, currency => Game.CountersManager.RequestGlobalCounter(currency, screen, enabled: false));

        public void LimitCounters(CounterInteractivity interactivity) =>
            Game.CountersManager.RequestInteractivityForAllCurrencies(screen, interactivity);
    }
}
