namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public partial class UniversalPopUpView
{
    public void EnableCloseButton() => SetCloseButton(true);

    public void SetButtonsPanelActive(bool isActive) => _buttons.IsActive = isActive;

    public bool IsButtonsPanelActive() => _buttons.IsActiveInHierarchy;
}
