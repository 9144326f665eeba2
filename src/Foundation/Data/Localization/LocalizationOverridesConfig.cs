namespace Velvetine;

/// <summary>Lets the operators try other texts by pointing keys at other keys. Both maps go by language code.</summary>
[BalanceConfig(FirebaseNames.LocalizationKeysOverride)]
public sealed class LocalizationOverridesConfig : ConfigBase
{
    public Dictionary<string, Dictionary<string, string?>?>? keyOverrides;

    /// <summary>Keys whose first use tells analytics that the player has met the experiment.</summary>
    public Dictionary<string, List<string>?>? keysForActivationEvents;

    public bool Activates(string language, string key) =>
        keysForActivationEvents?.GetValueOrDefault(language)?.Contains(key) == true;

    public string Replace(string language, string key) =>
        keyOverrides?.GetValueOrDefault(language)?.GetValueOrDefault(key) is { Length: > 0 } replacement ? replacement : key;
}
