using SkiaSharp;

namespace Velvetine;

/// <summary>The game's error log: every error names the channel it comes from.</summary>
public static class Tessel
{
    /// <summary>Level, message and channel of each error, on the thread that logged it.</summary>
    public static event Action<LogLevel, object, string>? logMessageReceived;

    public static void LogError(object message, string channel)
    {
        logMessageReceived?.Invoke(LogLevel.Error, message, channel);
        Log.Error($"[{channel}] {message}");
    }

    /// <summary>A bright colour as "RRGGBB", the same for the same text throughout a run.</summary>
    public static string GetColorStringFor(string channel)
    {
        var hue = (uint)channel.GetHashCode() % 360;
        var color = SKColor.FromHsv(hue, 70, 100);
        return $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
    }
}
