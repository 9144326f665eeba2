namespace Velvetine;

/// <summary>Lets a wheel give way to the finger. A long pull to the right spins it, which may cost gems.</summary>
public sealed class WheelSwiper(Wheel wheel, Action spin) : Component, IDragHandler
{
    const float MinimumDrag = 360, DegreesPerUnit = 0.25f, MaxNudge = 70;

    void IDragHandler.OnBeginDrag(PointerEvent pointer) { }

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
        var clockwise = pointer.PressPosition.Y >= wheel.Center.Y ? pointer.Travel.X : -pointer.Travel.X;
        wheel.Nudge(Easing.RubberBand(clockwise * DegreesPerUnit, MaxNudge));
    }

    void IDragHandler.OnEndDrag(PointerEvent pointer)
    {
        wheel.LetGo();
        if (pointer.Travel.X > MinimumDrag && Stage.HasFocus)
            spin();
    }
}
