using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Turns the name of an item into its tile. Features register their own; any other name is a pack or nothing.</summary>
public sealed class ItemFactory(GameBalance balance)
{
    /// <summary>These are sold by their own offers, never as plain packs.</summary>
    static readonly string[] OfferNames = [
        Names.UnlimitedSwipesDiscount1, Names.UnlimitedSwipesDiscount2, Names.UnlimitedSwipesDiscount3,
        Names.SuperSaleGrand, Names.NoAds, Names.ProlongedOffer,
    ];

    readonly Dictionary<string, Part> _parts = [];
    readonly List<Func<string, PurchaseSourceInfo, StoreItem?>> _standIns = [];

    /// <summary>The tile of a product on the store's list; null when the list or the store doesn't know it.</summary>
    /// <param name="isOnOffer">For goods that can be had only once: the tile goes when this turns false.</param>
    public static StorePurchaseItem? ProductTile(
        string name, PurchaseSourceInfo source, string? screenId = null, Func<bool>? isOnOffer = null) =>
        Game.StoreConfig.TryGetItem(name, out var item) && isOnOffer?.Invoke() != false
        && Game.BankController.GetProduct(item.Sku) is { } product
            ? new(item, product, source, screenId) { IsOnOffer = isOnOffer }
            : null;

    /// <param name="create">Gives null while the item is not on offer. Any other node than a tile takes a whole row.</param>
    /// <param name="isWaiting">Whether something can be taken from it now. Asked in every frame of the store.</param>
    public void Register(string name, Func<PurchaseSourceInfo, Node?> create, Func<bool>? isWaiting = null) =>
        _parts.Add(name, new Part(create, isWaiting));

    /// <param name="create">Is asked for each pack by its name, and may give a tile to take the plain one's place.</param>
    public void RegisterStandIn(Func<string, PurchaseSourceInfo, StoreItem?> create) => _standIns.Add(create);

    public bool IsRegistered(string name) => _parts.ContainsKey(name);

    public bool IsWaiting(string name) => _parts.GetValueOrDefault(name)?.IsWaiting?.Invoke() == true;

    /// <summary>A big tile for a record that stands outside the store's list: its feature's own, or else a plain one.</summary>
    public Node? TileOf(StoreData record, PurchaseSourceInfo source)
    {
        if (_parts.TryGetValue(record.Name, out var part))
            return part.Create(source);
        return Game.BankController.GetProduct(record.Sku) is { } product
            ? new StorePurchaseItem(record with { BackgroundSize = StoreItemBackroundSize.Big }, product, source)
            : null;
    }

    /// <param name="parentScreenId">Chooses among a pack's styles.</param>
    public void Create(string name, IStoreItemsContainer parent, string? parentScreenId = null)
    {
        var tile = _parts.TryGetValue(name, out var part)
            ? part.Create(parent.SourceInfo)
            : PackTile(name, parent.SourceInfo, parentScreenId);
        if (tile != null)
            parent.InsertItem(tile.Named(name), (tile as StoreItem)?.BackgroundSize ?? StoreItemBackroundSize.Big);
    }

    StoreItem? PackTile(string name, PurchaseSourceInfo source, string? screenId)
    {
        if (_standIns.Select(create => create(name, source)).FirstOrDefault(tile => tile != null) is { } standIn)
            return standIn;
        if (balance.StoreTicketItemsConfig.TryGetItem(name, out var pack))
            return new StorePurchaseItemTickets(pack);
        return OfferNames.Contains(name) ? null : ProductTile(name, source, screenId);
    }

    sealed record Part(Func<PurchaseSourceInfo, Node?> Create, Func<bool>? IsWaiting);
}
