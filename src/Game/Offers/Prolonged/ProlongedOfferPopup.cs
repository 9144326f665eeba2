namespace Velvetine;

/// <summary>Sells the pack with a coupon for each of its days, and pays those that are due.</summary>
public sealed class ProlongedOfferPopup : PopupScreen
{
    const int DaysInView = 4;

    readonly CouponBook _book;
    readonly Column _days = Ui.Column(28, []);
    readonly PlateButton _buy, _claim;
    readonly TimerTag _timer = new TimerTag(Tone.Paper).Large();
    readonly Node _waiting;

    public ProlongedOfferPopup()
    {
        var days = Math.Max(Offer.Schedule.Count, Offer.GetActualOfferRewards().Count);
        Node list = days > DaysInView ? new ScrollView(_days).Sized(height: 820) : _days;
        var actions = Ui.Column(0, [
            _buy = Ui.MainButton("prolonged_offer_buy", Buy),
            _claim = Ui.MainButton("reward_collect", Claim),
            _waiting = Ui.CenteredRow(Look.Gap, [Ui.Strong("prolonged_offer_next").OneLine(), _timer]).Sized(height: 144),
        ]);
        Children = [_book = Ui.CouponBook(ProlongedOfferManager.Casting, CloseScreen, [list]).WithFooter(actions.Fill(32))];
        Refresh();
    }

    static ProlongedOfferManager Offer => Game.ProlongedOfferManager;

    public override void OnScreenFocusEnter() => Refresh();

    static void Buy() =>
        Game.BankController.PurchaseProduct(Offer.ActualOfferSku ?? "", new(ProlongedOfferManager.PurchaseSource));

    static CouponState StateOf(ProlongedRewardData day) =>
        day.isClaimed ? CouponState.Taken : Offer.IsClaimable(day) ? CouponState.Open : CouponState.Locked;

    void Claim()
    {
        Offer.ClaimReward().Fly();
        if (!Offer.IsOfferBought)
        {
            CloseScreen();
            return;
        }

        foreach (var (coupon, day) in _days.Children.OfType<Coupon>().Zip(Offer.Schedule))
            coupon.Show(StateOf(day), isAnimated: true);
        ShowActions();
    }

    void Refresh()
    {
        var isBought = Offer.IsOfferBought;
        _days.Children = isBought ? [.. Offer.Schedule.Select(BoughtDay)] : [.. Offer.GetActualOfferRewards().Select(Day)];
        var facts = isBought ? "extended_popup_subtitle3" : "extended_popup_subtitle1";
        _book.Stating(facts, new LocPair("num", _days.Children.Count));
        ShowActions();
    }

    void ShowActions()
    {
        var (isBought, isDue) = (Offer.IsOfferBought, Offer.IsAnyRewardAvailableToClaim());
        _buy.IsActive = !isBought;
        _claim.IsActive = isDue;
        _waiting.IsActive = isBought && !isDue;
        if (_buy.IsActive)
            _buy.Priced(Offer.Price ?? "");
        if (_waiting.IsActive)
            _timer.Launch(() => Offer.IsAnyRewardAvailableToClaim() ? TimeSpan.Zero : Offer.GetTimer(), Refresh);
    }

    Coupon Day(Reward reward, int index)
    {
        var picture = reward.currency == CurrencyType.Gems ? Art.GemPack(index + 1) : Art.Of(reward.currency);
        var coupon = new Coupon(picture, Ui.Sums([reward], BoosterUnits.Minutes), Claim);
        coupon.Labelled("extended_day", Offer.IsOfferBought ? Tone.Butter : Tone.Paper2, new LocPair("dayIndex", index + 1));
        coupon.Interactable = false;
        return coupon;
    }

    Coupon BoughtDay(ProlongedRewardData day, int index)
    {
        var coupon = Day(day.reward, index);
        coupon.Show(StateOf(day));
        return coupon;
    }
}
