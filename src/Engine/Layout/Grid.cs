namespace Velvetine.Engine;

/// <summary>Fills equally wide columns row by row. A row is as high as its highest cell.</summary>
public class Grid : Group
{
    public Grid() => Alignment = Align.TopLeft;

    public int Columns { get; set => SetAndLayOut(ref field, Math.Max(1, value)); } = 2;

    protected override Vector2 MeasureContent(float maxWidth)
    {
        var cell = CellWidth(maxWidth);
        var rows = Members().Chunk(Columns).ToList();
        var widest = rows.SelectMany(row => row).Select(child => child.Measure(cell).X).DefaultIfEmpty().Max();
        var height = rows.Sum(row => RowHeight(row, cell)) + Gaps(rows.Count);
        return new Vector2(widest * Columns + Gaps(Columns), height) + Padding.Total;
    }

    protected override void Arrange()
    {
        var (cell, y) = (CellWidth(Width), Padding.Top);
        foreach (var row in Members().Chunk(Columns))
        {
            var height = RowHeight(row, cell);
            var x = Padding.Left + Alignment.X * (Columns - row.Length) * (cell + Spacing);
            for (var i = 0; i < row.Length; i++)
                Place(row[i], new Vector2(x + i * (cell + Spacing), y), new Vector2(cell, height));
            y += height + Spacing;
        }
    }

    float CellWidth(float width) => (width - Padding.Total.X - Gaps(Columns)) / Columns;

    static float RowHeight(Node[] row, float cell) => row.Max(child => child.Measure(cell).Y);
}
