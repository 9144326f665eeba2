namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class AnalyticsController
{
    public void SetEnabled(bool enabled) => _isEnabled = enabled;
}
