namespace Velvetine;

/// <summary>A few tiles inside a popup. It is as high as they are, and scrolls when they are too many.</summary>
public sealed class MiniStore : Node, IStoreItemsContainer
{
    const float TallestShelf = 1020;

    readonly StoreRows _rows = new() { Padding = new Insets(Top: StoreRows.RibbonRoom) };

    public MiniStore(string windowName, PurchaseSourceInfo source)
    {
        SourceInfo = source;
        Children = [new ScrollView(_rows)];
        var window = Game.GameBalance.StorePopupConfig.Settings?.FirstOrDefault(window => window.Name == windowName);
        if (window is null)
            Tessel.LogError($"There is no mini-store window named {windowName}, showing no items", nameof(MiniStore));
        foreach (var name in window?.Items ?? [])
            Game.ItemFactory.Create(name, this);
        PreferredHeight = Math.Min(_rows.Measure().Y, TallestShelf);
    }

    public PurchaseSourceInfo SourceInfo { get; }

    public StoreRow TakeRow(StoreItemBackroundSize size) => _rows.TakeRow(size);

    public T InsertItem<T>(T item, StoreRow row) where T : Node => row.Add(item);

    public void NotifyItemRemoved() { }
}
