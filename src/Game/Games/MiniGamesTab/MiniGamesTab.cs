namespace Velvetine;

/// <summary>The hub's mini games, one page for each.</summary>
public sealed class MiniGamesTab : BaseTab
{
    const float CounterRoom = 120, MaxExtraHeight = 340;

    readonly Carousel _carousel = Ui.Carousel();
    readonly TextLocalizer _counter;

    public MiniGamesTab()
    {
        Children = [
            Ui.Column(Look.Gap, [
                _carousel.Sized(height: MiniGamesTabItem.PageHeight),
                Ui.CenteredRow(24, [_carousel.Pagination, _counter = Ui.Label("counter_of").Soft()]),
            ]).DockTop(),
        ];
        _carousel.OnItemSelected += ShowCounter;
        foreach (var gameId in Game.MiniGamesManager.MiniGamesList)
            _carousel.AddPanel(new MiniGamesTabItem(gameId));
    }

    public override void OnTabFocusEnter()
    {
        base.OnTabFocusEnter();
        foreach (var page in _carousel.Panels.OfType<MiniGamesTabItem>())
            page.Refresh();
    }

    // In a taller window the covers grow, for as long as their faces stay in the picture.
    protected override void OnRectChanged() => _carousel.PreferredHeight =
        Math.Clamp(Height - CounterRoom, MiniGamesTabItem.PageHeight, MiniGamesTabItem.PageHeight + MaxExtraHeight);

    void ShowCounter(int page) =>
        _counter.Localize(new LocPair("current", $"{page + 1}"), new LocPair("total", $"{_carousel.Panels.Count}"));
}
