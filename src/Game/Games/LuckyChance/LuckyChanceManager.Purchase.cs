using SpinGroup = Velvetine.LuckyChanceConfig.SpinGroup;

namespace Velvetine;

// The prize is drawn and granted with the payment, even if the offer has been switched off since. The drum only shows it.
public sealed partial class LuckyChanceManager : IStoreItemsProvider, IPurchaseDeliverer
{
    const string PurchaseSource = "lucky_chance", RewardSource = "slots_minigame";

    Win? _unshown;

    public CatalogPlace CatalogPlace => CatalogPlace.LuckyChance;

    IEnumerable<SpinGroup> KnownGroups => _config.spinGroups.Prepend(_data.lastAttemptedPurchaseSpinGroup).OfType<SpinGroup>();

    /// <summary>A prize that the start-up had no turn for must not hold up the next offer.</summary>
    bool IsAboutToSpin => _unshown is { WaitsForStartQueue: false };

    public IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        _config.spinGroups.Select(group => new BankController.StoreItem(group.sku)).Distinct();

    public bool IsResponsible(string sku) => GetSpinGroup(sku) != null;

    public SpinGroup? GetSpinGroup(string sku) => KnownGroups.FirstOrDefault(group => group.sku == sku);

    public void Buy(SpinGroup group)
    {
        _data.lastAttemptedPurchaseSpinGroup = group;
        storage.Save();
        Game.BankController.PurchaseProduct(group.sku, new(PurchaseSource));
        ActiveScreen?.SetBuyButtonEnabled(!Game.BankController.IsAnyPurchaseInProcessing && !IsAboutToSpin);
        Game.AnalyticsController.SendEvent(
            EventNames.SlotsMinigameSpin, ParameterNames.SlotNumber, GetSpinGroupNumberForAnalytics(group.sku));
    }

    public void Deliver(PurchaseData purchase)
    {
        var group = GetSpinGroup(purchase.ProductID)!;
        var reward = group.spinRewards.GetRandomReward();
        var prize = new Payout(reward, BoosterUnits.Minutes).Grant(RewardSource, mark: () => _data.boughtLuckyChancesToday++);
        _unshown = new(group, reward, prize, WaitsForStartQueue: !Game.ScreenManager.HasScreen<MainScreenVN>());
        Game.AnalyticsController.SendEvent(EventNames.SlotsMinigameReceiveReward,
            (ParameterNames.SlotNumber, GetSpinGroupNumberForAnalytics(group.sku)),
            (ParameterNames.SlotRewardType, $"{reward.currency}"), (ParameterNames.SlotRewardAmount, reward.amount));
    }

    /// <summary>The spin of a payment that arrived during start-up. Without a turn there, it comes after the next chat.</summary>
    public BaseScreen? ShowScreenInQueue() => NeedsToShowScreenInQueue() ? ShowRewardAnimation() : null;

    bool NeedsToShowScreenInQueue() => IsEnabled && _unshown is { WaitsForStartQueue: true };

    int GetSpinGroupNumberForAnalytics(string sku)
    {
        var index = _config.spinGroups.FindIndex(group => group.sku == sku);
        return IsEnabled && index >= 0 ? index + 1 : -1;
    }

    void OfferAgainUnlessPaid() => ActiveScreen?.SetBuyButtonEnabled(!IsAboutToSpin);

    void ShowRewardIfMine(PurchaseData purchase)
    {
        if (purchase.ProductID == _unshown?.Group.sku)
            ShowRewardAnimation();
    }

    LuckyChanceScreen? ShowRewardAnimation()
    {
        if (_unshown is not var (group, reward, prize, _))
            return null;
        _unshown = null;
        _data.lastAttemptedPurchaseSpinGroup = null;

        // A late payment may find another step's drum on the screen, which doesn't have its prize.
        var screen = Game.ScreenManager.FindScreen<LuckyChanceScreen>(open => open.Group == group && !open.HasSpun)
            ?? Game.ScreenManager.Show(new LuckyChanceScreen(group, price: ""));
        screen.StartSpinAnimation(reward, prize).Forget();
        return screen;
    }

    sealed record Win(SpinGroup Group, Reward Reward, Payout Prize, bool WaitsForStartQueue);
}
