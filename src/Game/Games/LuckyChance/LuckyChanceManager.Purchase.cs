using SpinGroup = Velvetine.LuckyChanceConfig.SpinGroup;

namespace Velvetine;

// The prize is drawn and granted with the payment, even if the offer has been switched off since. The drum only shows it.
public sealed partial class LuckyChanceManager : IStoreItemsProvider, IPurchaseDeliverer
{
    const string PurchaseSource = "lucky_chance", RewardSource = "slots_minigame";

    Win? _unshown;
    bool _waitsForStartQueue;

    public CatalogPlace CatalogPlace => CatalogPlace.LuckyChance;

    IEnumerable<SpinGroup> KnownGroups => config.spinGroups.Prepend(_data.lastAttemptedPurchaseSpinGroup).OfType<SpinGroup>();

    public IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        config.spinGroups.Select(group => new BankController.StoreItem(group.sku)).Distinct();

    public bool IsResponsible(string sku) => GetSpinGroup(sku) != null;

    public SpinGroup? GetSpinGroup(string sku) => KnownGroups.FirstOrDefault(group => group.sku == sku);

    public void Buy(SpinGroup group)
    {
        _data.lastAttemptedPurchaseSpinGroup = group;
        storage.Save();
        Game.BankController.PurchaseProduct(group.sku, new(PurchaseSource));
        ActiveScreen?.SetBuyButtonEnabled(!Game.BankController.IsAnyPurchaseInProcessing && _unshown is null);
        Game.AnalyticsController.SendEvent(EventNames.SlotsMinigameSpin, ParameterNames.SlotNumber, NumberOf(group));
    }

    public void Deliver(PurchaseData purchase)
    {
        var group = GetSpinGroup(purchase.ProductID)!;
        var reward = group.spinRewards.GetRandomReward();
        var prize = new Payout(reward, BoosterUnits.Minutes).Grant(RewardSource, mark: () => _data.boughtLuckyChancesToday++);
        _unshown = new(group, reward, prize);
        _waitsForStartQueue = !screens.HasScreen<MainScreenVN>();
        Game.AnalyticsController.SendEvent(EventNames.SlotsMinigameReceiveReward, (ParameterNames.SlotNumber, NumberOf(group)),
            (ParameterNames.SlotRewardType, $"{reward.currency}"), (ParameterNames.SlotRewardAmount, reward.amount));
    }

    /// <summary>The spin of a payment that arrived during start-up.</summary>
    public BaseScreen? ShowScreenInQueue() => IsEnabled && _waitsForStartQueue ? ShowRewardAnimation() : null;

    int NumberOf(SpinGroup group) =>
        config.spinGroups.FindIndex(step => step.sku == group.sku) is >= 0 and var index ? index + 1 : -1;

    void OfferAgainUnlessPaid() => ActiveScreen?.SetBuyButtonEnabled(_unshown is null);

    void ShowRewardIfMine(PurchaseData purchase)
    {
        if (purchase.ProductID == _unshown?.Group.sku)
            ShowRewardAnimation();
    }

    LuckyChanceScreen? ShowRewardAnimation()
    {
        if (_unshown is not var (group, reward, prize))
            return null;
        _unshown = null;
        _data.lastAttemptedPurchaseSpinGroup = null;

        // A late payment may find another step's drum on the screen, which doesn't have its prize.
        var screen = screens.FindScreen<LuckyChanceScreen>(open => open.Group == group && !open.HasSpun)
            ?? screens.Show(new LuckyChanceScreen(group, price: ""));
        screen.SpinTo(reward, prize).Forget();
        return screen;
    }

    sealed record Win(SpinGroup Group, Reward Reward, Payout Prize);
}
