using System.Globalization;

namespace Velvetine;

/// <summary>An event as a service received it.</summary>
public sealed record SentEvent(string Name, IReadOnlyList<EventParameter> Parameters)
{
    /// <summary>The first value under that key, or null.</summary>
    public object? this[string key] => Parameters.FirstOrDefault(parameter => parameter.key == key).value;

    public override string ToString() =>
        string.Join("  ", [Name, .. Parameters.Select(p => string.Create(CultureInfo.InvariantCulture, $"{p.key}={p.value}"))]);
}

/// <summary>Analytics and crash reporting on the desktop: a line in a file per call. Nothing leaves the machine.</summary>
public sealed class AnalyticsFile(string path) : IAnalyticsService
{
    const int RememberedEvents = 5000;
    const long MaxFileSize = 4 << 20;

    readonly Lock _lock = new();
    readonly List<SentEvent> _events = [], _attributionEvents = [];
    readonly Dictionary<string, string?> _properties = [];
    bool _isCleared;

    public string FilePath => path;

    /// <summary>What the dependency check answers.</summary>
    public DependencyStatus Status { get; set; }

    /// <summary>The latest events of this process, oldest first.</summary>
    public IReadOnlyList<SentEvent> Events => _events;

    public IReadOnlyList<SentEvent> AttributionEvents => _attributionEvents;

    /// <summary>The user properties and the crash reports' custom keys.</summary>
    public IReadOnlyDictionary<string, string?> Properties => _properties;

    public Task<DependencyStatus> CheckAndFixDependencies() => Task.FromResult(Status);

    public void LogEvent(string name, IReadOnlyList<EventParameter> parameters) =>
        Record("event", _events, new(name, parameters));

    public void LogAttributionEvent(string name, IReadOnlyDictionary<string, object?> values) =>
        Record("attribution", _attributionEvents, new(name, [.. values.Select(p => new EventParameter(p.Key, p.Value))]));

    public void SetUserProperty(string name, string value) => Set("property", name, value);

    public void Log(string line) => Write("log", line);

    public void ReportException(string message, string stackTrace) => Write("exception", $"{message}\n{stackTrace}".TrimEnd());

    public void SetCustomKey(string key, string? value) => Set("crash key", key, value);

    public void SetUserId(string userId) => Write("crash user", userId);

    /// <summary>For good: what still comes until the game has closed isn't written either.</summary>
    public void Clear()
    {
        lock (_lock)
        {
            _isCleared = true;
            Array.ForEach([FilePath, FilePath + ".old"], File.Delete);
        }
    }

    void Record(string kind, List<SentEvent> events, SentEvent sent)
    {
        lock (_lock)
        {
            if (events.Count == RememberedEvents)
                events.RemoveAt(0);
            events.Add(sent);
            Write(kind, sent.ToString());
        }
    }

    void Set(string kind, string key, string? value)
    {
        lock (_lock)
        {
            _properties[key] = value;
            Write(kind, $"{key}={value}");
        }
    }

    public void Write(string kind, string text)
    {
        lock (_lock)
        {
            if (_isCleared)
                return;

            try
            {
                if (new FileInfo(FilePath) is { Exists: true, Length: > MaxFileSize })
                    File.Move(FilePath, FilePath + ".old", overwrite: true);
                File.AppendAllText(FilePath, $"{kind,-12}{text.ReplaceLineEndings("\n" + new string(' ', 12))}\n");
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                // Logged errors come back here, so a full disk can only be told to the console.
                Console.Error.WriteLine($"{FilePath} can't be written: {e.Message}");
            }
        }
    }
}
