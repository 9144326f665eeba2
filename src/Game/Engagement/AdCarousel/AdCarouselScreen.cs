namespace Velvetine;

/// <summary>The matinee: Dara on the stage, the day's tickets below her, and the one button that takes the next.</summary>
public sealed class AdCarouselScreen : BaseScreen
{
    readonly TextLocalizer _prompt = Ui.Heading().OneLine();
    readonly CurrenciesContainer _total = new(Payout.None, () => Ui.Label()) { Spacing = Look.Gap };
    readonly Image _finalPrize = Ui.Icon(null, 88);
    readonly PlateButton _claim, _activate;
    readonly ButtonWithCooldown _watch;
    readonly Node _allClaimed;
    readonly TimerTag _reset = new(Tone.Seat);
    (AdCarouselItemData, bool, AdCarouselFinalItemType)? _shown;

    public AdCarouselScreen()
    {
        Children = [
            Ui.Column(Look.Gap, [
                Theatre().Sized(height: 960),
                Ui.Spring(),
                Ui.Row(24, [Ui.Column(0, [_prompt, Ui.Small("carousel_joke").Soft()]).Grow(), NextDay()])
                    .Padded((Look.Margin, 0)),
                new AdCarouselStrip(),
                Ui.Column(24, [
                    Totals(),
                    Ui.Stack([
                        _claim = Ui.RewardButton("reward_collect", ClaimSelected),
                        _activate = Ui.RewardButton("carousel_activate", ClaimSelected),
                        _watch = new ButtonWithCooldown(Ui.VideoButton("ads_watch_and_collect", () => Watch().Forget())),
                        _allClaimed = Ui.Strong("carousel_all_claimed").Soft().Centered(),
                    ]).Sized(height: 144),
                ]).Padded((Look.Margin, 0, Look.Margin, 96)),
            ]),
            Ui.Header("carousel_title", CloseScreen),
        ];
        this.ShowCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    static AdCarouselManager Carousel => Game.AdCarouselManager;

    public static void Enter() => Game.ScreenManager.CreateScreen<AdCarouselScreen>();

    protected override void OnStart() => Carousel.SkipIntroduction();

    protected override void OnUpdate()
    {
        var day = Carousel.GetCarouselItems();
        var selected = Carousel.GetSelectedCarouselItem();
        var state = (selected, selected.isClaimed, day[^1].finalItemType);
        if (state == _shown)
            return;

        _shown = state;
        ShowTotals(day);
        ShowButton(selected);
        _prompt.Localize(selected.isClaimed ? "carousel_over" : selected.IsFinal ? "carousel_prompt_final" : "carousel_prompt");
        _reset.Launch(() => Carousel.TimeToReset);
    }

    static Node Theatre()
    {
        var hall = Ui.Photo(Art.Named("Places/theatre.webp"));
        hall.Focus = new Vector2(0.5f, 0.8f);
        return Ui.Stack([
            hall,
            new Shade(Look.Night.WithAlpha(0.86f), Look.Night.WithAlpha(0)).DockTop().Sized(height: 240),
            new Shade(Look.Room.WithAlpha(0), Look.Room).DockBottom(-2).Sized(height: 160),
            Ui.Photo(Art.Named("Cast/dara/portrait.webp"), corner: 12).Fill((272, 292, 272, 8)),
        ]).With(stage => stage.IsCached = true);
    }

    Column NextDay() => Ui.CenteredColumn(4, [Ui.Tiny("carousel_new_in").Soft(), _reset]);

    Plate Totals() => Ui.Seat(Ui.Row(12, [
        Ui.Label("carousel_total").Soft().OneLine().Sized(width: 150),
        _total.Grow(),
        Ui.Heading().Showing("+").Soft(),
        _finalPrize,
        Ui.IconButton(Icons.Info, Carousel.ShowTutorialForFinalReward),
    ]));

    void ShowTotals(IReadOnlyList<AdCarouselItemData> day)
    {
        _total.SetUp(day.Aggregate(Payout.None, (sum, item) => sum.Plus(item.Goods)));
        _finalPrize.Sprite = AdCarouselItem.PrizeOf(day[^1]);
    }

    void ShowButton(AdCarouselItemData selected)
    {
        var isSilver = selected.finalItemType == AdCarouselFinalItemType.ForNonVip;
        _allClaimed.IsActive = selected.isClaimed;
        _activate.IsActive = !selected.isClaimed && isSilver;
        _claim.IsActive = !selected.isClaimed && selected.isFree && !isSilver;
        _watch.IsActive = !selected.isFree;
        _watch.SetTimeLeft(Carousel.WaitLeft, Carousel.DelayBetweenAdViews);
    }

    static async Task Watch()
    {
        var item = Carousel.GetSelectedCarouselItem(); // tomorrow may begin during its video
        if (await Game.AdManager.TryWatchVideo(AdPlacements.AdCarousel, shouldShowUnavailableAdsPopup: true))
            Claim(item);
    }

    static void ClaimSelected() => Claim(Carousel.GetSelectedCarouselItem());

    static void Claim(AdCarouselItemData item)
    {
        if (!Carousel.CanClaim)
            return;

        var prize = item.finalItemType;
        var goods = Carousel.Claim(item);
        GameSound.RewardClaim.Play();
        if (prize == AdCarouselFinalItemType.ForNonVip)
            Game.ScreenManager.Show(new AdCarouselForNonVipRewardReceivedPopup());
        else if (prize == AdCarouselFinalItemType.ForVip && !goods.IsEmpty)
            Game.ScreenManager.Show(new AnimatedRewardPopup(goods.HoldBack(), "carousel_final".Localize(), () => goods.Fly()));
        else
            goods.Fly(darken: false);
    }
}
