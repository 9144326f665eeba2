namespace Velvetine.Engine;

/// <summary>Something to click. It has no look of its own: that comes from its children and from subclasses.</summary>
public class Button : Node, IPressHandler, IClickHandler
{
    public Button(Action? action = null) => Clicked += action;

    public event Action? Clicked;

    public bool IsPressed { get; private set; }

    public bool NeedsAim { get; set; }

    public bool HearsEveryClick { get; set; }

    void IPressHandler.OnPress(PointerEvent pointer) => SetPressed(true);

    void IPressHandler.OnRelease(PointerEvent pointer) => SetPressed(false);

    void IClickHandler.OnClick(PointerEvent pointer) => OnClick();

    void IClickHandler.OnStrayPress() => OnStrayPress();

    protected virtual void OnClick() => Clicked?.Invoke();

    protected virtual void OnPressedChanged() { }

    protected virtual void OnStrayPress() { }

    void SetPressed(bool isPressed)
    {
        IsPressed = isPressed;
        OnPressedChanged();
    }
}
