namespace Velvetine;

/// <summary>Reports a player who has given no input for too long, and again after each further such stretch.</summary>
public sealed class AFKHandler : IDisposable
{
    public const float DefaultSecondsToDetectUserAsAFK = 300;
    public const int DefaultDelayInSeconds = 5;
    const string LogChannel = nameof(AFKHandler);

    readonly CancellationTokenSource _cancellation = new();

    public AFKHandler(float secondsToDetectUserAsAFK, int delayInSeconds = DefaultDelayInSeconds) => Watch(
        PositiveOr(secondsToDetectUserAsAFK, DefaultSecondsToDetectUserAsAFK, "time to detect user as afk"),
        PositiveOr(delayInSeconds, DefaultDelayInSeconds, "delay"),
        _cancellation.Token).Forget();

    public event Action? OnUserBecameAfk;

    public void Dispose() => _cancellation.CancelAndDisposeIfNotNull();

    // Counted in steps and not read off the clock, so that a computer's sleep is no idleness.
    async Task Watch(float idleSeconds, float delay, CancellationToken cancellation)
    {
        var (inputs, idle) = (Stage.Host?.InputCount, 0f);
        while (true)
        {
            await Time.Delay(delay, cancellation);
            var isIdle = Stage.HasFocus && Stage.Host?.InputCount == inputs;
            inputs = Stage.Host?.InputCount;
            idle = isIdle ? idle + delay : 0;
            if (idle < idleSeconds)
                continue;

            idle = 0;
            Log.Guard(OnUserBecameAfk);
        }
    }

    static float PositiveOr(float seconds, float fallback, string what)
    {
        if (seconds > 0)
            return seconds;
        Tessel.LogError($"Trying to set {what} equal 0 or less! Set as default: {fallback} seconds.", LogChannel);
        return fallback;
    }
}
