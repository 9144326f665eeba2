namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class ServerEnvironmentIndicator
{
    public void UpdateText() => Value = ServerEnvironment.GetDisplayName();
}
