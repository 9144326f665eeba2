namespace Velvetine;

/// <summary>The row of VIP cards, and the button that buys the chosen one.</summary>
public sealed class SubscriptionOffers : Column
{
    const float ScrollSeconds = 0.2f, BadgeRoom = 32;

    readonly List<SubscriptionOffer> _offers;
    readonly PerpetualSubscriptionOfferManager _passOffer = Game.PerpetualSubscriptionOfferManager;
    readonly ScrollView _scroll;
    readonly PlateButton _subscribe;

    public SubscriptionOffers(Action<BankProduct> buy)
    {
        var subscriptions = Game.BankController.GetAvailableSubscriptions(SubscriptionBenefits.VipPass).ToList();
        var month = subscriptions.Find(product =>
            Config.GetSubscription(product.Sku) is { DurationType: SubscriptionDurationType.Months, Duration: 1 });
        _offers = subscriptions.ConvertAll(product => new SubscriptionOffer(product, month, Choose));
        if (PassCard() is { } pass)
            _offers.Insert(0, pass);

        Spacing = 12;
        Children = [
            _scroll = new ScrollView(Ui.Row(Look.Gap, _offers).Padded((Look.Margin, BadgeRoom)), Axis.Horizontal)
                .Sized(height: SubscriptionOffer.TallestSize + 2 * BadgeRoom),
            Ui.Column(0, [_subscribe = Ui.Button("buy_btn", () => buy(Selected.Product)).Named("subscribe").ForMoney()])
                .Padded((Look.Margin, 0)),
        ];
        _subscribe.Interactable = false;
    }

    static SubscriptionsConfig Config => Game.GameBalance.SubscriptionsConfig;

    SubscriptionOffer Selected => _offers.First(offer => offer.IsSelected);

    protected override void OnStart()
    {
        var favourite = _offers.Find(
            offer => offer.Product.Sku.Equals(Config.SelectedByDefaultSku, StringComparison.OrdinalIgnoreCase));
        if ((favourite ?? _offers.LastOrDefault()) is not { } first)
            return;

        first.SetSelected(true, animated: false);
        _scroll.NormalizedPosition = 1;
        Select(first.Product, animate: false);
    }

    protected override void OnCreate() => _passOffer.OnOfferActiveChanged += ReplacePassCard;

    protected override void OnDestroy() => _passOffer.OnOfferActiveChanged -= ReplacePassCard;

    static string LabelFor(BankProduct product) => product.ProductType == ProductType.Subscription
        ? "vip_pass_button_buy_price".Localize("price", product.Price)
            + Config.GetSubscription(product.Sku)?.PerTimeKey?.Localize()
        : $"{"buy_btn".Localize()} {product.Price}";

    SubscriptionOffer? PassCard()
    {
        var pass = Game.PerpetualSubscriptionManager;
        if (!pass.IsProductAvailableForPurchase() || pass.GetProduct() is not { } regular)
            return null;
        return _passOffer.IsActive && _passOffer.GetProduct() is { } discounted
            ? new SubscriptionOffer(discounted, null, Choose)
                .Discounted(regular.Price, _passOffer.GetDiscountText(), _passOffer.GetTimer)
            : new SubscriptionOffer(regular, null, Choose);
    }

    void ReplacePassCard(bool isOnOffer)
    {
        if (_offers is not [{ Product.ProductType: ProductType.NonConsumable } old, ..] || PassCard() is not { } card)
            return;

        _offers[0] = _scroll.Content.Insert(0, card);
        old.Destroy();
        if (old.IsSelected)
            Choose(card.Product);
    }

    void Choose(BankProduct product) => Select(product, animate: true);

    void Select(BankProduct product, bool animate)
    {
        _offers.ForEach(offer => offer.SetSelected(offer.Product == product, animate));
        _subscribe.Showing(LabelFor(product));
        _subscribe.Interactable = true;
        _scroll.ScrollIntoView(Selected, animate ? ScrollSeconds : 0, Ease.Linear).OnComplete(ShowRowEnd);
    }

    /// <summary>The outer cards, which have grown meanwhile, take the row's margin along.</summary>
    void ShowRowEnd()
    {
        if (_offers[0].IsSelected || _offers[^1].IsSelected)
            _scroll.ScrollTo(_offers[0].IsSelected ? 0 : _scroll.HiddenLength, ScrollSeconds);
    }
}
