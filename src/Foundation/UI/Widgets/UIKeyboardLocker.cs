namespace Velvetine;

/// <summary>While a node with this component is shown, no field raises the keyboard by itself.</summary>
public sealed class UIKeyboardLocker : Component
{
    static int _lockers;

    public static bool IsKeyboardLocked => _lockers > 0;

    protected override void OnEnable() => _lockers++;

    protected override void OnDisable() => _lockers--;
}
