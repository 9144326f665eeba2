namespace Velvetine;

/// <summary>Adds the time in which the game has focus to the player's total.</summary>
public sealed class SessionTimeHandler(Player player)
{
    // Summed as a double: a float that has counted half a year no longer notices one second.
    double _total = float.IsFinite(player.TotalPlayedSeconds) && player.TotalPlayedSeconds < float.MaxValue
        ? player.TotalPlayedSeconds
        : 0;

    double _countedUntil = Time.Awake;
    bool _hasFocus = Stage.HasFocus;

    public float TotalPlayedSeconds => player.TotalPlayedSeconds;

    public void UpdatePlayedTime()
    {
        if (_hasFocus)
            _total += Time.Awake - _countedUntil;
        _countedUntil = Time.Awake;
        player.TotalPlayedSeconds = (float)_total;
    }

    public void UpdateFocusTime(bool focus)
    {
        UpdatePlayedTime();
        _hasFocus = focus;
    }
}
