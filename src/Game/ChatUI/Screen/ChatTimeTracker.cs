namespace Velvetine;

/// <summary>Counts each full minute of a running session as a chat action.</summary>
public sealed class ChatTimeTracker : Component
{
    Routine? _counting;

    public void Track(bool isTracking)
    {
        if (!isTracking)
            _counting?.Stop();
        else if (_counting is not { IsDone: false })
            _counting = StartRoutine(CountMinutes());
    }

    static IEnumerator CountMinutes()
    {
        while (true)
        {
            yield return Seconds(60);
            Game.ChatsManager.RegisterChatAction(ChatActionType.ChatMinutePassed);
        }
    }
}
