namespace Velvetine;

/// <summary>The perpetual pass at its discount, as a member's card on a letter that lists the benefits.</summary>
public sealed class PerpetualSubscriptionOfferPopup : OfferPopup
{
    static readonly Sprite[] PerkIcons = [Icons.Crown, Icons.Sparkle, Icons.Lightning, Icons.Smiley, Icons.PaintBrush];

    readonly PerpetualSubscriptionOfferManager _offer = Game.PerpetualSubscriptionOfferManager;
    readonly Switch _dontRemindToday = new();

    public PerpetualSubscriptionOfferPopup(BankProduct product, bool hasRemindToggle) => Children = [
        Ui.MemberCard(PerpetualSubscriptionOfferManager.Casting, Icons.Crown, CloseScreen, [
            Ui.Perks([.. Game.GameBalance.SubscriptionBenefitsConfig.Benefits.Select(Perk)]),
            Ui.MainButton("buy_btn", PerpetualSubscriptionOfferManager.PurchaseOffer)
                .Priced(product.Price, Game.PerpetualSubscriptionManager.GetProduct()?.Price),
            Ui.NotAgain(_dontRemindToday).ShownIf(hasRemindToggle),
        ]).Marked("perpetual_offer_mark", "perpetual_offer_rest").Counting(_offer.GetTimer).Sealed(_offer.GetDiscountText()),
    ];

    protected override bool IsOver => !_offer.IsActive;

    public override void CloseScreen()
    {
        if (_dontRemindToday.IsOn)
            _offer.DontRemindToday();
        base.CloseScreen();
    }

    protected override void OnStart() => Game.AnalyticsController.SendEvent(EventNames.OfferShown,
        (ParameterNames.Offer, "vip_discount_low_payers"), (ParameterNames.Sku, PerpetualSubscriptionOfferManager.Sku));

    static Row Perk(string key, int index) =>
        Ui.Perk(PerkIcons.ElementAtOrDefault(index) ?? Icons.Check, BenefitsWidget.Describe(key, Ui.Label()));
}
