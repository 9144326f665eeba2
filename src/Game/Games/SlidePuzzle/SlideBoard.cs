namespace Velvetine;

/// <summary>A square of a portrait, cut into tiles. The whole picture lies behind them, in the dark.</summary>
public sealed class SlideBoard : Node
{
    public const float RevealSeconds = 0.5f;

    /// <summary>Round the tiles and between them.</summary>
    const float Spacing = 8;

    const float Darkness = 0.88f;

    readonly float _side;
    readonly Shape _dark;

    public SlideBoard(SlideField field, Sprite portrait, float side)
    {
        Field = field;
        _side = side;
        Tiles = [.. field.Tiles.Select(home => new SlidePuzzleTile(home, portrait, PartOf(portrait, home)))];
        foreach (var tile in Tiles)
        {
            tile.Sized(TileSize.X, TileSize.Y).Pin(Align.Center).TouchMargin = Spacing / 2;
            Place(tile);
        }
        var whole = Ui.Photo(portrait).With(photo => photo.IsCached = true);
        this.Square(side).Children = [whole, _dark = new Shape(Look.Night) { Alpha = Darkness }, .. Tiles];
    }

    public SlideField Field { get; }

    public IReadOnlyList<SlidePuzzleTile> Tiles { get; }

    Vector2 TileSize => (new Vector2(_side - Spacing) / new Vector2(Field.Width, Field.Height)) - new Vector2(Spacing);

    /// <summary>Where a tile belongs now, from the middle of the board.</summary>
    public Vector2 PositionOf(SlidePuzzleTile tile) => CornerOf(Field.CellOf(tile.Home)) + (TileSize - new Vector2(_side)) / 2;

    public void Place(SlidePuzzleTile tile) => tile.AnchoredPosition = PositionOf(tile);

    /// <summary>Lights the picture behind the tiles, which closes the gap and the seams.</summary>
    public Tween Reveal() => _dark.Fade(0, RevealSeconds);

    Vector2 CornerOf(int cell)
    {
        var (x, y) = Field.PlaceOf(cell);
        return new Vector2(Spacing) + new Vector2(x, y) * (TileSize + new Vector2(Spacing));
    }

    // In shares of the portrait, of which the board shows the square round the face.
    Rect PartOf(Sprite portrait, int cell)
    {
        var square = new Vector2(Math.Min(portrait.Size.X, portrait.Size.Y)) / portrait.Size;
        var corner = (Vector2.One - square) * Look.FaceFocus + square * CornerOf(cell) / _side;
        return new Rect(corner, corner + square * TileSize / _side);
    }
}
