namespace Velvetine;

/// <summary>What the themes cost in gems, and their order in the selector.</summary>
[BalanceConfig(FirebaseNames.ChatThemesRemoteConfig)]
public sealed class ChatThemesRemoteConfig : ConfigBase
{
    public int defaultPrice = 150;
    public List<ThemePrice>? prices;
    public List<string>? order;

    public int GetPrice(string themeId) => prices?.Find(price => price.Key == themeId)?.Value ?? defaultPrice;

    /// <summary>Themes that the order doesn't name come last.</summary>
    public int PlaceOf(string themeId) => order?.IndexOf(themeId) is >= 0 and int place ? place : int.MaxValue;

    public sealed record ThemePrice(string Key, int Value);
}
