/*
 * Create asks the item factory for a tile for each configured product that can be bought, and
 * yields no widget when none results. From then on OnUpdate drops the tiles that are gone or sold
 * out, and withdraws the row after the last.
 */
namespace Velvetine;

/// <summary>The products that take turns in the store's offer carousel. The last one is shown first.</summary>
[BalanceConfig(FirebaseNames.StoreCarouselConfig)]
public sealed class StoreCarouselConfig : ConfigBase, IInitializable
{
    public List<StoreData> Items = [];

    public void Initialize() => Items = Items.ConvertAll(item => item.WithDiscount());
}

/// <summary>The offer carousel: several tiles in one row. What is sold out leaves it, and the row goes with the last.</summary>
public sealed class StoreWidget : Column
{
    const float TileHeight = 312;

    /// <summary>
    /// The extra height matches the top inset that AddTile gives each tile, which leaves room for a
    /// ribbon above it.
    /// </summary>
    readonly Carousel _carousel = Ui.Carousel().Sized(height: TileHeight + StoreRows.RibbonRoom);
    /// <summary>
    /// The panel is kept beside its tile because a tile can vanish by itself, and its panel must
    /// then still be found and removed.
    /// </summary>
    readonly List<(string Sku, Node Tile, Node Panel)> _items = [];

    StoreWidget() => Children = [_carousel, _carousel.Pagination.Sized(height: 52)];

    public static void Register(ItemFactory items) =>
        items.Register(StoreAndShowcaseItemNames.OfferCarousel, source => Create(items, source));

    protected override void OnEnable() => _carousel.StartAutoSwipe();

    protected override void OnUpdate()
    {
        // FindAll returns a list of its own, so removing from _items inside the loop does not
        // disturb the iteration.
        foreach (var gone in _items.FindAll(item => !item.Tile.Exists() || !IsOnOffer(item.Sku)))
        {
            _items.Remove(gone);
            _carousel.RemovePanel(gone.Panel);
            gone.Panel.Destroy();
        }

        _carousel.Pagination.IsActive = _items.Count > 1;
        if (_items is [])
            StoreRow.Withdraw(this);
    }

    static StoreWidget? Create(ItemFactory items, PurchaseSourceInfo source)
    {
        var widget = new StoreWidget();
        var records = Game.GameBalance.CarouselConfig.Items;
        // Records A, B, C are added as C, B, A, which puts the last one first.
        foreach (var record in records.Where(item => IsOnOffer(item.Sku)).Reverse())
        {
            if (items.TileOf(record, source) is { } tile)
                widget.AddTile(record.Sku, tile.Named(record.Name));
        }
        return widget._items is [] ? null : widget;
    }

    static bool IsOnOffer(string sku) => Game.StoreManager.IsProductAvailableForPurchase(sku);

    void AddTile(string sku, Node tile) =>
        _items.Add((sku, tile, _carousel.AddPanel(Ui.Stack([tile.Fill(new Insets(Top: StoreRows.RibbonRoom))]))));
}
