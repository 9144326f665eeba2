namespace Velvetine;

/// <summary>The items that have a tile or a picture of their own. Any other name is looked up in the sections.</summary>
public static class StoreAndShowcaseItemNames
{
    public const string Tiny = nameof(Tiny), Small = nameof(Small), Medium = nameof(Medium), Big = nameof(Big);
    public const string Deluxe = nameof(Deluxe), Huge = nameof(Huge), Mega = nameof(Mega);
    public const string Daily = nameof(Daily), Night = nameof(Night), FreeGems = nameof(FreeGems), Vip = nameof(Vip);
    public const string UnlimitedSwipes = nameof(UnlimitedSwipes), UltraLavishPack = nameof(UltraLavishPack);
    public const string UnlimitedSwipesDiscount1 = nameof(UnlimitedSwipesDiscount1);
    public const string UnlimitedSwipesDiscount2 = nameof(UnlimitedSwipesDiscount2);
    public const string UnlimitedSwipesDiscount3 = nameof(UnlimitedSwipesDiscount3);
    public const string NoAds = nameof(NoAds), ProlongedOffer = nameof(ProlongedOffer), SuperSaleGrand = nameof(SuperSaleGrand);
    public const string GoldenTicketTier1 = nameof(GoldenTicketTier1), GoldenTicketTier2 = nameof(GoldenTicketTier2);
    public const string GoldenTicketsBundle = nameof(GoldenTicketsBundle);
    public const string TopUpGemsReminderPlate = nameof(TopUpGemsReminderPlate);
    public const string TopUpContentReminderPlate = nameof(TopUpContentReminderPlate);
    public const string Offerwall = nameof(Offerwall), OfferCarousel = nameof(OfferCarousel), EpicFemale = nameof(EpicFemale);
    public const string EpicMale = nameof(EpicMale), WheelOfFortune = nameof(WheelOfFortune);
    public const string DailyCalendar = nameof(DailyCalendar), WallCharactersCardsPack = nameof(WallCharactersCardsPack);
    public const string GemsSubscription = nameof(GemsSubscription);

    // Plates of the showcase
    public const string EpicCharactersLiveOpsPlate = nameof(EpicCharactersLiveOpsPlate);
    public const string UltimateCharactersLiveOpsPlate = nameof(UltimateCharactersLiveOpsPlate);
    public const string PaidInteractivesLiveOpsPlate = nameof(PaidInteractivesLiveOpsPlate);
    public const string FreeBlowKissLiveOpsPlate = nameof(FreeBlowKissLiveOpsPlate);
    public const string CashbackLiveOpsPlate = nameof(CashbackLiveOpsPlate);
    public const string DynamicDiscountPaidInteractivesPlate = nameof(DynamicDiscountPaidInteractivesPlate);
    public const string StarterOfferShowcasePlate = nameof(StarterOfferShowcasePlate);
    public const string ConversionOfferShowcasePlate = nameof(ConversionOfferShowcasePlate);
    public const string TargetOfferShowcasePlate = nameof(TargetOfferShowcasePlate);
    public const string ReconversionOfferShowcasePlate = nameof(ReconversionOfferShowcasePlate);
    public const string DoubleOfferShowcasePlate = nameof(DoubleOfferShowcasePlate);
    public const string CashbackOfferShowcasePlate = nameof(CashbackOfferShowcasePlate);
    public const string Loyalty = nameof(Loyalty);
    public const string DepositShowcasePlate = nameof(DepositShowcasePlate);
    public const string LuckyHandShowcasePlate = nameof(LuckyHandShowcasePlate);
    public const string AdCarouselShowcasePlate = nameof(AdCarouselShowcasePlate);
    public const string LiveOpsWheelOfFortunePhoto = nameof(LiveOpsWheelOfFortunePhoto);
    public const string LiveOpsWheelOfFortuneVoice = nameof(LiveOpsWheelOfFortuneVoice);
    public const string SuperSaleLiveOps = nameof(SuperSaleLiveOps), RiskFreeLuckyHand = nameof(RiskFreeLuckyHand);
    public const string LegendaryCharacterConversionOfferShowcasePlate = nameof(LegendaryCharacterConversionOfferShowcasePlate);
    public const string SlotMachineShowcasePlate = nameof(SlotMachineShowcasePlate);
    public const string PerpetualSubscriptionOfferShowcasePlate = nameof(PerpetualSubscriptionOfferShowcasePlate);
    public const string DatingPassShowcasePlate = nameof(DatingPassShowcasePlate);
    public const string AdBonusShowcasePlate = nameof(AdBonusShowcasePlate);
    public const string PimbrookCrossPromoShowcasePlate = nameof(PimbrookCrossPromoShowcasePlate);
}
