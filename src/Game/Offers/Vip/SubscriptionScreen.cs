namespace Velvetine;

/// <summary>The VIP screen: what a VIP gets, and either the ways to become one or the pass that the player holds.</summary>
public sealed class SubscriptionScreen : BaseScreen
{
    const string DefaultSource = "subscription_screen";

    readonly PurchaseSourceInfo _source;
    readonly string _analyticsSource;
    readonly Node _offers;
    readonly Node _subscribed;
    readonly SubscriptionActive _active = new();

    public SubscriptionScreen() : this(DefaultSource) { }

    /// <param name="character">The one whose screen has led here.</param>
    public SubscriptionScreen(string buyingSource, string analyticsSource = "", CharacterInfo? character = null)
    {
        _source = new(buyingSource);
        _analyticsSource = analyticsSource.IsNullOrEmpty() ? buyingSource : analyticsSource;
        if (character != null)
            _source.CopyCharacterInfo(character);

        Children = [
            Ui.Column(Look.Gap, [
                Company(),
                Ui.Display("vip_screen_title").OneLine().Centered(),
                Ui.Stack([new BenefitsWidget().Fill((120, 0, Look.Margin, 0))]).Sized(height: 0).Grow(),
                _offers = new SubscriptionOffers(Subscribe),
                _subscribed = Ui.Column(0, [_active]).Padded((Look.Margin, 0)),
                Ui.CenteredColumn(0, [
                    Ui.Tiny("subscription_v2_gp_title").Soft().Centered(),
                    Ui.GhostButton("vip_manage", () => Game.BankController.OpenSubscriptionManager().Forget()),
                ]).Padded((Look.Margin, 8, Look.Margin, Look.Gap)),
            ]),
            Ui.Back(CloseScreen).OverPicture().InLeftCorner(),
        ];
    }

    public bool IsSubscribed { get; private set; }

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= Refresh;

    static Node Company() => new Node { ClipsChildren = true, IsCached = true }.Sized(height: 560).Holding(
        new Curtain(),
        Presentation.Figure(Occasion.Vip, isMan: true).Pin(Align.Top, 270, 10),
        Presentation.Figure(Occasion.Vip, isMan: false).Pin(Align.Top, -190, 30),
        Ui.ListFade().Sized(height: 110),
        Ui.Icon(Icons.Crown, 130).Colored(Look.Butter).Pin(Align.Bottom, 50));

    void Subscribe(BankProduct product)
    {
        Game.BankController.PurchaseProduct(product.Sku, _source);
        Game.AnalyticsController.SendEvent(EventNames.SubscriptionButtonPurchase, ParameterNames.Source, _analyticsSource);
    }

    void Refresh()
    {
        var ownsPass = Game.PerpetualSubscriptionManager.HasSubscription();
        var subscription = Game.SubscriptionManager.GetSubscription(SubscriptionBenefits.VipPass);
        if (ownsPass)
            _active.ShowAsNonExpiring();
        else if (subscription != null)
            _active.SetSubscription(subscription);

        IsSubscribed = ownsPass || subscription != null;
        _offers.IsActive = !IsSubscribed;
        _subscribed.IsActive = IsSubscribed;
    }
}
