namespace Velvetine;

/// <summary>Fades the ornament on the end of a bar's fill away while the fill is too short to carry it.</summary>
public sealed class SliderGlowSmoothHider(Node sliderBody, Axis axis = Axis.Horizontal) : Component
{
    public float InvisibleSize { get; init; } = 50;

    public float VisibleSize { get; init; } = 100;

    protected override void OnLateUpdate()
    {
        var size = axis == Axis.Horizontal ? sliderBody.Width : sliderBody.Height;
        Node.Alpha = VisibleSize == InvisibleSize ? 0 : (size - InvisibleSize) / (VisibleSize - InvisibleSize);
    }
}
