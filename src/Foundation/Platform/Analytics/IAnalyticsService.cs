namespace Velvetine;

public enum DependencyStatus { Available, UnavailableDisabled, UnavailableUpdateRequired, UnavailableOther }

/// <summary>Analytics, attribution and crash reporting. May be called on any thread.</summary>
public interface IAnalyticsService
{
    Task<DependencyStatus> CheckAndFixDependencies();

    /// <summary>The values are texts, 64-bit integers, 64-bit floats or null.</summary>
    void LogEvent(string name, IReadOnlyList<EventParameter> parameters);

    void LogAttributionEvent(string name, IReadOnlyDictionary<string, object?> values);

    void SetUserProperty(string name, string value);

    /// <summary>Adds a line to the log that goes with the next crash report.</summary>
    void Log(string line);

    /// <summary>Reports a failure that the game survived.</summary>
    void ReportException(string message, string stackTrace);

    void SetCustomKey(string key, string? value);

    void SetUserId(string userId);
}
