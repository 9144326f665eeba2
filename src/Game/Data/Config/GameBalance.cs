namespace Velvetine;

/// <summary>Hands out the configuration sections: each key is resolved once, and all its readers share that instance.</summary>
public sealed partial class GameBalance(RemoteConfigController remoteConfig)
{
    readonly Dictionary<string, ConfigBase> _sections = [];

    public CharacterInfoDB Characters
    {
        get => field ?? throw new InvalidOperationException("The characters are used before start-up has loaded them");
        set;
    }

    public PlayerConfigReader PlayerConfigReader { get; } = new();

    /// <summary>The key may be left out for a class that has only one. Throws for a key without a shipped default.</summary>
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
