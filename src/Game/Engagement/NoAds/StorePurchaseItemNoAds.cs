namespace Velvetine;

/// <summary>The no-ads product on its shelf, with its host and a button that explains it.</summary>
public sealed class StorePurchaseItemNoAds : StorePurchaseItem
{
    public StorePurchaseItemNoAds(StoreData item, BankProduct product, PurchaseSourceInfo source) : base(item, product, source)
    {
        Picture.Sprite = NoAdsManager.Casting.Face;
        Picture.Fit = ImageFit.Cover;
        Picture.Corners = Look.TabCorner;
        Body.Add(Ui.IconButton(Icons.Info, () => Game.ScreenManager.CreateScreen<NoAdsInfoPopup>())
            .AsIcon(88, Look.TabCorner).Pin(Align.TopRight, 24, 20));
    }
}
