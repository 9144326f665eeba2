namespace Velvetine;

public enum CurrencyParticlesType { White, Yellow }

/// <summary>How one currency is named and pictured.</summary>
public sealed record CurrencySettings(
    CurrencyType currencyType, string nameKey, string wheelOfFortuneRaysColor, CurrencyParticlesType currencyParticlesType,
    string? wheelOfFortuneBigRewardSprite)
{
    public Sprite defaultSprite => Art.Of(currencyType);

    public string wheelOfFortuneDescriprionKey => $"{nameKey}_use";

    public Sprite BigRewardSprite => wheelOfFortuneBigRewardSprite is { } file ? Art.Named(file) : defaultSprite;

    public Color RaysColor => Color.Hex(wheelOfFortuneRaysColor);
}

/// <summary>The shipped display settings, one entry for each currency.</summary>
public static class CurrenciesSettings
{
    static Dictionary<CurrencyType, CurrencySettings> Entries =>
        field ??= Resources.Load<List<CurrencySettings>>("Settings/CurrenciesSettingsVN")
            .ToDictionary(entry => entry.currencyType);

    public static bool Has(CurrencyType currency) => Entries.ContainsKey(currency);

    public static CurrencySettings Get(CurrencyType currency) => Entries[currency];
}
