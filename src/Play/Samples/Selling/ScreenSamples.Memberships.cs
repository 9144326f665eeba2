namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static SilverVipWithBenefitsPopup SilverVipWithBenefits(TestGame _) => new("silver_vip_received".Localize());

    static DepositPopup Deposit(TestGame _) => new(Game.DepositManager.Config.deposits![2]);

    [Shipped(FirebaseNames.LoyaltySystemConfig)]
    static LoyaltySystemInfoPopup LoyaltySystemInfo(TestGame _) => new();
}
