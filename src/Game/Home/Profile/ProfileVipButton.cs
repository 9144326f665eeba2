namespace Velvetine;

/// <summary>Leads to the VIP screen, and tells a VIP how long the seat is theirs.</summary>
public sealed class ProfileVipButton : TapButton
{
    readonly Plate _plate;
    readonly TextLocalizer _title;

    public ProfileVipButton() : base(OpenVipScreen) => Children = [
        _plate = Ui.Plate(Tone.Butter, Ui.Row(24, [
            Ui.Icon(Icons.Crown, 64),
            Ui.Column(0, [_title = Ui.Heading().OneLine(), Ui.Small().Showing(Status).OneLine()]).Grow(),
            Ui.Icon(Icons.CaretRight),
        ]), (36, 0)).Sized(height: 152),
    ];

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= Refresh;

    static void OpenVipScreen() => Game.ScreenManager.CreateScreen<SubscriptionScreen>();

    static string Status()
    {
        if (Game.BenefitsManager.IsOnlySilverVip)
            return SubscriptionHelper.GetSilverTimeLeftLabel();
        if (!Game.BenefitsManager.IsVip)
            return "profile_vip_inactive".Localize();

        var subscription = Game.SubscriptionManager.GetSubscription(SubscriptionBenefits.VipPass);
        return !Game.PerpetualSubscriptionManager.HasSubscription()
            && SubscriptionHelper.TryGetExpirationLabelForGoldenSubscription(subscription, out var expiry)
            ? expiry
            : "profile_vip_active".Localize();
    }

    void Refresh()
    {
        _plate.Tone = Game.BenefitsManager.StatusTone;
        _title.Localize(Game.BenefitsManager.IsOnlySilverVip ? "silver_vip_title" : "profile_vip");
    }
}
