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
}
