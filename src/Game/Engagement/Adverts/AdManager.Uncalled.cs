namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class AdManager
{
    /// <summary>For testers: forgets every view, and with them the limits and waits.</summary>
    public void DebugResetPlacementStates()
    {
        foreach (var state in _placements.Values.Select(placement => placement.State).Append(_globalState))
            state.Reset();
    }
}
