namespace Velvetine;

/// <summary>What a paid answer costs now: less during the answers' sale, or else during the player's personal discount.</summary>
public static class PaidInteractivesDiscount
{
    const int PriceStep = 5;

    public static (float Percent, int Value) Apply(int price)
    {
        if (Game.EventManager.IsEventActualNow(GameEventIds.PaidInteractivesLiveOpsSale))
            return Game.EventManager.GetDiscountByEvent(GameEventIds.PaidInteractivesLiveOpsSale, price, PriceStep);

        var personal = Game.DynamicDiscountPaidInteractivesManager;
        return General.GetDiscount(personal.IsActive ? personal.DiscountSize : 0, price, PriceStep);
    }

    /// <summary>"-30%" for 0.3.</summary>
    public static string Words(float fraction) => $"-{(fraction * 100).AsPercent()}";
}
