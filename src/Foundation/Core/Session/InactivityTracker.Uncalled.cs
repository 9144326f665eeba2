namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class InactivityTracker
{
    public void SetDebugInactivityTime(float timeInMinutes) => _thresholdMinutes = timeInMinutes;
}
