namespace Velvetine;

/// <summary>Counts each full minute of a running session as a chat action, unless the player has gone.</summary>
public sealed class ChatTimeTracker(Behaviour owner)
{
    Routine? _counting;

    public void StartTrackTimePerMinute()
    {
        if (_counting is not { IsDone: false })
            _counting = owner.StartRoutine(CountMinutes());
    }

    public void StopTrackTimePerMinute() => _counting?.Stop();

    static IEnumerator CountMinutes()
    {
        while (true)
        {
            yield return Wait.Seconds(60);
            if (Stage.IsAttended)
                Game.ChatsManager.RegisterChatAction(ChatActionType.ChatMinutePassed);
        }
    }
}
