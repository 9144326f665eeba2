namespace Velvetine;

/// <summary>A page that a host loads and unloads. It enters the focus on its first frame.</summary>
public abstract class BaseTab : Node
{
    bool _hasFocus;

    protected BaseTab() => Attach(new FirstFrame(GoToFocusEnter));

    public void GoToFocusEnter()
    {
        if (_hasFocus)
            return;
        OnTabFocusEnter();
        _hasFocus = true;
    }

    public void SetFocus(bool hasFocus)
    {
        if (hasFocus)
            GoToFocusEnter();
        else
            OnTabFocusLeave();
    }

    public virtual void OnTabFocusEnter() =>
        Game.AnalyticsController.SendEvent(EventNames.TabFocusEnter, ParameterNames.TabName, GetType());

    public virtual void OnTabFocusLeave() => _hasFocus = false;

    public void LeaveTab()
    {
        OnTabFocusLeave();
        BeforeDestroy();
        Destroy();
    }

    protected virtual void BeforeDestroy() { }
}
