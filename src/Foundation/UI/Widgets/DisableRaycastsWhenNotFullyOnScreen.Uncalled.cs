namespace Velvetine;

/// <summary>Lets touches pass through its node while too little of that is on the screen.</summary>
public sealed class DisableRaycastsWhenNotFullyOnScreen(float minAreaOnScreen = 0.8f) : Component
{
    protected override void OnLateUpdate()
    {
        var whole = Node.CanvasRect;
        var seen = Vector2.Max(Vector2.Zero, Vector2.Min(whole.Max, Stage.Size) - Vector2.Max(whole.Min, Vector2.Zero));
        Node.BlocksTouches = seen.X * seen.Y >= minAreaOnScreen * whole.Width * whole.Height;
    }
}
