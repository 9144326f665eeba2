namespace Velvetine;

/// <summary>Reports how long a session lasted, once a pause has turned out long enough to have ended it.</summary>
public sealed class SessionDurationManager(ITimeManager time, AnalyticsController analytics)
{
    static readonly TimeSpan MaxPauseDuration = TimeSpan.FromSeconds(6);

    DateTime _sessionStart = time.UtcNow;
    DateTime? _focusLostAt;

    public void OnFocus(bool active)
    {
        if (!active)
        {
            _focusLostAt ??= Game.Instance.LastActivity;
            return;
        }

        if (_focusLostAt is { } lostAt && time.UtcNow - lostAt > MaxPauseDuration)
        {
            // Whoever has touched nothing since the start was gone before it.
            var duration = Math.Max(0, (lostAt - _sessionStart).TotalSeconds);
            analytics.SendEvent(EventNames.SessionDuration, ParameterNames.Duration, duration);
            _sessionStart = time.UtcNow;
        }
        _focusLostAt = null;
    }
}
