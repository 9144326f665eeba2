namespace Velvetine;

/// <summary>Hands out the configuration sections: each key is resolved once, and all its readers share that instance.</summary>
public sealed partial class GameBalance(RemoteConfigController remoteConfig)
{
    readonly Dictionary<string, ConfigBase> _sections = [];

    public PlayerConfigReader PlayerConfigReader { get; } = new();

    /// <summary>Stands behind the sections' properties, which are what features read. Throws without a shipped default.</summary>
    /// <param name="firebaseKey">May be left out for a class that has only one.</param>
    public T GetConfig<T>(string? firebaseKey = null) where T : ConfigBase
    {
        firebaseKey ??= BalanceConfigAttribute.KeyOf(typeof(T));
        if (!_sections.TryGetValue(firebaseKey, out var section))
        {
            _sections[firebaseKey] = section = remoteConfig.GetObject<T>(firebaseKey) ?? throw new KeyNotFoundException(
                $"No file in {ConfigToolHelper.BalanceConfigsPath} holds the section '{firebaseKey}'");
        }
        return (T)section;
    }
}
