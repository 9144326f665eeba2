namespace Velvetine;

/// <summary>Stretches a part of a picture over its whole rectangle.</summary>
public sealed class CropSimpleSprite : Node
{
    /// <param name="part">In shares of the picture, from its bottom left corner.</param>
    public CropSimpleSprite(Sprite sprite, Rect part)
    {
        ClipsChildren = true;
        Children = [
            new Image(sprite)
            {
                Fit = ImageFit.Stretch,
                AnchorMin = -part.Min / part.Size,
                AnchorMax = (Vector2.One - part.Min) / part.Size,
            },
        ];
    }
}
