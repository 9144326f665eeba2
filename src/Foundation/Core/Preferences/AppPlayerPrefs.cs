using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using static System.Globalization.CultureInfo;

namespace Velvetine;

/// <summary>Small settings of this device that are no part of the save. Every write goes to disk at once.</summary>
public static partial class AppPlayerPrefs
{
    const string LogChannel = nameof(AppPlayerPrefs);

    static PreferenceStore Store => Game.Platform.Preferences;

    public static int GetInt(string key, int defaultValue = 0) => Store.Get(key, defaultValue);

    public static void SetInt(string key, int value) => Write(key, value);

    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static string? GetString(string key, string? defaultValue = "") => Store.Get(key, defaultValue);

    public static void SetString(string key, string value) => Write(key, value);

    public static bool GetBool(string key, bool defaultValue = false) => GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public static double GetDouble(string key) =>
        double.TryParse(GetString(key), NumberStyles.Any, InvariantCulture, out var number) ? number : 0;

    public static void SetDouble(string key, double value) => SetString(key, value.ToString(InvariantCulture));

    public static void DeleteAll() => Store.DeleteAll();

    public static void Save() => Store.Flush();

    static void Write<T>(string key, T value) where T : notnull
    {
        if (Store.TypeInUse(key) is { } type && type != typeof(T))
        {
            var message = $"Possible {nameof(PreferenceStore)} value override by key: '{key}' with value: '{value}'";
            Tessel.LogError(message, LogChannel);
            throw new InvalidOperationException(message);
        }
        Store.Set(key, value);
        Store.Flush();
    }
}
