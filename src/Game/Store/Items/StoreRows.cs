namespace Velvetine;

/// <summary>The rows of a store, from top to bottom. Only the last one takes further tiles.</summary>
public sealed class StoreRows : Column
{
    /// <summary>Above the first row, for ribbons that stand out over their tiles.</summary>
    public const float RibbonRoom = 20;

    public StoreRows() => Spacing = Look.Gap;

    public StoreRow TakeRow(StoreItemBackroundSize size)
    {
        var row = Children is [.., StoreRow last] && last.CanInsert(size) ? last : Add(new StoreRow());
        row.TakeCells(size);
        return row;
    }
}
