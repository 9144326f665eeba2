namespace Velvetine;

/// <summary>Runs a base class's own start after its node's, so that no subclass can forget to call it.</summary>
public sealed class FirstFrame(Action action) : Component
{
    protected override void OnStart() => action();
}
