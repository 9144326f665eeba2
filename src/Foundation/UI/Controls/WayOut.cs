namespace Velvetine;

/// <summary>Marks a button that leads back from where it stands, for <see cref="EscapeKey"/>.</summary>
public sealed class WayOut : Component;

/// <summary>Escape presses the frontmost way out that a click could reach, now or once the toasts over it have gone.</summary>
public sealed class EscapeKey(Node toasts) : Component
{
    protected override void OnEnable() => Keyboard.Pressed += FindWayOut;

    protected override void OnDisable() => Keyboard.Pressed -= FindWayOut;

    void FindWayOut(Key key)
    {
        if (key == Key.Escape)
            Stage.Root.GetAll<WayOut>().Where(way => way.IsEnabled).Reverse()
                .Any(way => Pointer.TryClick(way.Node, under => !under.IsInside(toasts)));
    }
}
