namespace Velvetine;

/// <summary>The character at the keyboard: reads the player's answer, types, and now and then thinks better of it.</summary>
public sealed class Typist(ChatSettings settings)
{
    const float ShortestRetypedSeconds = 0.5f;

    double _busyUntil;

    public event Action<TypingState>? OnTyping;

    public bool IsTyping { get; private set; }

    /// <summary>The seconds until the character has finished reading or pausing.</summary>
    public double RemainingDelay => Math.Max(0, _busyUntil - Time.Now);

    public void Read(string answer) => Pause(settings.CharReadingPerSymbolDelay * answer.Length);

    public void Pause(double seconds) => _busyUntil = Time.Now + RemainingDelay + seconds;

    public IEnumerator Type(string text)
    {
        yield return Wait.Seconds(settings.DelayBetweenTyping * Rng.Range(1f, 1.1f));
        yield return Wait.Seconds(RemainingDelay);

        var seconds = settings.ConstantTypingDelayPart + settings.DynamicTypingDelayMultiplier * text.Length;
        if (seconds > ShortestRetypedSeconds && Rng.Value < settings.TypingAndClearingAnimationChance)
        {
            yield return TypeFor(seconds / 2);
            yield return Wait.Seconds(seconds / 2);
        }
        yield return TypeFor(seconds);
    }

    public void Stop()
    {
        if (!IsTyping)
            return;

        IsTyping = false;
        OnTyping?.Invoke(TypingState.Finished);
    }

    IEnumerator TypeFor(float seconds)
    {
        IsTyping = true;
        OnTyping?.Invoke(TypingState.Started);
        yield return Wait.Seconds(seconds);
        Stop();
    }
}

public enum TypingState
{
    Started,
    Finished,
}
