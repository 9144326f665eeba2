namespace Velvetine;

/// <summary>Sells the VIP pass that is bought once and kept for good.</summary>
public sealed class PerpetualSubscriptionManager(GameBalance balance)
    : INonConsumablePurchaseHandler, IPurchaseSuccessPopupHandler, IBenefitsProvider
{
    public const string SubscriptionSku = "com.dunmarch.velvetine.vip_pass_unlimited";
    public const string DiscountedSku = "com.dunmarch.velvetine.vip_pass_unlimited_with_discount";

    BankData? _ownership;

    public event Action<SubscriptionBenefits>? OnBenefitsChanged;

    public void Initialize(BankData ownership)
    {
        _ownership = ownership;
        Game.BenefitsManager.RegisterBenefitsProvider(this);
    }

    public bool IsResponsible(string sku) =>
        new[] { SubscriptionSku, DiscountedSku }.Contains(sku, StringComparer.OrdinalIgnoreCase);

    public object? GoodsOf(string sku, string? payload) => IsResponsible(sku) ? SubscriptionBenefits.VipPass : null;

    public bool HasSubscription() => _ownership?.OwnedProducts.Any(IsResponsible) ?? false;

    public bool IsProvidingBenefits(SubscriptionBenefits benefits) =>
        benefits == SubscriptionBenefits.VipPass && HasSubscription();

    public bool IsProductEnabledInConfig() =>
        balance.StoreNonConsumablesConfig.GetProduct(SubscriptionSku) is { IsEnabled: true };

    public BankProduct? GetProduct() => Game.BankController.FindForSale(SubscriptionSku);

    public bool IsProductAvailableForPurchase() => IsProductEnabledInConfig() && !HasSubscription() && GetProduct() != null;

    public void PurchaseDataUpdated() => OnBenefitsChanged.RaiseGuarded(SubscriptionBenefits.VipPass);

    // Here and not with the popup, which a purchase that is finished during start-up never gets.
    public void GrantGift(string sku) => SubscriptionsBonusApplyer.TryProcessSubscriptionBonus(sku);

    public void ShowSuccessPurchasePopup(Action onDestroyAction, PurchaseData data) =>
        Store.ShowSuccessfulSubscriptionPopup(SubscriptionBenefits.VipPass, onDestroyAction);
}
