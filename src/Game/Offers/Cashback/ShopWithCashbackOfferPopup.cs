namespace Velvetine;

/// <summary>What the cashback plans pay now, next and in all.</summary>
public sealed class ShopWithCashbackOfferPopup : OfferPopup
{
    public ShopWithCashbackOfferPopup() => Children = [
        Ui.CouponBook(CashbackOfferManager.Casting, CloseScreen, [
            new Redrawn<(int, int)>(() => (Offer.GetCollectableReward(), Offer.GetAvailableOfferItemsCount()), _ => Plan()),
        ]),
    ];

    protected override bool IsOver => !Offer.HasPlans;

    static CashbackOfferManager Offer => Game.CashbackOfferManager;

    static Node Coming(string key, (int Amount, DateTime Date) reward) => Ui.Plate(Tone.Seat2, padding: (32, 28), corner: 40,
        content: Ui.Row(Look.Gap, [
            Ui.Strong(key).Filling("num", reward.Amount.Grouped()).OneLine().Grow(),
            new TimerTag(Tone.Night).Launch(() => reward.Date - Game.TimeManager.Now),
        ])).ShownIf(reward.Amount > 0);

    Column Plan()
    {
        var (due, next, remaining) = (Offer.GetCollectableReward(), Offer.GetNextReward(), Offer.GetRemainingReward());
        return Ui.Column(Look.Gap, [
            new Coupon(Art.GemPack(2), Ui.Sums(Payout.Gems(due).Rewards), () => Offer.CollectReward().Fly())
                .Labelled("reward_collect", Tone.Butter).ShownIf(due > 0),
            Coming("cashback_offer_next", next),
            Coming("cashback_offer_left", remaining).ShownIf(remaining.Amount > next.Amount),
            StoreButton().ShownIf(Offer.GetAvailableOfferItemsCount() > 0),
        ]);
    }
}
