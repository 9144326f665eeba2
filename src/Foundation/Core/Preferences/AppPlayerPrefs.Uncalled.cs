using static System.Globalization.CultureInfo;

namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class AppPlayerPrefs
{
    public static float GetFloat(string key, float defaultValue = 0) => Store.Get(key, defaultValue);

    public static void SetFloat(string key, float value) => Write(key, value);

    public static bool ToggleBool(string key, bool defaultValue = false)
    {
        SetBool(key, !GetBool(key, defaultValue));
        return GetBool(key);
    }

    public static DateTime GetDate(string key, DateTime defaultValue) =>
        long.TryParse(GetString(key), InvariantCulture, out var binary)
            ? DateTime.FromBinary(binary).ToLocalTime()
            : defaultValue;

    public static void SetDate(string key, DateTime value) =>
        SetString(key, value.ToUniversalTime().ToBinary().ToString(InvariantCulture));

    public static TimeSpan GetTimeSpan(string key, TimeSpan defaultValue) =>
        TimeSpan.TryParse(GetString(key), InvariantCulture, out var span) ? span : defaultValue;

    public static void SetTimeSpan(string key, TimeSpan value) => SetString(key, value.ToString("c"));

    public static void DeleteKey(string key) => Store.Delete(key);

    public static bool HasKey(string key) => Store.HasKey(key);
}
