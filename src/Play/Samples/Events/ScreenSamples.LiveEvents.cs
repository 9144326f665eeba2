namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static PaidInteractivesLiveOpsPopup AnswersSale(TestGame game) =>
        During<PaidInteractivesLiveOpsPopup>(game, GameEventIds.PaidInteractivesLiveOpsSale);

    static FreeBlowKissLiveOpsPopup FreeKisses(TestGame game) =>
        During<FreeBlowKissLiveOpsPopup>(game, GameEventIds.FreeBlowKissLiveOps);

    static EpicCharactersLiveOpsSalePopup EpicSale(TestGame game) =>
        During<EpicCharactersLiveOpsSalePopup>(game, GameEventIds.EpicCharactersLiveOpsSale);

    static UltimateCharactersLiveOpsSalePopup UltimateSale(TestGame game) =>
        During<UltimateCharactersLiveOpsSalePopup>(game, GameEventIds.UltimateCharactersLiveOpsSale);

    static UnlimitedSwipesLiveOpsSalePopup SwipesSale(TestGame game) =>
        During<UnlimitedSwipesLiveOpsSalePopup>(game, GameEventIds.UnlimitedSwipesLiveOpsSale);

    static SuperSaleLiveOpsPopup SuperSale(TestGame game) => During<SuperSaleLiveOpsPopup>(game, GameEventIds.SuperSaleLiveOps);

    static CashbackLiveOpsPopup CashbackEvent(TestGame game)
    {
        var popup = During<CashbackLiveOpsPopup>(game, GameEventIds.CashbackLiveOps);
        var data = Game.Storage.GetOrNew<CashbackLiveOpsData>();
        data.cachedCohortId = "Low";
        data.gemsSpent = 372;
        return popup;
    }

    static CashbackLiveOpsRewardsPopup CashbackGift(TestGame _) =>
        new(new([new(CurrencyType.Booster, 6), new(CurrencyType.PhotoTickets, 20)], BoosterUnits.Hours), isRewardReady: true);

    [Shipped(FirebaseNames.DynamicDiscountPaidInteractives)]
    static DynamicDiscountPopup PersonalDiscount(TestGame game)
    {
        var config = Game.GameBalance.DynamicDiscountPaidInteractivesConfig;
        game.Pass(TimeSpan.FromHours(config.anyPurchasePeriodInHours + 1));
        TestChat.Open(game).Close();
        return game.Expect<DynamicDiscountPopup>();
    }

    static T During<T>(TestGame game, string eventId) where T : BaseScreen, new()
    {
        game.StartEvent(eventId);
        return new T();
    }
}
