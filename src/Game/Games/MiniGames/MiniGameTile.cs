namespace Velvetine;

/// <summary>A piece with two faces. It answers the press and not the release, by when a quick hand has moved on.</summary>
public abstract class MiniGameTile : Button
{
    // Only the faces turn, so that the tile is as easy to hit while they do.
    protected MiniGameTile(Node cover, Node content)
    {
        cover.IsCached = content.IsCached = true;
        Children = [Faces = new(cover, content)];
    }

    public event Action? OnTapped;

    public FlippableTile Faces { get; }

    protected override void OnPressedChanged()
    {
        if (IsPressed)
            OnTapped?.Invoke();
    }
}
