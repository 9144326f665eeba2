namespace Velvetine;

/// <summary>A tile with two faces. It shows the one that its <see cref="Node.TurnY"/> turns to the player.</summary>
public sealed class FlippableTile : Node
{
    readonly Node _cover;
    readonly Node _content;

    public FlippableTile(Node cover, Node content)
    {
        Children = [_cover = cover, _content = content.Hidden()];
        _content.Scale = new Vector2(-1, 1); // it is seen from behind
    }

    public bool IsCoverVisible => float.CosPi(TurnY / 180) >= 0;

    protected override void OnLateUpdate()
    {
        _cover.IsActive = IsCoverVisible;
        _content.IsActive = !IsCoverVisible;
    }
}
