using SpinGroup = Velvetine.LuckyChanceConfig.SpinGroup;

namespace Velvetine;

// The prize is drawn and granted with the payment, even if the offer has been switched off since. The drum only shows it.
public sealed partial class LuckyChanceManager : IStoreItemsProvider, IPurchaseDeliverer
{
    const string PurchaseSource = "lucky_chance", RewardSource = "slots_minigame";

    /// <summary>A drum follows the thanks for the last payment. One that came at a start waits for a turn instead.</summary>
    bool _isAboutToSpin;

    public CatalogPlace CatalogPlace => CatalogPlace.LuckyChance;

    IEnumerable<SpinGroup> KnownGroups => _config.spinGroups.Prepend(_data.lastAttemptedPurchaseSpinGroup).OfType<SpinGroup>();

    public IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        _config.spinGroups.Select(group => new BankController.StoreItem(group.sku)).Distinct();

    public bool IsResponsible(string sku) => GetSpinGroup(sku) != null;

    public SpinGroup? GetSpinGroup(string sku) => KnownGroups.FirstOrDefault(group => group.sku == sku);

    public void Buy(SpinGroup group)
    {
        _data.lastAttemptedPurchaseSpinGroup = group;
        storage.Save();
        Game.BankController.PurchaseProduct(group.sku, new(PurchaseSource));
        ActiveScreen?.SetBuyButtonEnabled(!Game.BankController.IsAnyPurchaseInProcessing && !_isAboutToSpin);
        Game.AnalyticsController.SendEvent(
            EventNames.SlotsMinigameSpin, ParameterNames.SlotNumber, GetSpinGroupNumberForAnalytics(group.sku));
    }

    public void Deliver(PurchaseData purchase)
    {
        var group = GetSpinGroup(purchase.ProductID)!;
        var reward = group.spinRewards.GetRandomReward();
        new Payout(reward, BoosterUnits.Minutes).Grant(RewardSource, mark: () =>
        {
            _data.boughtLuckyChancesToday++;
            (_data.unshownGroup, _data.unshownReward) = (group, reward);
        });
        _isAboutToSpin = Game.ScreenManager.HasScreen<MainScreenVN>();
        Game.AnalyticsController.SendEvent(EventNames.SlotsMinigameReceiveReward,
            (ParameterNames.SlotNumber, GetSpinGroupNumberForAnalytics(group.sku)),
            (ParameterNames.SlotRewardType, $"{reward.currency}"), (ParameterNames.SlotRewardAmount, reward.amount));
    }

    /// <summary>
    /// The spin of a payment that arrived during start-up, or as the game was being closed. Without a turn there, it comes after
    /// the next chat.
    /// </summary>
    public BaseScreen? ShowScreenInQueue() => NeedsToShowScreenInQueue() ? ShowRewardAnimation() : null;

    bool NeedsToShowScreenInQueue() => !_isAboutToSpin && _data.unshownGroup != null;

    int GetSpinGroupNumberForAnalytics(string sku)
    {
        var index = _config.spinGroups.FindIndex(group => group.sku == sku);
        return IsEnabled && index >= 0 ? index + 1 : -1;
    }

    void OfferAgainUnlessPaid() => ActiveScreen?.SetBuyButtonEnabled(!_isAboutToSpin);

    void ShowRewardIfMine(PurchaseData purchase)
    {
        if (purchase.ProductID == _data.unshownGroup?.sku)
            ShowRewardAnimation();
    }

    LuckyChanceScreen? ShowRewardAnimation()
    {
        if (_data.unshownGroup is not { } group)
            return null;
        _isAboutToSpin = false;
        _data.lastAttemptedPurchaseSpinGroup = null;

        // A late payment may find another step's drum on the screen, which doesn't have its prize.
        var screen = Game.ScreenManager.FindScreen<LuckyChanceScreen>(open => open.Group == group && !open.HasSpun)
            ?? Game.ScreenManager.Show(new LuckyChanceScreen(group, price: ""));
        screen.StartSpinAnimation(_data.unshownReward, stopped: NotePrizeSeen).Forget();
        screen.OnClose += NotePrizeSeen; // whoever leaves before has seen enough
        return screen;
    }

    void NotePrizeSeen()
    {
        if (_isAboutToSpin) // for another payment, which came while this drum was turning
            return;
        _data.unshownGroup = null;
        storage.Save();
    }
}
