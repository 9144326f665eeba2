namespace Velvetine;

/// <summary>Refreshes a view when it appears, and whenever a live event starts or ends under the player's eyes.</summary>
public sealed class EventWatcher(Action refresh) : Component
{
    protected override void OnEnable()
    {
        Game.EventManager.OnEventStarted += Refresh;
        Game.EventManager.OnEventEnded += Refresh;
        refresh();
    }

    protected override void OnDisable()
    {
        Game.EventManager.OnEventStarted -= Refresh;
        Game.EventManager.OnEventEnded -= Refresh;
    }

    void Refresh(string eventId) => refresh();
}
