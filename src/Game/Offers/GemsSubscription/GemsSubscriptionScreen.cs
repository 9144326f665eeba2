namespace Velvetine;

/// <summary>Sells the plans of the gems subscription, and hands a subscriber the gems of the day.</summary>
public sealed class GemsSubscriptionScreen : BaseScreen
{
    public static readonly Casting Casting =
        new("gems_sub_title", "gems_sub_joke", Stock.Paper, "noah", Pose.Happy, Backdrop.Snapshot("croissants"));

    readonly Node _plans, _checkIn;

    public GemsSubscriptionScreen()
    {
        Children = [
            Ui.Column(Look.Gap, [
                Ui.Stack([Ui.MemberCard(Casting, Art.Gem).Sized(height: 580).Pin(Align.Bottom)]).Sized(height: 790),
                Ui.Column(8, [Ui.Body(Casting.Joke).Soft().Centered(), Ui.Strong("gems_sub_facts").Centered()])
                    .Aligned(Align.Center).Grow(),
                _plans = new GemsSubscriptionPlans(),
                _checkIn = new GemsSubscriptionCheckIn(),
                new SubscriptionTerms("subscription_renewal_terms"),
            ]).Padded((Look.Margin, 0)),
            Ui.Back(CloseScreen).InLeftCorner(),
        ];
        this.ShowCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    protected override void OnStart() => Game.GemsSubscriptionManager.SkipIntroduction();

    protected override void OnEnable() => Refresh();

    protected override void OnUpdate() => Refresh();

    void Refresh()
    {
        var isSubscribed = Game.GemsSubscriptionManager.Subscription != null;
        _plans.IsActive = !isSubscribed;
        _checkIn.IsActive = isSubscribed;
    }
}
