namespace Velvetine;

/// <summary>
/// Shows what is due after loading, one screen at a time. Each step decides only when its turn has come,
/// and the queue ends early when the player has left the deck or has seen enough.
/// </summary>
public sealed class StartScreensQueueManager(ScreenManager screens, GameBalance balance)
{
    bool _hasStarted;
    int _shownCount;

    public bool IsQueueEnded { get; private set; }

    /// <summary>The steps after the welcome screens and the queued rewards. Each opens a screen, or nothing.</summary>
    public IEnumerable<BaseScreen?> Popups { get; set; } = StartScreens.Popups();

    int Cap => balance.GeneralSettings.AmountStartScreensToShow;

    /// <summary>The queue runs once for each start of the game.</summary>
    public void StartShowingQueue()
    {
        if (_hasStarted)
            return;
        _hasStarted = true;
        Run().Forget();
    }

    async Task Run()
    {
        try
        {
            if (Cap != 0 && await Show(StartScreens.Welcome()) && await Game.WaitForLaunchManager.LaunchQueueAsync())
                await Show(Popups);
        }
        finally
        {
            IsQueueEnded = true;
        }
    }

    /// <summary>False when the queue must stop.</summary>
    async Task<bool> Show(IEnumerable<BaseScreen?> steps)
    {
        foreach (var screen in steps.OfType<BaseScreen>())
        {
            await WaitOut(screen);
            while (screens.GetTopScreen() is { Id: ScreenIds.BoosterInfoPopup } followUp)
                await WaitOut(followUp);

            var isOnDeck = screens.GetTopScreen() is MainScreenVN { CurrentTab: CharactersTab { SelectedTabId: CharactersTabId.Swipes } };
            if (!isOnDeck || (Cap > 0 && _shownCount >= Cap))
                return false;
        }
        return true;
    }

    Task WaitOut(BaseScreen screen)
    {
        _shownCount++;
        return screen.ClosedAsync;
    }
}
