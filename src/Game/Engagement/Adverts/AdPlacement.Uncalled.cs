namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class AdPlacement
{
    public sealed partial class PlacementState
    {
        public void Reset()
        {
            ViewedCount = TryToShowPerSessionCount = ViewedPerSessionCount = 0;
            ViewedOnOtherDays.Clear();
            LastViewed = default;
        }
    }
}
