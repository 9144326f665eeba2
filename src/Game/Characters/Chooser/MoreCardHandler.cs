namespace Velvetine;

/// <summary>
/// Stands in for an empty deck: counts down to the next free card, and sells more for as long as they can bring somebody new.
/// </summary>
public sealed class MoreCardHandler : Plate
{
    const float FadeSeconds = 0.3f, RefreshSeconds = 0.5f;

    readonly TextLocalizer _title, _note, _timer, _description;
    readonly LocalizedTimer _meetTimer;
    readonly Node _sale, _boosterMark;
    readonly PlateButton _buyForSwipes, _watchAds, _buyOne, _buyMany, _buyUnlimited;
    readonly SwipeBackButton _swipeBack;

    public MoreCardHandler() : base(Tone.Seat, Look.CardCorner)
    {
        Children = [
            Ui.Column(Look.Gap, [
                Ui.CenteredColumn(Look.Gap, [
                    Ui.Icon(Art.Of(CurrencyType.Swipes), 240),
                    _title = Ui.Title().Centered(),
                    _note = Ui.Body().Soft().Centered(),
                ]).Grow(),
                _sale = Ui.Column(Look.Gap, [
                    _buyForSwipes = Ui.Button("out_of_profiles_use_swipe", Deck.PurchaseOneProfileForSwipes),
                    _watchAds = Ui.VideoButton("", () => Deck.PurchaseWithAdVideo().Forget()).Named("cards_for_video"),
                    _buyOne = Ui.Button("out_of_profiles_one", Deck.PurchaseOneProfile, Tone.Paper)
                        .Costing(Prices.PurchaseOneProfileCost),
                    _buyMany = Ui.Button("out_of_profiles_many", Deck.PurchaseFullPack, Tone.Paper)
                        .Costing(Prices.PurchaseProfilesCost)
                        .With(button => button.Label.Filling("profiles_count", Prices.ProfilesForPurchase)),
                    _buyUnlimited = Ui.RewardButton("unlimited_swipes_buy", BuyUnlimited).WithIcon(Icons.Infinity),
                ]),
                Ui.Space(8),
                // Stands where the cards have their buttons: whoever presses on there must not buy.
                Ui.CenteredColumn(Look.Gap, [
                    _description = Ui.Body().Soft().Centered(),
                    _timer = Ui.Display(),
                    _boosterMark = Ui.Tag("out_of_profiles_boosted", Tone.Butter, Icons.Lightning),
                ]),
            ]).Fill(Look.Margin),
            _swipeBack = new SwipeBackButton(side: 120).Pin(Align.TopLeft, 32, 32),
        ];
        _meetTimer = new LocalizedTimer(_timer);
    }

    static SwipesManager Deck => Game.SwipesManager;

    static BalanceGeneralVars Prices => Game.GameBalance.GeneralSettings;

    protected override void OnEnable()
    {
        Alpha = 0;
        SettleIn(FadeSeconds);
        this.Fade(1, FadeSeconds);
        Every(RefreshSeconds, Refresh);
    }

    static void BuyUnlimited()
    {
        if (Game.UnlimitedSwipesManager.FindOffer() is { } offer)
            Game.BankController.PurchaseProduct(offer.Sku, new PurchaseSourceInfo(SwipesManager.OutOfProfilesSource));
    }

    void Refresh()
    {
        var isSelling = Deck.IsAnybodyLeftToMeet();
        _title.Localize(isSelling ? "out_of_profiles_title" : "out_of_profiles_met_title");
        _note.Localize(isSelling ? "out_of_profiles_passers_by" : "out_of_profiles_met_text");
        _sale.IsActive = isSelling;

        _swipeBack.UpdateSwipeBackButton();
        RefreshTimer(isSelling);
        RefreshOffers();

        // A booster's mark and all four offers leave no room for it.
        var isFull = _boosterMark.IsActive && _buyForSwipes.IsActive && _buyUnlimited.IsActive;
        _note.IsActive = !isSelling || (Deck.IsEmptyForTheFirstTime && !isFull);
    }

    void RefreshTimer(bool isSelling)
    {
        var restore = Deck.RestoreTimer;
        var isBoosted = Game.BoosterManager.HasBooster() && !restore.IsSwipeRestoreLimit;
        _boosterMark.IsActive = isBoosted;
        _meetTimer.SetTimer(restore.GetTimeUntilNewSwipe().GetPositiveOrZero());
        _timer.Colored(isBoosted ? Look.Butter : Look.Text);
        _description.Localize(restore.IsSwipeRestoreLimit ? "out_of_profiles_tomorrow"
            : isSelling ? "out_of_profiles_text" : "out_of_profiles_met_timer");
    }

    void RefreshOffers()
    {
        var unlimited = Game.UnlimitedSwipesManager.FindOffer() is { } offer ? Game.BankController.FindProduct(offer.Sku) : null;
        _buyUnlimited.WithStub(null, unlimited?.Price ?? "");
        _buyUnlimited.IsActive = unlimited != null;

        var cards = Deck.GetSwipesForAdVideo();
        _watchAds.IsActive = Game.AdManager.IsPlacementReadyAndAvailable(AdPlacements.AdditionalSwipe);
        _watchAds.Label.Localize(cards == 1 ? "out_of_profiles_one" : "out_of_profiles_many", "profiles_count", cards);
        _buyOne.IsActive = !_watchAds.IsActive;
        var swipes = Game.SwipesCurrencyManager.SwipesCount;
        _buyForSwipes.WithStub(Art.Of(CurrencyType.Swipes), $"({swipes})");
        _buyForSwipes.IsActive = swipes > 0;

        var canDeal = Deck.Dealer.IsNumbersOfCharactersAvailable(1);
        _watchAds.Interactable = _buyOne.Interactable = _buyForSwipes.Interactable = canDeal;
        _buyMany.Interactable = Deck.Dealer.IsNumbersOfCharactersAvailable(Prices.ProfilesForPurchase);
    }
}
