namespace Velvetine;

/// <summary>Two cells side by side. Only small tiles share a row.</summary>
public sealed class StoreRow : Grid
{
    public const int Cells = 2;

    int _emptyCells = Cells;

    public StoreRow() => Spacing = Look.Gap;

    public static int NeedCells(StoreItemBackroundSize size) => size == StoreItemBackroundSize.Small ? 1 : Cells;

    /// <summary>Takes an item off its shelf, and with it a row that it had to itself.</summary>
    public static void Withdraw(Node item)
    {
        item.GetInParents<IStoreItemsContainer>()?.NotifyItemRemoved();
        (item.Parent is StoreRow { Children.Count: 1 } ? item.Parent : item).Destroy();
    }

    public bool CanInsert(StoreItemBackroundSize size) => NeedCells(size) <= _emptyCells;

    public void TakeCells(StoreItemBackroundSize size)
    {
        if (!CanInsert(size))
            throw new InvalidOperationException("Can't insert to row");
        _emptyCells -= NeedCells(size);
        Columns = Cells / NeedCells(size);
    }
}
