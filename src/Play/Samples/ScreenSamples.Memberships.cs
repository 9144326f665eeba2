namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static SilverVipWithBenefitsPopup SilverVipWithBenefits(TestGame _) => new("silver_vip_received".Localize());
}
