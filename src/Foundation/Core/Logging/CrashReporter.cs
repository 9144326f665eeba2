namespace Velvetine;

/// <summary>Passes the log on to crash reporting for as long as the hub lives.</summary>
public sealed class CrashReporter : IDisposable
{
    readonly IAnalyticsService _service;

    public CrashReporter(IAnalyticsService service)
    {
        _service = service;
        Tessel.logMessageReceived += NoteError;
    }

    /// <summary>Once the service is up: errors become reports, and all other lines their breadcrumbs.</summary>
    public void StartReporting() => Log.Written += Report;

    public void Dispose()
    {
        Tessel.logMessageReceived -= NoteError;
        Log.Written -= Report;
    }

    void NoteError(LogLevel level, object message, string channel) => _service.Log($"[{channel}] {message}");

    void Report(LogLevel level, string text, string stackTrace)
    {
        if (level == LogLevel.Error)
            _service.ReportException(text, stackTrace);
        else
            _service.Log($"{(level == LogLevel.Warning ? "Warning" : "Log")}:{text}");
    }
}
