namespace Velvetine;

/// <summary>The hub's mini games, one page for each.</summary>
public sealed class MiniGamesTab : BaseTab
{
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

    void ShowCounter(int page) =>
        _counter.Localize(new LocPair("current", $"{page + 1}"), new LocPair("total", $"{_carousel.Panels.Count}"));
}
