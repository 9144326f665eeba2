namespace Velvetine;

/// <summary>The ladder as a coupon book, with the gift on its back cover.</summary>
public sealed class ReconversionOfferPopup : SegmentOfferPopupBase
{
    const int Steps = ReconversionOfferManager.TotalPacksAvailable;

    readonly ReconversionOfferManager _offer;
    readonly Coupon[] _coupons;
    readonly Image _gift = Ui.Icon(null).Sized(250, 208);
    readonly ProgressBar _bar = new ProgressBar().Colored(Look.Paper);
    readonly TextLocalizer _count = Ui.Strong();
    readonly Node _progress, _collect, _collected;

    public ReconversionOfferPopup(ReconversionOfferManager offer, AnalyticsSource source) : base(offer, source)
    {
        _offer = offer;
        _coupons = [.. offer.Packs.Select(CouponOf)];
        _gift.Rotation = 6;
        var gift = Ui.Column(12, [
            Ui.Row(16, [Ui.Strong("reconversion_offer_gift").OneLine().Grow(), .. Ui.Sums(offer.SpecialGift.Rewards)]),
            _progress = Ui.Row(Look.Gap, [_bar.Grow(), _count]).Sized(height: 96),
            _collect = Ui.MainButton("reward_collect", CollectGift).Small(),
            _collected = Ui.Icon(Icons.Punched, 96),
        ]);
        Children = [
            Ui.CouponBook(offer.Casting, CloseScreen, _coupons).Stepped().Counting(offer.GetTimer)
                .WithFooter(Ui.Row(8, [_gift, gift.Grow()]).Padded((12, 14, 48, 14))),
        ];
        Refresh(isAnimated: false);
    }

    // A pack that was bought is punched once its thanks are out of the way.
    public override void OnScreenFocusEnter() => Refresh(isAnimated: true);

    Coupon CouponOf(ReconversionOfferPack pack, int index)
    {
        var picture = Art.GemPack(pack.IsFree ? 1 : index + 2);
        var coupon = new Coupon(picture, Ui.Sums(pack.Goods.Rewards), pack.IsFree ? TakeFreePack : Buy);
        if (pack.discountPercent > 0)
            coupon.WithRibbon($"-{pack.discountPercent.AsPercent()}");
        if (pack.IsFree)
            coupon.Labelled("reconversion_offer_pack_free", Tone.Mint);
        else
            coupon.Priced(Game.BankController.GetProduct(pack.sku!)?.Price ?? "");
        return coupon.WithLock();
    }

    void TakeFreePack()
    {
        _offer.ClaimFreePack().Fly(darken: false);
        Refresh(isAnimated: true);
    }

    void CollectGift()
    {
        Interactable = false;
        _offer.ClaimSpecialGift().Fly(then: _offer.DeactivateByPurchase);
        Refresh(isAnimated: true);
    }

    void Refresh(bool isAnimated)
    {
        var taken = _offer.AvailablePackIndex;
        foreach (var (index, coupon) in _coupons.Index())
            coupon.Show(index < taken ? CouponState.Taken : index == taken ? CouponState.Open : CouponState.Locked, isAnimated);
        _bar.Value = (float)taken / Steps;
        _count.Showing($"{taken}/{Steps}");
        _progress.IsActive = !_offer.AreAllPacksCollected;
        _collect.IsActive = _offer.IsGiftWaiting;
        _collected.IsActive = _offer.SpecialGiftCollected;
        _gift.Sprite = Art.Prop(_offer.SpecialGiftCollected ? "gift-open" : "gift-closed");
    }
}
