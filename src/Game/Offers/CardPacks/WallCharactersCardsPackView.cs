namespace Velvetine;

/// <summary>The card packs, a page for each: a row of the epic wall, and a tile of the store.</summary>
public sealed class WallCharactersCardsPackView : Node
{
    public const float ViewHeight = WallCharactersInfoPack.PackHeight + 40;

    readonly Carousel _carousel = Ui.Carousel();
    string? _shown;

    public WallCharactersCardsPackView()
    {
        PreferredHeight = ViewHeight;
        Children = [
            _carousel.DockTop().Sized(height: WallCharactersInfoPack.PackHeight),
            _carousel.Pagination.DockBottom().Sized(height: 20),
        ];
        _carousel.OnItemSelected += OpenFan;
    }

    public WallCharactersInfoPack? Page { get; private set; }

    static CharactersCardsPackManager Packs => Game.CharactersCardsPackManager;

    protected override void OnEnable()
    {
        Packs.OnPacksChanged += Refresh;
        Game.ScreenManager.OnScreensStackChanged += TurnPagesWhileOnTop;
        TurnPagesWhileOnTop();
        Refresh();
    }

    protected override void OnDisable()
    {
        Packs.OnPacksChanged -= Refresh;
        Game.ScreenManager.OnScreensStackChanged -= TurnPagesWhileOnTop;
    }

    static string Describe(CharacterPack pack) =>
        $"{pack.Sku} {pack.IsPurchased} {string.Join(' ', pack.Ids)} {pack.CharactersWithoutChat.Count}";

    void TurnPagesWhileOnTop()
    {
        if (GetInParents<BaseScreen>() == Game.ScreenManager.GetTopScreen())
            _carousel.StartAutoSwipe();
        else
            _carousel.StopAutoSwipe();
    }

    void Refresh()
    {
        var packs = Packs.GetAvailablePacks();
        var description = string.Join('\n', packs.Select(Describe));
        if (packs.Count == 0 && Parent is StoreRow)
            StoreRow.Withdraw(this);
        else if (description != _shown)
            Show(packs);
        _shown = description;
    }

    void Show(List<CharacterPack> packs)
    {
        var sku = Page?.Pack.Sku;
        foreach (var page in _carousel.Panels.ToList())
        {
            _carousel.RemovePanel(page);
            page.Destroy();
        }
        foreach (var pack in packs)
        {
            _carousel.AddPanel(new WallCharactersInfoPack(pack));
            Packs.SendPackChangedAnalyticsIfNeed(pack);
        }
        _carousel.MoveToPanel(packs.FindIndex(pack => pack.Sku == sku), instant: true);
    }

    void OpenFan(int index)
    {
        if (_carousel.Panels[index] is not WallCharactersInfoPack page || page == Page)
            return;

        Page = page;
        page.Fan.Open();
    }
}
