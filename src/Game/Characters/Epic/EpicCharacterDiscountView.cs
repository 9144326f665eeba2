namespace Velvetine;

/// <summary>What lowers a character's price, on their card and their offer: the sale's badge, or else the VIP switch.</summary>
public sealed class EpicCharacterDiscountView : Row
{
    readonly CharacterInfo _character;
    readonly DiscountSwitcher _switcher;

    public EpicCharacterDiscountView(CharacterInfo character)
    {
        _character = character;
        Children = [LiveOpsSaleBadge.For(character), _switcher = new DiscountSwitcher(Discount, Explain)];
        Attach(new EventWatcher(RefreshDiscount));
    }

    int Discount => Game.EpicCharactersManager.Config.SelectDiscount(_character, hasVipDiscount: true, isSale: false);

    protected override void OnEnable() => Game.BenefitsManager.OnBenefitsChanged += RefreshDiscount;

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= RefreshDiscount;

    void RefreshDiscount()
    {
        _switcher.IsActive = Discount > 0 && !EpicCharactersManager.IsSaleActual(_character);
        _switcher.IsOn = EpicCharactersManager.HasVipDiscount;
    }

    void Explain()
    {
        PopupScreen popup = EpicCharactersManager.HasVipDiscount
            ? new HasVipDiscountPopup(Discount)
            : new NoVipDiscountPopup(Discount);
        Game.ScreenManager.Show(popup).OnClose += RefreshDiscount;
        if (GetInParents<BaseScreen>() is not EpicCharacterOfferScreen offer)
            return;

        offer.HideCounters(CurrencyType.Gems);
        popup.OnClose += () => offer.ShowCounters(CurrencyType.Gems);
    }
}
