namespace Velvetine;

/// <summary>Offers more gems for each video, for a while.</summary>
public sealed class AdBonusOfferPopup : OfferPopup
{
    public AdBonusOfferPopup(BankProduct product)
    {
        var duration = Bonus.Duration.AsDuration();
        Node[] terms = [
            Ui.Amount(Art.Gem, Ui.Heading().Showing(Bonus.MultiplierText)),
            Ui.Amount(Icons.Clock, Ui.Strong().Showing(duration)),
        ];
        Children = [
            Ui.Postcard(AdBonusManager.Casting, CloseScreen, terms, [Ui.MainButton("ad_bonus_buy", Pay).Priced(product.Price)])
                .Stating(Bonus.DescriptionKey),
        ];
    }

    protected override bool IsOver => Bonus.IsBonusActivatedNow;

    static AdBonusManager Bonus => Game.AdBonusManager;

    protected override void OnStart() => Game.AnalyticsController.SendEvent(EventNames.OfferShown,
        (ParameterNames.Sku, Bonus.OfferSku), (ParameterNames.Source, nameof(AdBonusOfferPopup)));

    void Pay()
    {
        Game.BankController.PurchaseProduct(Bonus.OfferSku, new PurchaseSourceInfo("store"));
        CloseScreen();
    }
}
