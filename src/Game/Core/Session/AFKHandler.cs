namespace Velvetine;

/// <summary>Reports a player whose pointer has stood still for too long, and again after each further such stretch.</summary>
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

    async Task Watch(float idleSeconds, float delay, CancellationToken cancellation)
    {
        var (position, since) = (Pointer.Position, Time.Real);
        while (true)
        {
            await Time.Delay(delay, cancellation);
            if (Pointer.Position != position)
            {
                position = Pointer.Position;
                since = Time.Real;
            }
            else if (Time.Real - since >= idleSeconds)
            {
                since = Time.Real;
                Log.Guard(OnUserBecameAfk);
            }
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
