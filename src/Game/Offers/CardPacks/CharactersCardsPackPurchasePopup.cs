namespace Velvetine;

/// <summary>Shows who is in a pack, lets the player look at each of them, and sells it.</summary>
public sealed class CharactersCardsPackPurchasePopup : PopupScreen
{
    const float PictureHeight = 660, CardWidth = 290, CardHeight = 440;
    const int CardsInSight = 3;

    readonly CharacterPack _pack;

    public CharactersCardsPackPurchasePopup(CharacterPack pack)
    {
        _pack = pack;
        var cards = pack.Characters.Select(Card).ToList();
        var hand = cards.Count > CardsInSight ? Paged(cards) : Ui.CenteredRow(Look.Gap, cards);
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.PopupTitle(pack.TitleKey),
                WallCharactersInfoPack.Description(pack).Soft().Centered(),
                WallCharactersInfoPack.Contents(pack),
                Ui.PopupBody(pack.UltimateCount > 0 ? "char_pack_ult" : "char_pack_epic"),
                Ui.Small("story_extras").Soft().Centered(),
                Ui.Button("char_pack_buy", () => Buy().Forget()).Tall()
                    .Priced(Game.BankController.FindProduct(pack.Sku)?.Price ?? ""),
            ], picture: new Plate(pack.UltimateCount > 0 ? Tone.Night : Stock.Lilac, 0).Sized(height: PictureHeight).Holding(
                new Curtain().ShownIf(pack.UltimateCount > 0),
                hand.DockBottom(48).Sized(height: CardHeight),
                WallCharactersInfoPack.ValueSeal(pack).Pin(Align.TopLeft, 24, 8))),
        ];
    }

    static CharactersCardsPackManager Packs => Game.CharactersCardsPackManager;

    protected override void OnEnable() => Game.BankController.OnOpenOrdersChanged += CloseScreen;

    protected override void OnDisable() => Game.BankController.OnOpenOrdersChanged -= CloseScreen;

    static Node Paged(List<Node> cards)
    {
        var carousel = new Carousel(() => new PageDot()) { FixedWidth = CardWidth, PanelsOffset = Look.Gap };
        cards.ForEach(card => carousel.AddPanel(card));
        return Ui.Stack([carousel.Fill((Look.Gap, 0)), carousel.Pagination.DockBottom(-34).Sized(height: 20)]);
    }

    static Node Card(CharacterInfo character) => Ui.Tap(
        () => Game.ScreenManager.Show(new CharacterPreviewPopup(character)),
        new WallMiniCard(character, showsName: true)).Sized(CardWidth, CardHeight);

    async Task Buy()
    {
        if (!await AdultContentPopupManager.ProcessAdultContent())
            return;

        // A payment for one of these characters may have arrived while the popup was open.
        var isCurrent = Packs.GetAvailablePacks().Exists(pack => pack.Sku == _pack.Sku && pack.Ids.SequenceEqual(_pack.Ids));
        if (isCurrent)
            Packs.PurchasePack(_pack);
        else
            CloseScreen();
    }
}
