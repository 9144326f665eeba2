namespace Velvetine;

/// <summary>A table of texts, by upper-case language code and key.</summary>
public sealed class LocalizationData
{
    public const string BuiltInFolder = "Text/localization";

    /// <summary>A downloaded table with a lower time stamp is out of date. Raise it with a release that overtakes one.</summary>
    const long BuiltInTimestamp = 0;

    static readonly Lazy<LocalizationData> Shipped = new(ReadBuiltIn);

    public long timestamp;
    public Dictionary<string, Dictionary<string, string>> translationDictionary = [];

    /// <summary>All the files "FEATURE.LANGUAGE.json" together. Shared, so never changed.</summary>
    public static LocalizationData BuiltIn => Shipped.Value;

    public bool HasLanguage(string code) => translationDictionary.ContainsKey(code);

    public string? Find(string code, string key) => translationDictionary.GetValueOrDefault(code)?.GetValueOrDefault(key);

    /// <summary>A copy in which the other table's texts replace and add to these.</summary>
    public LocalizationData MergedWith(LocalizationData other)
    {
        var merged = new LocalizationData { timestamp = timestamp };
        foreach (var (code, texts) in translationDictionary.Concat(other.translationDictionary))
            merged.Add(code, texts);
        return merged;
    }

    static LocalizationData ReadBuiltIn()
    {
        var table = new LocalizationData { timestamp = BuiltInTimestamp };
        foreach (var path in Resources.List(BuiltInFolder, "*.json"))
            table.Add(path.Split('.')[^2].ToUpperInvariant(), Json.Read<Dictionary<string, string>>(Resources.ReadText(path)));
        return table;
    }

    void Add(string code, Dictionary<string, string> texts)
    {
        translationDictionary.TryAdd(code, []);
        foreach (var (key, text) in texts)
            translationDictionary[code][key] = text;
    }
}
