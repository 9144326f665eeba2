namespace Velvetine;

/// <summary>The testers' log. It grows over all their runs, until they clear it.</summary>
public sealed class LogManager(string dataFolder) : LogWriter
{
    readonly Lock _file = new();

    public string LogPath { get; } = Path.Combine(dataFolder, "logs", "log.txt");

    public bool IsLogExist => File.Exists(LogPath);

    static DateTime Now => Time.DeviceUtcNow.ToLocalTime();

    public void InitOnAwake()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(LogPath)!);
        AppendLine($"===LOG_START_TIME {Now}===");
        StartListening();
    }

    public void CopyToClipboard()
    {
        lock (_file)
        {
            if (IsLogExist)
                Keyboard.Clipboard = File.ReadAllText(LogPath);
        }
    }

    public void Clear()
    {
        lock (_file)
            File.Delete(LogPath);
    }

    protected override string Format(LogLevel level, string text, string stackTrace) => level switch
    {
        LogLevel.Error => $"{(stackTrace == "" ? "Error" : "Exception")} - {Now} - {text} - stackTrace {stackTrace}",
        LogLevel.Warning => $"Warning - {Now} - {text}",
        _ => $"Log - {Now} - {text}",
    };

    protected override void AppendLine(string text)
    {
        lock (_file)
            File.AppendAllLines(LogPath, [text]);
    }
}
