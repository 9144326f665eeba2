namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class DragHandler
{
    public void Reset()
    {
        _flight?.Kill();
        Node.AnchoredPosition = _home;
    }
}
