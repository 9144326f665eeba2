namespace Velvetine;

/// <summary>Undoes the last swipe to the left: for gems, unless the player is a VIP or the card is no common one.</summary>
public sealed class SwipeBackScreen : BaseScreen
{
    const float FadeSeconds = 0.3f;

    readonly ISwipeableObject _card;
    readonly PlateButton _return;
    readonly TextLocalizer _reason;
    readonly Node _subscribe;

    public SwipeBackScreen(ISwipeableObject card)
    {
        _card = card;
        Children = [
            Ui.Header("swipe_back_header", CloseScreen),
            Ui.Stack([
                new SwipeBackCard(Deck.GetCurrentCharacter()) { Rotation = -8, Scale = new(0.72f) }
                    .Pin(Align.Center, 270, 40),
                new SwipeBackCard(card) { Rotation = 4 }.Pin(Align.Center, -170),
            ]).Fill((0, Look.TabsTop, 0, SpecialMatchScreen.PanelHeight - 100)),
            Ui.Column(Look.Gap, [
                Ui.Title("swipe_back_title").OneLine().Centered(),
                _reason = Ui.Body().Soft().Centered(),
                Ui.Space(12),
                _return = Ui.Button("swipe_back_return", ReturnLastCard).WithIcon(Icons.ArrowUUpLeft).Tall(),
                _subscribe = Ui.RewardButton("swipe_back_subscribe", () => Game.ScreenManager.CreateScreen<SubscriptionScreen>())
                    .WithIcon(Icons.Crown),
            ]).DockBottom(SpecialMatchScreen.PanelBottom, Look.Margin),
        ];
        this.ShowCounters(CurrencyType.Gems);
    }

    /// <summary>It must hear of a VIP pass that is bought on the screen above.</summary>
    public override bool DisableGameObjectOnSleep => false;

    static SwipesManager Deck => Game.SwipesManager;

    static int Price => Game.GameBalance.SwipesConfig.swipeBackPrice;

    bool IsFreeByKind => !_card.IsCommon || Deck.IsBlindDateByCharId(_card.Id);

    bool IsFree => IsFreeByKind || Game.BenefitsManager.HasPerk(VipPerk.FreeSwipeBack);

    bool IsCardWaiting => Deck.SwipeBackInfo == _card;

    public override void OnScreenFocusEnter()
    {
        base.OnScreenFocusEnter();
        if (IsCardWaiting)
            Refresh();
        else
            CloseScreen();
    }

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsStarted += ReturnIfVip;
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
    }

    protected override void OnDisable()
    {
        Game.BenefitsManager.OnBenefitsStarted -= ReturnIfVip;
        Game.BenefitsManager.OnBenefitsChanged -= Refresh;
    }

    void Refresh()
    {
        if (IsFree)
            _return.ForFree();
        else
            _return.Costing(Price);
        _reason.Localize(IsFreeByKind ? "swipe_back_free_kind" : IsFree ? "swipe_back_free_vip" : "swipe_back_text");
        _subscribe.IsActive = !IsFree;
        this.LimitCounters(IsFree ? CounterInteractivity.BlockScreenChanges : CounterInteractivity.Interactable);
    }

    void ReturnIfVip(SubscriptionBenefits started)
    {
        var isVipStatus = started is SubscriptionBenefits.VipPass or SubscriptionBenefits.SilverVipPass;
        if (isVipStatus && Game.BenefitsManager.HasPerk(VipPerk.FreeSwipeBack))
            ReturnLastCard();
    }

    /// <summary>Price and card are saved in one write.</summary>
    void ReturnLastCard()
    {
        if (!IsCardWaiting)
        {
            CloseScreen(); // the deck has dealt it again by itself
            return;
        }

        using var hold = Game.Storage.HoldSaves();
        var isFree = IsFree;
        if (!(isFree || TryPay()))
            return;

        Deck.AddCharacterToTopQueue(_card, isSaveBlindDate: true);
        Game.AnalyticsController.SendEvent(
            EventNames.SwipeBack, (ParameterNames.CharacterId, _card.Id), (ParameterNames.Type, isFree ? "free" : "crystals"));
        Interactable = false;
        IsFullscreenOpaque = false;
        this.Fade(0, FadeSeconds).OnComplete(CloseScreen);
    }

    bool TryPay() => Game.Player.TryPurchaseWithGems(
        Price, GemsSpentReason.SwipeBack, PurchaseSourceInfo.For("swipe_back", _card), this);
}
