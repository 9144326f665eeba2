namespace Velvetine;

/// <summary>The card of one way to become a VIP. It grows when it is chosen, and then shows its gift.</summary>
public sealed class SubscriptionOffer : TapButton
{
    public const float TallestSize = 410;
    const float MorphSeconds = 0.2f;

    static readonly Vector2 PlainSize = new(240, 330), SelectedSize = new(292, 370);
    static readonly Vector2 SelectedSizeWithBonus = new(292, TallestSize);

    readonly Plate _plate;
    readonly Node _bonus;
    readonly TextLocalizer _terms;
    readonly bool _hasBonus;
    float _phase;
    Tween? _morph;

    /// <param name="monthProduct">What the saving is measured against.</param>
    public SubscriptionOffer(BankProduct product, BankProduct? monthProduct, Action<BankProduct> chosen)
        : base(() => chosen(product))
    {
        Product = product;
        Name = product.Sku.Split('.')[^1];
        var entry = product.ProductType == ProductType.Subscription
            ? Game.GameBalance.SubscriptionsConfig.GetSubscription(product.Sku)
            : null;
        var months = entry?.GetMonths(SubscriptionHelper.DaysInCurrentMonth);
        _hasBonus = Game.GameBalance.SubscriptionsBonusConfig.TryGetRewardBySky(product.Sku, out var gift)
            && !SubscriptionsBonusApplyer.HasRewardReceived(product.ProductType, product.Sku);

        Children = [
            _plate = Ui.Plate(Tone.Seat, Ui.Column(10, [
                Ui.Strong(entry is null ? "vip_short_forever" : entry.ShortTitleKey ?? "").OneLine().Centered(),
                Ui.Title().Showing(product.Price).OneLine().Centered(),
                _terms = Ui.Tiny().Showing(months > 0 ? PerMonth(product, months.Value) : "vip_pay_once".Localize())
                    .Soft().Centered().ShownIf(months != 1),
                _bonus = Ui.Column(10, [Ui.Line(), new CurrencyItem(gift, BoosterUnits.Minutes, Ui.Strong()) { Prefix = "+ " }]),
            ]).Aligned(Align.Center), padding: 14),
        ];
        if (months > 1 && monthProduct != null && Saving(product, months.Value, monthProduct) is > 0 and var percent)
        {
            var tag = Ui.Tag("", percent < 50 ? Tone.Butter : Tone.Cherry).Showing($"-{percent.AsPercent()}");
            Add(tag.Pin(Align.Top, 0, -28).Floating());
        }
        UpdateSize(0);
    }

    public BankProduct Product { get; }

    public bool IsSelected { get; private set; }

    /// <summary>For the pass while it is on offer.</summary>
    public SubscriptionOffer Discounted(string regularPrice, string discount, Func<TimeSpan> timeLeft)
    {
        _terms.Showing(Ui.StruckOut(regularPrice));
        Add(Ui.Tag("", Tone.Cherry).Showing(discount).Pin(Align.Top, 0, -28).Floating());
        Add(new TimerTag(units: 1).Launch(timeLeft).Pin(Align.Bottom, 0, -28).Floating());
        return this;
    }

    public void SetSelected(bool isSelected, bool animated)
    {
        if (isSelected == IsSelected)
            return;

        IsSelected = isSelected;
        _plate.Tone = isSelected ? Tone.Paper : Tone.Seat;
        _morph?.Kill();
        if (animated)
            _morph = Tween.Value(_phase, isSelected ? 1 : 0, MorphSeconds, UpdateSize, Ease.Linear).BoundTo(this);
        else
            UpdateSize(isSelected ? 1 : 0);
    }

    static string PerMonth(BankProduct product, double months) =>
        product.PriceWith(product.PriceMicros / months / 1_000_000) + "vip_per_month".Localize();

    static int Saving(BankProduct product, double months, BankProduct monthProduct) =>
        (int)Math.Ceiling(Math.Round((1 - product.PriceMicros / (months * monthProduct.PriceMicros)) * 100, 6));

    void UpdateSize(float phase)
    {
        _phase = phase;
        var size = Vector2.Lerp(PlainSize, _hasBonus ? SelectedSizeWithBonus : SelectedSize, phase);
        this.Sized(size.X, size.Y);
        _bonus.IsActive = _hasBonus && phase > 0;
        _bonus.Alpha = phase;
    }
}
