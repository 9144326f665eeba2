namespace Velvetine;

public enum CrossPromoAppType { Pimbrook }

[BalanceConfig(FirebaseNames.CrossPromoConfig)]
public sealed class CrossPromoConfig : ConfigBase
{
    public bool isEnabled = true;
    public PromotedLink pimbrookCrossPromo;
}

/// <summary>An address in the settings, with its own switch.</summary>
public record struct PromotedLink(bool isEnabled, string? url);

/// <summary>Leads to the store page of the studio's other game.</summary>
public sealed class CrossPromoManager(GameBalance balance)
{
    readonly CrossPromoConfig _config = balance.CrossPromoConfig;

    public event Action<CrossPromoAppType>? OnCrossPromoStorePageOpened;

    public void Init() => Game.ShowcaseManager.Register(new(
        StoreAndShowcaseItemNames.PimbrookCrossPromoShowcasePlate,
        () => IsCrossPromoEnabled(CrossPromoAppType.Pimbrook) ? () => new PimbrookCrossPromoShowcasePlate() : null));

    public bool IsCrossPromoEnabled(CrossPromoAppType type) => _config.isEnabled && LinkOf(type).isEnabled;

    public string? GetCrossPromoStoreLink(CrossPromoAppType type) => LinkOf(type).url;

    public void OpenCrossPromoStorePage(CrossPromoAppType type, string source)
    {
        if (!IsCrossPromoEnabled(type))
            return;

        var url = GetCrossPromoStoreLink(type) ?? "";
        Game.Links.Open(Game.Client.FillInAddress(url));
        Game.AnalyticsController.SendEvent(EventNames.CrossPromoClick,
            (ParameterNames.Source, source), (ParameterNames.Url, url));
        OnCrossPromoStorePageOpened.RaiseGuarded(type);
    }

    PromotedLink LinkOf(CrossPromoAppType type) => type == CrossPromoAppType.Pimbrook ? _config.pimbrookCrossPromo : default;
}
