namespace Velvetine;

/// <summary>Sells the calendar pass, after a whole week at a discount, and tells its holder how long it runs.</summary>
public sealed class DailyCalendarMonthlyPassScreen : BaseScreen
{
    public static readonly Casting Casting =
        new("calendar_pass_title", "calendar_pass_joke", Stock.Butter, "ravi", Pose.Portrait, Backdrop.Place("park"));

    static readonly string[] Benefits = ["calendar_benefit_rewards", "calendar_benefit_videos", "calendar_benefit_sunday"];

    readonly DailyCalendarManager _calendar = Game.DailyCalendarManager;
    readonly bool _hasDiscount;
    readonly MemberCard _card;
    readonly PlateButton _activate;
    readonly Node _active;
    readonly TextLocalizer _validUntil;

    public DailyCalendarMonthlyPassScreen() : this(hasDiscount: false)
    {
    }

    public DailyCalendarMonthlyPassScreen(bool hasDiscount)
    {
        _hasDiscount = hasDiscount;
        var multiplier = _calendar.GetPassMultiplier();
        _card = Ui.MemberCard(Casting, Icons.CalendarHeart).Marked("calendar_pass_factor", Casting.Title);
        _card.Mark.Filling("num1", multiplier);
        Children = [
            Ui.Column(Look.Gap, [
                Ui.Stack([_card.Sized(height: 580).Pin(Align.Bottom)]).Sized(height: 790),
                Ui.Space(40),
                Ui.Heading(hasDiscount ? "calendar_pass_earned" : Casting.Joke).Filling("num1", multiplier).Centered(),
                new BenefitsWidget(Benefits, Tone.Butter, new LocPair("num1", multiplier)).Grow(),
                _activate = Ui.Button("", Activate).Tall().Named("activate").ForMoney(),
                _active = Ui.Plate(Tone.Mint, Ui.CenteredRow(16, [Ui.Icon(Icons.Check), _validUntil = Ui.Strong().OneLine()]))
                    .Sized(height: PlateButton.TallHeight),
                new SubscriptionTerms("subscription_v2_gp_title"),
                Ui.Tiny("calendar_pass_links").Soft().Centered().With(new TextLinksProcessor()),
            ]).Padded((Look.Margin, 0, Look.Margin, Look.Margin)),
            Ui.Back(CloseScreen).InLeftCorner(),
        ];
    }

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += UpdateState;
        UpdateState();
    }

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= UpdateState;

    void UpdateState()
    {
        _active.IsActive = DailyCalendarManager.HasActivePass();
        if (_active.IsActive)
            ShowValidity();
        else
            ShowOffer();
    }

    void ShowValidity()
    {
        var end = Game.SubscriptionManager.GetSubscription(SubscriptionBenefits.DailyCalendar)?.EndAt(Game.TimeManager.UtcNow);
        var date = end?.ToLocalTime().Written("d");
        _validUntil.Localize(date is null ? "calendar_pass_active" : "calendar_pass_validuntil", "date", date);
        _activate.IsActive = false;
        _card.Sealed(null);
    }

    void ShowOffer()
    {
        var product = FindProduct(_hasDiscount);
        _activate.IsActive = product != null;
        _activate.Label.Localize("calendar_pass_activate_price", "price", product?.Price);
        if (_hasDiscount && product != null && FindProduct(discount: false) is { PriceMicros: > 0 } regular)
            _card.Sealed(Store.GetRoundedToFivePercentDiscountText(1 - product.PriceMicros / regular.PriceMicros));
    }

    BankProduct? FindProduct(bool discount) => Game.BankController.FindForSale(_calendar.GetSubscriptionSku(discount));

    void Activate()
    {
        CloseScreen();
        Game.BankController.PurchaseProduct(_calendar.GetSubscriptionSku(_hasDiscount), new("calendar_pass_popup"));
    }
}
