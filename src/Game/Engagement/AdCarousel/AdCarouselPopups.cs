namespace Velvetine;

/// <summary>Tells of the matinee, once.</summary>
public sealed class AdCarouselIntroductoryPopup : PopupScreen
{
    static readonly Casting Casting =
        new("carousel_title", "carousel_intro_joke", Stock.Paper, "idris", Pose.Portrait, Backdrop.Place("theatre", 0.24f));

    public AdCarouselIntroductoryPopup() => Children = [
        Ui.Postcard(Casting, CloseScreen,
            address: [Ui.Amount(AdCarouselItem.PrizeOf(Final), Ui.Strong(AdCarouselItem.PrizeKeyOf(Final)).OneLine())],
            content: [Ui.MainButton("carousel_intro_button", Enter)]).Stating("carousel_intro_facts").Counting(Carousel.GetTimer),
    ];

    static AdCarouselManager Carousel => Game.AdCarouselManager;

    static AdCarouselItemData Final => Carousel.GetCarouselItems()[^1];

    void Enter()
    {
        AdCarouselScreen.Enter();
        CloseImmediately();
    }
}

/// <summary>The last ticket has paid its hours of silver VIP.</summary>
public sealed class AdCarouselForNonVipRewardReceivedPopup : PopupScreen
{
    public AdCarouselForNonVipRewardReceivedPopup() => Children = [
        SilverSeat.Card(close: null, [
            Ui.Strong("carousel_vip_subtitle").Filling("num", Game.AdCarouselManager.SilverHours).Centered(),
            SilverSeat.Perks(),
            Ui.Button("carousel_awesome", CloseScreen).AsWayOut(),
        ]),
    ];
}

/// <summary>Lists what a VIP's loot box may hold.</summary>
public sealed class AdCarouselTutorialForVipFinalRewardPopup : PopupScreen
{
    static readonly Casting Casting =
        new("carousel_loot_box", "carousel_loot_joke", Stock.Paper, "noor", Pose.Smile, Backdrop.Place("theatre", 0.24f))
        {
            Stand = 0.28f,
        };

    public AdCarouselTutorialForVipFinalRewardPopup()
    {
        var loot = new Payout(Game.AdCarouselManager.Config.GetLootBoxItems().Select(item => item.reward), BoosterUnits.Minutes);
        Children = [
            Ui.HangTag(Casting, CloseScreen, [
                Ui.Strong("carousel_loot_facts").Centered(),
                new CurrenciesContainer(loot, () => Ui.Strong()),
                Ui.MainButton("popup_OK_button", CloseScreen),
            ], Art.Prop("loot-box-open")),
        ];
    }
}
