namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static BoosterInfoPopup BoosterInfo(TestGame _) => new(hours: 4, withTutorial: true);

    static CurrencyCountersPanel CountersPanel(TestGame _) => new(CurrencyType.Gems);
}
