namespace Velvetine;

/// <summary>The popup of a live event.</summary>
public abstract class BaseEventPopup : PopupScreen
{
    public abstract string EventId { get; }

    /// <summary>For a popup that the player has asked for.</summary>
    public virtual void HideRemindToggle() { }

    /// <summary>Turns the popup into the event's announcement.</summary>
    public virtual void ShowAsUpcoming() { }
}
