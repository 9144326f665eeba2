namespace Velvetine;

public sealed record StorePopupSettings(string Name, string[]? Items);

public sealed record StorePopupTabSettings(
    List<CurrencyType>? currencyTypes, StoreTabId storeTabId, string? getMoreLocalizationKey);

/// <summary>The items of each mini-store, and the tab of the store on which each currency is sold.</summary>
[BalanceConfig(FirebaseNames.StorePopupItemsConfigs)]
public sealed class StorePopupItemsConfig : ConfigBase
{
    public StorePopupSettings[]? Settings;
    public StorePopupTabSettings[]? TabSettings;
    public StoreTabId defaultStoreTabId;
    public string? defaultGetMoreLocalizationKey;

    public (StoreTabId Tab, string? GetMoreKey) GetPopupSettings(CurrencyType currency) =>
        TabSettings?.FirstOrDefault(entry => entry.currencyTypes?.Contains(currency) == true) is { } found
            ? (found.storeTabId, found.getMoreLocalizationKey)
            : (defaultStoreTabId, defaultGetMoreLocalizationKey);
}
