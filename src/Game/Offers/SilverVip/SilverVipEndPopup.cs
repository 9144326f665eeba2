namespace Velvetine;

/// <summary>Warns that the silver membership runs out, and turns into the notice of its end. Gold makes it pointless.</summary>
public sealed class SilverVipEndPopup : OfferPopup
{
    readonly TextLocalizer _info = Ui.Heading().Centered();
    readonly TimerTag _timer = new TimerTag().Large();

    public SilverVipEndPopup() => Children = [
        SilverSeat.Card(CloseScreen, [
            Ui.CenteredColumn(16, [_info, _timer]),
            SilverSeat.Perks(),
            Ui.Button("silver_vip_renew", Renew),
        ]),
    ];

    protected override bool IsOver => Game.BenefitsManager.IsVip;

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= Refresh;

    void Refresh()
    {
        var isRunning = Game.BenefitsManager.IsSilverVip;
        _info.Localize(isRunning ? "silver_vip_running_out" : "silver_vip_ran_out");
        _timer.IsActive = isRunning;
        _timer.Launch(Game.SilverVipMembershipManager.GetTimeLeft);
    }

    void Renew()
    {
        var open = Game.ScreenManager.Screens.OfType<SubscriptionScreen>().LastOrDefault(screen => screen.IsVisible);
        (open ?? Game.ScreenManager.CreateScreen<SubscriptionScreen>())?.OpenSilverTab();
        CloseScreen();
    }
}
