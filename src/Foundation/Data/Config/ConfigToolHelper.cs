using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Velvetine;

/// <summary>Reads the shipped defaults of the configuration sections, one settings file for each key.</summary>
public static class ConfigToolHelper
{
    public const string BalanceConfigsPath = "Settings/BalanceConfigsVN";
    const string LogChannel = "GameBalance";

    static readonly Lazy<IReadOnlyDictionary<string, string>> Shipped = new(() =>
        CollectDefaults(Resources.List(BalanceConfigsPath, "*.json").Select(path => (path, Resources.ReadText(path)))));

    /// <summary>The JSON text of each shipped section, by key.</summary>
    public static IReadOnlyDictionary<string, string> Defaults => Shipped.Value;

    /// <summary>A fresh copy of a shipped section, for those who can't wait for the remote configuration.</summary>
    public static T ReadDefault<T>(string? key = null) where T : ConfigBase =>
        Json.Read<T>(Defaults[key ?? BalanceConfigAttribute.KeyOf(typeof(T))]);

    public static Dictionary<string, string> CollectDefaults(IEnumerable<(string Path, string Text)> files)
    {
        var defaults = new Dictionary<string, string>();
        foreach (var (path, text) in files)
        {
            var name = Path.GetFileNameWithoutExtension(path);
            var file = Read(name, text);
            if (file.firebaseName.IsNullOrEmpty())
                Tessel.LogError($"Local config '{name}'is not loaded, check that it is filled in correctly", LogChannel);
            else if (file.ForCurrentPlatform?.Value is string section && section.StartsWith('{'))
                defaults.Add(file.firebaseName, section);
            else
                Tessel.LogError($"Local config '{name}'is not loaded. Most likely this is not a configuration file", LogChannel);
        }
        return defaults;
    }

    static PlatformDependConfig Read(string name, string text)
    {
        try
        {
            return Json.Read<PlatformDependConfig>(text);
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"Local config '{name}' can't be read: {e.Message}", e);
        }
    }

    /// <summary>A settings file: the section's key, and its general copy or one for the platform.</summary>
    public sealed class PlatformDependConfig
    {
        public string? firebaseName;
        public bool isPlatformDependedConfig;
        public JRaw? defaultConfig;
        public JRaw? androidConfig;

        public JRaw? ForCurrentPlatform => isPlatformDependedConfig ? androidConfig : defaultConfig;
    }
}
