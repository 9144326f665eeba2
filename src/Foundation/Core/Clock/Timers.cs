namespace Velvetine;

public enum TimerMode { Short, Canonical }

/// <summary>The translated units of countdowns: days, hours, minutes, seconds.</summary>
public static class Timers
{
    static readonly string[] ShortKeys = ["timer_d", "timer_h", "timer_m", "timer_s"];
    static readonly string[] LongKeys = ["timer_d_long", "timer_h_long", "timer_m_long", "timer_s_long"];

    public static string[] GetLocalizedTimerTexts(TimerMode mode) =>
        Array.ConvertAll(mode == TimerMode.Canonical ? LongKeys : ShortKeys, key => key.Localize());
}
