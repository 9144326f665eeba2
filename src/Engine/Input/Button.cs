namespace Velvetine.Engine;

/// <summary>Something to click. It has no look of its own: that comes from its children and from subclasses.</summary>
public class Button : Node, IPressHandler, IClickHandler
{
    public Button(Action? action = null) => Clicked += action;

    public event Action? Clicked;

    public bool IsPressed { get; private set; }

    public virtual bool NeedsAim { get; set; }

    public bool HearsEveryClick { get; set; }

    public virtual void OnStrayPress() { }

    void IPressHandler.OnPress(PointerEvent pointer) => SetPressed(true);

    void IPressHandler.OnRelease(PointerEvent pointer) => SetPressed(false);

    void IClickHandler.OnClick(PointerEvent pointer) => OnClick();

    protected virtual void OnClick() => Clicked?.Invoke();

    protected virtual void OnPressedChanged() { }

    void SetPressed(bool isPressed)
    {
        IsPressed = isPressed;
        OnPressedChanged();
    }
}
