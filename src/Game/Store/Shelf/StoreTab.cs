namespace Velvetine;

/// <summary>One page of the store, with the items that the settings list for it.</summary>
public sealed class StoreTab : BaseFactoryTab
{
    readonly List<string> _names;

    public StoreTab(StoreTabId id, PurchaseSourceInfo source)
    {
        if (!Game.GameBalance.StoreTabsConfig.TryFindTabConfig(id, out var config))
            Tessel.LogError($"Unable to find tab config, storeTabId = {id}", nameof(StoreTab));
        _names = config?.items ?? [];
        Rows.Padding = new Insets(Top: StoreRows.RibbonRoom);
        SetSourceInfo(source);
    }

    /// <summary>The number on its tab: the free things that can be taken now.</summary>
    public int WaitingCount => _names.Count(Game.ItemFactory.IsWaiting);

    public override void CreateItems()
    {
        Rows.Children = [];
        foreach (var name in _names.Where(IsOnSale))
            Game.ItemFactory.Create(name, this, nameof(StoreScreen));
    }

    protected override void OnCreate() => CreateItems();

    protected override void OnEnable() => Game.OfferwallController.GetCurrency();

    protected override void OnDisable() => Game.OfferwallController.GetCurrency();

    static bool IsOnSale(string name) => !Game.GameBalance.StoreConfig.TryGetItem(name, out var item)
        || Game.GameBalance.ProductsConfig.GetProduct(item.Sku) is { IsEnabled: true };
}
