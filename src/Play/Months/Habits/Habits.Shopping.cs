namespace Velvetine.Play;

// What a payer goes to the store for. What opens by itself is bought on the spot.
public static partial class Habits
{
    public static void BuyGems(Visit visit)
    {
        if (!CanSpare(300) || (visit.IsFirstOfTheDay && visit.Today.Number % 7 == 3))
            visit.Open("nav_store", "store_tab_gems", "Small");
    }

    /// <summary>Gems by the month from the third day on, and a VIP pass from the tenth.</summary>
    public static void Subscribe(Visit visit)
    {
        visit.Open("nav_store", "store_tab_deals");
        if (visit.Today.Number >= 3 && visit.IsFirstOfTheDay && visit.Tap("gems_sub_title"))
        {
            visit.Tap("subscribe");
            visit.Tap("claim_btn");
            visit.ReturnTo<StoreScreen>();
        }
        if (visit.Today.Number >= 10 && !Game.BenefitsManager.IsVip)
            visit.Open("nav_profile", nameof(ProfileVipButton), "subscribe");
    }

    /// <summary>Buys the shorter pass, and takes what its levels have brought.</summary>
    public static void KeepTheDatingPass(Visit visit)
    {
        if (visit.IsFirstOfTheDay || !OpenPlate(visit, "DatingPassShowcasePlate"))
            return;

        if (visit.Tap("pass_activate", "buy_btn"))
            visit.ReturnTo<DatingPassScreen>();
        while (Visit.Sees("pass_active") && visit.Tap("get_button")) // the last reward starts the next season
            visit.ReturnTo<DatingPassScreen>();
    }

    /// <summary>From the wall, every fifth day: one, and a pack the next time.</summary>
    public static void BuyACharacter(Visit visit)
    {
        if (visit.Today.Number % 5 != 0 || !visit.IsFirstOfTheDay)
            return;

        visit.Open("nav_swipes", "characters_tab_epic");
        if (visit.Today.Number % 10 != 0 || !visit.Tap("char_pack_more", "char_pack_buy"))
            visit.Tap(nameof(WallCharacterCard), "epic_offer_buy");
    }
}
