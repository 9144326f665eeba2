namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class SwipeRestoreTimer
{
    public void ResetFreeCardLimitAndTimer()
    {
        data.addedFreeSwipesTodayCounter = 0;
        data.addSwipeDate = Now;
    }
}
