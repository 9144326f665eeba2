namespace Velvetine;

/// <summary>The VIP screen: what a VIP gets, and either the ways to become one or the pass that the player holds.</summary>
public sealed class SubscriptionScreen : BaseScreen
{
    const string DefaultSource = "subscription_screen";
    const float HeaderHeight = 560;

    readonly PurchaseSourceInfo _source;
    readonly string _analyticsSource;
    readonly Node _offers, _subscribed, _title, _tabs;
    readonly Node _goldHeader, _goldPage, _silverHeader, _silverPage;
    readonly TabToggle _goldTab, _silverTab;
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
                _goldHeader = Company(),
                _silverHeader = SilverCard().Hidden(),
                _title = Ui.Display("vip_screen_title").OneLine().Centered(),
                _tabs = Ui.Tabs([
                    _goldTab = Ui.Tab("vip_screen_title", () => ShowPage(isSilver: false)),
                    _silverTab = Ui.Tab("silver_vip_title", () => ShowPage(isSilver: true)),
                ]).Padded((Look.Margin, 0)),
                _goldPage = Ui.Column(Look.Gap, [
                    Ui.Stack([new BenefitsWidget().Fill((120, 0, Look.Margin, 0))]).Sized(height: 0).Grow(),
                    _offers = new SubscriptionOffers(Subscribe),
                    _subscribed = Ui.Column(0, [_active]).Padded((Look.Margin, 0)),
                    new SubscriptionTerms("subscription_v2_gp_title"),
                ]).Grow(),
                _silverPage = new SilverVipTab().Grow().Hidden(),
            ]),
            Ui.Back(CloseScreen).OverPicture().InLeftCorner(),
        ];
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    public bool IsSubscribed { get; private set; }

    public void OpenGoldTab() => _goldTab.IsOn = true;

    /// <summary>Whoever holds the gold pass stays on its page.</summary>
    public void OpenSilverTab() => (IsSubscribed ? _goldTab : _silverTab).IsOn = true;

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= Refresh;

    static Node Company() => new Node { ClipsChildren = true, IsCached = true }.Sized(height: HeaderHeight).Holding(
        new Curtain(),
        Presentation.Figure(Occasion.Vip, isMan: true).Sized(512, 550).Pin(Align.Top, 230, 10),
        Presentation.Figure(Occasion.Vip, isMan: false).Sized(512, 550).Pin(Align.Top, -210, 10),
        Ui.ListFade(),
        Ui.Icon(Icons.Crown, 130).Colored(Look.Butter).Pin(Align.Bottom, 50));

    static Node SilverCard()
    {
        const float Shrink = 0.64f;
        var card = SilverSeat.Card();
        card.Scale = new Vector2(Shrink);
        return Ui.Stack([card.Sized(height: 580).Pin(Align.Center, y: 74)]).Sized(height: HeaderHeight);
    }

    void ShowPage(bool isSilver)
    {
        _goldHeader.IsActive = !isSilver;
        _goldPage.IsActive = !isSilver;
        _silverHeader.IsActive = isSilver;
        _silverPage.IsActive = isSilver;
        Game.CountersManager.RequestGlobalCounter(CurrencyType.Gems, this, enabled: isSilver);
    }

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
        _title.IsActive = IsSubscribed;
        _tabs.IsActive = !IsSubscribed;
        if (IsSubscribed || !_silverTab.IsOn)
            OpenGoldTab();
    }
}
