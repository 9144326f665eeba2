namespace Velvetine;

/// <summary>The row of the plans that the store knows, and the button that subscribes to the chosen one.</summary>
public sealed class GemsSubscriptionPlans : Column
{
    readonly GemsSubscriptionPlanItem[] _plans = [.. Config.subscriptionPlans.Select(CardOf).OfType<GemsSubscriptionPlanItem>()];
    readonly ResizeOnSelectGroup _group;
    readonly PlateButton _subscribe;

    public GemsSubscriptionPlans()
    {
        Spacing = 36;
        Children = [
            Ui.Small("gems_sub_comparison").Soft().Centered(),
            _group = new ResizeOnSelectGroup(_plans, selectedSize: new(372, 502)),
            _subscribe = Ui.Button("buy_btn", Subscribe).Named("subscribe").ForMoney().ShownIf(_plans.Length > 0),
        ];
        _group.OnItemSelected += _ => ShowPrice();
    }

    static GemsSubscriptionConfig Config => Game.GemsSubscriptionManager.Config;

    GemsSubscriptionPlanItem Selected => _plans.First(plan => plan.IsOn);

    protected override void OnStart()
    {
        if (_plans is [])
            return;
        _group.Select(Math.Clamp(Config.selectedByDefaultIndex, 0, _plans.Length - 1), moveToSelection: true);
        ShowPrice();
    }

    static GemsSubscriptionPlanItem? CardOf(GemsSubscriptionConfig.SubscriptionPlan plan) =>
        Game.BankController.GetProduct(plan.sku) is { } product ? new(plan, product.Price) : null;

    void ShowPrice()
    {
        var perTime = Game.GameBalance.SubscriptionsConfig.GetSubscription(Selected.SubscriptionPlan.sku)?.PerTimeKey;
        _subscribe.Showing("vip_pass_button_buy_price".Localize("price", Selected.Price) + perTime?.Localize());
    }

    void Subscribe() => Game.BankController.PurchaseProduct(Selected.SubscriptionPlan.sku, new PurchaseSourceInfo());
}
