namespace Velvetine;

/// <summary>The scrolling page of the premium or of the epic characters who can still be matched.</summary>
public sealed class WallTab : BaseTab
{
    readonly WallItemModelProvider _provider;
    readonly RecyclingList _list;
    readonly Node _outOfCharacters;
    List<WallItemModel> _rows = [];

    public WallTab(CharactersTabId wall)
    {
        _provider = Attach(new WallItemModelProvider(wall));
        _provider.OnChanged += Reload;
        _list = new RecyclingList(() => _rows.Count, HeightOf, ViewOf)
        {
            Spacing = Look.Gap,
            Padding = (Look.Margin, 0, Look.Margin, Look.Margin),
        };
        Children = [
            _list.Fill(new Insets(Top: Look.ContentTop)),
            Ui.ListFade(),
            _outOfCharacters = Ui.EmptyState(Ui.Face("hana"), "wall_empty_title", "wall_empty_text",
                new Redrawn<bool>(Game.SwipesManager.IsAnybodyLeftToMeet, isAnybodyLeft => isAnybodyLeft
                    ? Ui.Button("wall_empty_button", ShowDeck)
                    : Ui.Button("story_end_to_chats", Game.MainNavigationBar.ToChats)).Sized(640, 144))
                .Fill((120, Look.ContentTop + 160, 120, 0)).Hidden(),
        ];
        Attach(new EventWatcher(Reload));
    }

    public static int CharacterRowSize(float width) => width > 3 * WallCharacterCard.CardWidth + 5 * Look.Gap ? 3 : 2;

    static bool ShowsSomebody(WallItemModel row) => row.Type is WallItemModelType.CharacterRow
        or WallItemModelType.EpicCharactersCardsPack or WallItemModelType.EpicRetentionEventWidget;

    void ShowDeck() => GetInParents<CharactersTab>()?.SelectTab(CharactersTabId.Swipes);

    void Reload()
    {
        var rows = _provider.Get(CharacterRowSize(Width));
        _list.CanScroll = rows.Exists(ShowsSomebody);
        _outOfCharacters.IsActive = !_list.CanScroll;
        _rows = rows;
        _list.Reload();
    }

    float HeightOf(int index) => _rows[index].Type switch
    {
        WallItemModelType.CharacterRow => WallCharacterCard.CardHeight,
        WallItemModelType.SubscriptionWidget => 204,
        WallItemModelType.EpicCharactersCardsPack => WallCharactersCardsPackView.ViewHeight,
        WallItemModelType.EpicRetentionEventWidget => WallEpicRetentionEventWidget.WidgetHeight,
        _ => 120,
    };

    Node ViewOf(int index) => _rows[index].Type switch
    {
        WallItemModelType.CharacterRow => _list.Reuse(() => new WallCharacterRowView()).SetCharacters(_rows[index].Characters),
        WallItemModelType.SubscriptionWidget => _list.Reuse(() => new WallSubscriptionWidget()),
        WallItemModelType.SubscriptionDiscount => _list.Reuse(() => new WallNote()).ShowSubscriptionDiscount(),
        WallItemModelType.EpicLiveOpsSaleDiscount => _list.Reuse(() => new WallSaleRow()).Show(CharacterSale.Epic),
        WallItemModelType.UltimateLiveOpsSaleDiscount => _list.Reuse(() => new WallSaleRow()).Show(CharacterSale.Ultimate),
        WallItemModelType.EpicCharactersCardsPack => _list.Reuse(() => new WallCharactersCardsPackView()),
        WallItemModelType.EpicRetentionEventWidget =>
            _list.Reuse(() => new WallEpicRetentionEventWidget()).Show(Game.EpicRetentionEventManager),
        _ => _list.Reuse(() => new WallNote()).ShowPremiumAccess(),
    };
}
