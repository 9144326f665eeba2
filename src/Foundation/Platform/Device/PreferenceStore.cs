using Newtonsoft.Json;

namespace Velvetine;

/// <summary>Whole numbers, floats and texts by key, in one file that is replaced whole or not at all.</summary>
public sealed class PreferenceStore(string path)
{
    readonly Dictionary<string, object> _values = Read(path);
    readonly HashSet<string> _usedKeys = [];

    public bool HasKey(string key) => _values.ContainsKey(key);

    /// <summary>The type under which the key was read or written since the start, if it was.</summary>
    public Type? TypeInUse(string key) => _usedKeys.Contains(key) ? _values.GetValueOrDefault(key)?.GetType() : null;

    public T Get<T>(string key, T defaultValue)
    {
        if (_values.GetValueOrDefault(key) is not T value)
            return defaultValue;
        _usedKeys.Add(key);
        return value;
    }

    public void Set(string key, object value)
    {
        _values[key] = value;
        _usedKeys.Add(key);
    }

    public void Delete(string key) => _values.Remove(key);

    public void DeleteAll() => _values.Clear();

    /// <summary>A failure is logged; the values then hold for this run only.</summary>
    public void Flush()
    {
        try
        {
            SafeFile.Write(path, JsonConvert.SerializeObject(_values, Formatting.Indented));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Save Error: {e}");
        }
    }

    static Dictionary<string, object> Read(string path)
    {
        if (!File.Exists(path))
            return [];
        try
        {
            var keepTexts = new JsonSerializerSettings { DateParseHandling = DateParseHandling.None };
            var stored = JsonConvert.DeserializeObject<Dictionary<string, object>>(SafeFile.ReadText(path), keepTexts) ?? [];
            return stored.ToDictionary(entry => entry.Key, entry => Narrow(entry.Value));
        }
        catch (JsonException e)
        {
            Log.Error($"The preferences can't be read ({e.Message}), keeping the file as .damaged and starting without them");
            SafeFile.Move(path, path + ".damaged");
            return [];
        }
    }

    static object Narrow(object value) => value switch
    {
        long number => (int)number,
        double number => (float)number,
        _ => value,
    };
}
