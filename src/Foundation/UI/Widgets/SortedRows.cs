namespace Velvetine;

/// <summary>A view that reads its subject again when it is told to.</summary>
public interface IRefreshable
{
    void Refresh();
}

/// <summary>A short list with one row for each item. When the order changes, the rows slide to their new places.</summary>
public sealed class SortedRows<T> : Column where T : notnull
{
    const float SlideSeconds = 0.3f;

    readonly Func<T, Node> _createRow;
    readonly Dictionary<T, Node> _rows = [];

    public SortedRows(Func<T, Node> createRow)
    {
        _createRow = createRow;
        Spacing = 16;
    }

    /// <summary>Rows that are <see cref="IRefreshable"/> are refreshed.</summary>
    public void Show(IEnumerable<T> sorted)
    {
        var items = sorted.ToList();
        foreach (var gone in _rows.Keys.Except(items).ToList())
        {
            _rows[gone].Parent?.Hidden().Destroy();
            _rows.Remove(gone);
        }

        var places = _rows.Values.ToDictionary(row => row, row => row.RectIn(this).Max.Y - LocalRect.Max.Y);
        foreach (var item in items)
        {
            var row = _rows.GetValueOrDefault(item) ?? AddRow(item);
            row.Parent?.BringToFront();
            (row as IRefreshable)?.Refresh();
        }

        ForceLayout();
        foreach (var (row, place) in places)
            SlideFrom(place, row);
    }

    // The column places the slot, so that the row inside it is free to move.
    Node AddRow(T item)
    {
        var row = _rows[item] = _createRow(item);
        Add(Ui.Stack([row]));
        return row;
    }

    void SlideFrom(float top, Node row)
    {
        var way = top - (row.RectIn(this).Max.Y - LocalRect.Max.Y);
        if (Math.Abs(way) < 1)
            return;

        row.KillTweens();
        row.Y += way;
        row.MoveY(0, SlideSeconds);
    }
}
