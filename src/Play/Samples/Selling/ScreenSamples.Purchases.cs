namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static TopUpFreeGiftPopup TopUpFreeGift(TestGame _) => new(TopUpNotificationShowPoint.GameStart);

    static TopUpDiscountPopup TopUpDiscount(TestGame _) => new(TopUpNotificationShowPoint.PaymentMade, percent: 15);

    static VipPopup VipTeaser(TestGame _) => new("vip_themes_title", "vip_themes_body");

    static VipWithBenefitsPopup VipWithBenefits(TestGame _) => new("vip_status_received".Localize());

    static NoVipDiscountPopup NoVipDiscount(TestGame _) => new(discount: 20);

    static HasVipDiscountPopup HasVipDiscount(TestGame _) => new(discount: 20);

    static FreeThemesPopup FreeThemes(TestGame _) => new();
}
