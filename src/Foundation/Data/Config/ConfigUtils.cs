using System.Globalization;

namespace Velvetine;

/// <summary>Reads values that sections hold as text.</summary>
public static class ConfigUtils
{
    /// <summary>Reads "days.hours:minutes:seconds".</summary>
    public static TimeSpan ParseTimeSpan(string? timeSpan, TimeSpan defaultValue, string parameterName, string logChannel)
    {
        if (TimeSpan.TryParse(timeSpan, CultureInfo.InvariantCulture, out var parsed))
            return parsed;

        Tessel.LogError($"Unable to parse {parameterName} value, value = {timeSpan}", logChannel);
        return defaultValue;
    }
}
