namespace Velvetine;

/// <summary>Two cells side by side. Only small tiles share a row.</summary>
public sealed class StoreRow : Grid
{
    public const int Cells = 2;

    int _emptyCells = Cells;

    public StoreRow() => Spacing = Look.Gap;

    public static int NeedCells(StoreItemBackroundSize size) => size == StoreItemBackroundSize.Small ? 1 : Cells;

    public bool CanInsert(StoreItemBackroundSize size) => NeedCells(size) <= _emptyCells;

    public void TakeCells(StoreItemBackroundSize size)
    {
        if (!CanInsert(size))
            throw new InvalidOperationException("Can't insert to row");
        _emptyCells -= NeedCells(size);
        Columns = Cells / NeedCells(size);
    }
}
