namespace Velvetine;

// Cards beyond the free ones. Nothing is charged unless cards can be dealt that may bring somebody new, and price and cards
// are saved in one write.
public sealed partial class SwipesManager
{
    public const string OutOfProfilesSource = "out_of_profiles";

    BalanceGeneralVars Prices => _balance.GeneralSettings;

    public void PurchaseOneProfile()
    {
        if (TryBuyCards(1, () => TryPayGems(Prices.PurchaseOneProfileCost, GemsSpentReason.MoreCardOne)))
            Game.AnalyticsController.SendEvent(EventNames.SwipeAfterAdv, ParameterNames.Cost, Prices.PurchaseOneProfileCost);
    }

    public void PurchaseFullPack()
    {
        var (cost, amount) = (Prices.PurchaseProfilesCost, Prices.ProfilesForPurchase);
        if (TryBuyCards(amount, () => TryPayGems(cost, GemsSpentReason.MoreCardPack)))
        {
            Game.AnalyticsController.SendEvent(
                EventNames.MoreSwipeBuy, (ParameterNames.Cost, cost), (ParameterNames.Amount, amount));
        }
    }

    public void PurchaseOneProfileForSwipes() =>
        TryBuyCards(1, () => Game.SwipesCurrencyManager.TrySpendSwipes(1, OutOfProfilesSource));

    public int GetSwipesForAdVideo() => Game.AdManager.GetPlacement(AdPlacements.AdditionalSwipe)?.GetSwipesForAdVideo() ?? 0;

    public async Task PurchaseWithAdVideo()
    {
        var cards = GetSwipesForAdVideo();
        if (!IsAnybodyLeftToMeet() || !await Game.AdManager.TryWatchVideo(AdPlacements.AdditionalSwipe))
            return;
        AddProfileForAdVideo(GetCommonCharactersInQueueCount() + cards); // free ones may have come meanwhile
        Game.AnalyticsController.SendRewardedAd(AdPlacements.AdditionalSwipe, reward: 0);
    }

    /// <param name="characterAmount">How many common cards there are to be, together with those in the queue.</param>
    public void AddProfileForAdVideo(int characterAmount)
    {
        Dealer.AddCharacters(characterAmount);
        _storage.Save();
        Game.AnalyticsController.SendEvent(EventNames.AdvSwipe);
    }

    static bool TryPayGems(int price, GemsSpentReason reason) =>
        Game.Player.TryPurchaseWithGems(price, reason, new PurchaseSourceInfo(OutOfProfilesSource));

    bool TryBuyCards(int amount, Func<bool> pay)
    {
        using var hold = _storage.HoldSaves();
        if (!IsAnybodyLeftToMeet() || !Dealer.IsNumbersOfCharactersAvailable(amount) || !pay())
            return false;

        Dealer.AddCharacters(amount);
        _storage.Save();
        return true;
    }
}
