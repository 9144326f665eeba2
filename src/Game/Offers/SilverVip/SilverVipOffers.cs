namespace Velvetine;

/// <summary>The row of silver cards, and the button that buys the chosen one.</summary>
public sealed class SilverVipOffers : Column
{
    readonly SilverVipOffer[] _offers = [.. Manager.Config.purchaseConfigs.Select(option => new SilverVipOffer(option))];
    readonly ResizeOnSelectGroup _group;
    readonly PlateButton _buy;
    readonly Action? _bought;

    public SilverVipOffers(string buttonKey, Vector2 cardSize, Action? bought = null)
    {
        _bought = bought;
        Spacing = 36;
        Children = [_group = new ResizeOnSelectGroup(_offers, cardSize), _buy = Ui.Button(buttonKey, Buy)];
        _buy.IsActive = _offers.Length > 0;
        _group.OnItemSelected += _ => ShowPrice();
    }

    static SilverVipMembershipManager Manager => Game.SilverVipMembershipManager;

    SilverVipMembershipConfig.PurchaseConfig Selected => _offers.First(offer => offer.IsOn).PurchaseConfig;

    protected override void OnStart()
    {
        if (_offers is [])
        {
            Tessel.LogError("The silver membership has no purchase options, so none are shown", nameof(SilverVipOffers));
            return;
        }

        _group.Select(Math.Clamp(Manager.Config.selectedByDefaultIndex, 0, _offers.Length - 1), moveToSelection: true);
        ShowPrice();
    }

    void ShowPrice() => _buy.Costing(Selected.price);

    void Buy()
    {
        if (Manager.TryActivating(Selected, GetInParents<BaseScreen>()))
            _bought?.Invoke();
    }
}
