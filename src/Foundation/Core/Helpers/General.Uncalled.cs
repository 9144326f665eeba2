namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class General
{
    public static IReadOnlyList<string> GetLongDateFormat() => Timers.GetLocalizedTimerTexts(TimerMode.Canonical);

    public static IReadOnlyList<string> GetShortDateFormat() => Timers.GetLocalizedTimerTexts(TimerMode.Short);
}
