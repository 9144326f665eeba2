namespace Velvetine;

/// <summary>Offers something that only a VIP gets. Leaving the VIP screen without the pass counts as declining.</summary>
public abstract class VipDetourPopup : OfferPopup
{
    protected VipDetourPopup(string titleKey, string bodyKey, int coefficient, string seal) => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle(titleKey).Filling("coefficient", coefficient),
            Ui.PopupBody(bodyKey),
            Ui.Buttons([Ui.QuietButton("vip_not_now", Decline).AsWayOut(), Ui.Button("vip_more_info", TakeDetour)]),
        ], new Presentation(Occasion.Vip, Icons.Crown, seal)),
    ];

    public event Action? OnBackButtonPressed;

    protected virtual bool HasWhatWasOffered => Game.BenefitsManager.IsVip;

    protected virtual SubscriptionScreen OpenVipScreen() => Game.ScreenManager.Show(new SubscriptionScreen());

    void Decline()
    {
        OnBackButtonPressed?.Invoke();
        CloseScreen();
    }

    void TakeDetour()
    {
        CloseImmediately();
        OpenVipScreen().OnClose += () =>
        {
            if (!HasWhatWasOffered)
                OnBackButtonPressed?.Invoke();
        };
    }
}

/// <summary>Asks, before the daily gems are collected, whether they should not be many more.</summary>
public sealed class DailyVipOfferPopup() : VipDetourPopup("vip_daily_title", "vip_daily_body", Coefficient, $"×{Coefficient}")
{
    static int Coefficient => Game.GameBalance.SubscriptionsBonusConfig.DailyBonusCoefficient;

    protected override SubscriptionScreen OpenVipScreen()
    {
        Game.ScreenManager.CloseScreenIfExists<SubscriptionScreen>();
        return base.OpenVipScreen();
    }
}

/// <summary>Explains the VIP discount on epic characters to a player who doesn't have it.</summary>
public sealed class NoVipDiscountPopup(int discount)
    : VipDetourPopup("vip_discount_title", "vip_discount_body", discount, $"-{discount.AsPercent()}")
{
    protected override bool HasWhatWasOffered => EpicCharactersManager.HasVipDiscount;
}
