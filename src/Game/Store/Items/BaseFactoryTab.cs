namespace Velvetine;

/// <summary>What an item factory puts its tiles into.</summary>
public interface IStoreItemsContainer
{
    PurchaseSourceInfo SourceInfo { get; }

    T InsertItem<T>(T item, StoreItemBackroundSize size) where T : Node => InsertItem(item, TakeRow(size));

    T InsertItem<T>(T item, StoreRow row) where T : Node;

    StoreRow TakeRow(StoreItemBackroundSize size);

    void NotifyItemRemoved();
}

/// <summary>A tab that scrolls through rows of store items.</summary>
public abstract class BaseFactoryTab : BaseTab, IStoreItemsContainer
{
    protected BaseFactoryTab() => Children = [ScrollRect = Ui.Scroll(0, [Rows])];

    public ScrollView ScrollRect { get; }

    public PurchaseSourceInfo SourceInfo { get; private set; } = new();

    public int ItemsCount { get; private set; }

    protected StoreRows Rows { get; } = new();

    public abstract void CreateItems();

    public void SetSourceInfo(PurchaseSourceInfo info) => SourceInfo = info;

    public StoreRow TakeRow(StoreItemBackroundSize size) => Rows.TakeRow(size);

    public T InsertItem<T>(T item, StoreRow row) where T : Node
    {
        ItemsCount++;
        row.Add(item).Get<IInitializable>()?.Initialize();
        return item;
    }

    public virtual void NotifyItemRemoved() => ItemsCount--;
}
