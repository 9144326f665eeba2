namespace Velvetine;

/// <summary>The VIP screen's silver page: the perks, and either the days on sale or the days that are left.</summary>
public sealed class SilverVipTab : Column
{
    readonly Node _offers, _member;

    public SilverVipTab()
    {
        Spacing = Look.Gap;
        Padding = (Look.Margin, Look.Gap, Look.Margin, 96);
        Children = [
            Ui.Body("silver_vip_joke").Soft().Centered(),
            Ui.Stack([new BenefitsWidget(Manager.Config.benefits, Tone.Silver).Fill((80, 0, 0, 0))]).Sized(height: 0).Grow(),
            _offers = new SilverVipOffers("silver_vip_activate", cardSize: new(372, 420)),
            _member = Ui.Column(36, [
                Ui.Plate(Tone.Silver, Ui.Row(36, [
                    new PlayerAvatar(Look.Corner).Square(200),
                    Ui.Column(6, [Ui.Heading().Showing(TotalDays), Ui.Body().Showing(TimeLeft)]).Grow(),
                    Ui.Icon(Art.Prop("vip-silver"), 160),
                ]), Look.Margin, Look.CardCorner),
                Ui.Button("silver_vip_renew", () => Game.ScreenManager.CreateScreen<SilverVipRenewPopup>()),
            ]),
        ];
    }

    static SilverVipMembershipManager Manager => Game.SilverVipMembershipManager;

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= Refresh;

    static string TotalDays()
    {
        var days = Manager.GetTotalActiveDays();
        return Manager.GetLastPurchasePrice() > 0 ? $"{days} {SilverSeat.DaysKey(days).Localize()}" : "title_free".Localize();
    }

    static string TimeLeft() => Manager.GetTimeLeft().Days >= 1
        ? SubscriptionHelper.GetSilverTimeLeftLabel()
        : "time_left".Localize("time", SubscriptionHelper.InTwoUnits(Manager.GetTimeLeft()));

    void Refresh()
    {
        _member.IsActive = Game.BenefitsManager.IsSilverVip;
        _offers.IsActive = !Game.BenefitsManager.IsSilverVip;
    }
}
