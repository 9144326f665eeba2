namespace Velvetine;

/// <summary>Dims some items while the pointer is over its node. It is for white ones: texts and pictures stay white.</summary>
public sealed class OpacityController(params Node[] uiItems) : Component, IHoverHandler
{
    const float ReducedOpacity = 0.5f;

    public void ReduceOpacity() => SetOpacity(ReducedOpacity);

    public void IncreaseOpacity() => SetOpacity(1);

    void IHoverHandler.OnHover(bool isOver) => SetOpacity(isOver ? ReducedOpacity : 1);

    void SetOpacity(float opacity)
    {
        foreach (var item in uiItems)
        {
            item.Alpha = opacity;
            if (item is Text or Image)
                item.Colored(Color.White);
        }
    }
}
