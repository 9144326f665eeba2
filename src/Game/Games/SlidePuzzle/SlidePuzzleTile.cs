namespace Velvetine;

/// <summary>A piece of the picture.</summary>
public sealed class SlidePuzzleTile(int home, Sprite picture, Rect part)
    : MiniGameTile(Piece(Ui.Photo(GameArt.Named("puzzle-back"))), Piece(new CropSimpleSprite(picture, part)))
{
    const float Corner = 20;

    /// <summary>The cell that it belongs in.</summary>
    public int Home => home;

    static Shape Piece(Node face) => new(Color.Clear, Corner) { ClipsChildren = true, Children = [face] };
}
