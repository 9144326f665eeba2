namespace Velvetine;

/// <summary>Lets the player choose between a character alone and with gems, and buys the one chosen.</summary>
public sealed class EpicCharacterOfferPanel : Column
{
    const float RowHeight = 112, UnchosenAlpha = 0.5f;
    const string NoPrice = "–";

    readonly CharacterInfo _character;
    readonly EpicPriceLabel _onlyCharacterPrice, _fullPrice;
    readonly Switch _toggle;
    readonly Node _diamonds;
    readonly Text _diamondsCount;
    readonly PlateButton _buy;

    public EpicCharacterOfferPanel(CharacterInfo character)
    {
        _character = character;
        Spacing = Look.Gap;
        Children = [
            Ui.Row(0, [Ui.Title("epic_offer_title").OneLine().Centered().Grow(), new EpicCharacterDiscountView(character)]),
            Ui.Small("story_extras").Soft().Centered(),
            Ui.Plate(Tone.Paper, Ui.Column(0, [
                Ui.Row(Look.Gap, [
                    Ui.Icon(Icons.ChatsCircle, 72),
                    Ui.Strong("epic_offer_story").OneLine().Grow(),
                    _onlyCharacterPrice = new EpicPriceLabel(),
                ]).Sized(height: RowHeight),
                Ui.Line(),
                Ui.Row(Look.Gap, [
                    _diamonds = Ui.Row(Look.Gap, [Ui.Icon(Art.Gem, 72), _diamondsCount = Ui.Strong().OneLine().Grow()]).Grow(),
                    _toggle = new Switch(_ => Refresh()).Named("epic_offer_gems"),
                    _fullPrice = new EpicPriceLabel(),
                ]).Sized(height: RowHeight),
            ]), (Look.Margin, 8)),
            _buy = Ui.Button("epic_offer_buy", () => Epic.PurchaseCharacter(character, WithDiamonds)).Tall(),
        ];
        _toggle.SetWithoutNotify(Epic.Config.isDefaultDiscountSkuWithDiamonds);
        Attach(new EventWatcher(Refresh));
    }

    public bool WithDiamonds => _toggle.IsOn;

    static EpicCharactersManager Epic => Game.EpicCharactersManager;

    protected override void OnEnable() => Game.BenefitsManager.OnBenefitsChanged += Refresh;

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= Refresh;

    void Refresh()
    {
        var goods = Game.BankController.GetStoreItem(Epic.SelectSku(_character, withDiamonds: true)).Rewards;
        goods.TryGetRewardAmount(CurrencyType.Gems, out var gems);
        _diamondsCount.Showing("epic_offer_with_gems".Localize("amount", gems.Grouped()));
        _diamonds.Alpha = WithDiamonds ? 1 : UnchosenAlpha;
        var isSale = EpicCharactersManager.IsSaleActual(_character);
        _onlyCharacterPrice.Show(PriceOf(withDiamonds: false), hasLine: WithDiamonds, isSale);
        _fullPrice.Show(PriceOf(withDiamonds: true), hasLine: !WithDiamonds, isSale);
        _buy.Interactable = PriceOf(WithDiamonds) != NoPrice;
        _buy.WithStub(null, Ui.PriceWords(PriceOf(WithDiamonds), isSale ? RegularPrice() : null), width: 290);
    }

    string PriceOf(bool withDiamonds) =>
        Game.BankController.FindProduct(Epic.SelectSku(_character, withDiamonds))?.Price ?? NoPrice;

    string? RegularPrice() =>
        Game.BankController.FindProduct(Epic.Config.SelectSku(_character, WithDiamonds, hasVipDiscount: false))?.Price;
}
