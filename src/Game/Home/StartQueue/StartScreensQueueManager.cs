namespace Velvetine;

/// <summary>
/// Shows what is due after loading, one screen at a time. Each step decides only when its turn has come,
/// and the queue ends early when the player has left the deck or has seen enough.
/// </summary>
public sealed class StartScreensQueueManager
{
    const string LogChannel = nameof(StartScreensQueueManager);

    readonly StartScreens _steps = new();
    readonly HashSet<string> _completedProcessIds = [];
    readonly int _cap;
    bool _hasStarted;
    int _shownCount;

    public StartScreensQueueManager(GameBalance balance)
    {
        _cap = CapOf(balance.GeneralSettings);
        Popups = _steps.Popups();
    }

    public bool IsQueueEnded { get; private set; }

    /// <summary>The steps after the welcome screens and the queued rewards. Each opens a screen, or nothing.</summary>
    public IEnumerable<BaseScreen?> Popups { get; set; }

    /// <summary>This start has shown as much as it may.</summary>
    bool IsFull => _cap >= 0 && _shownCount >= _cap;

    bool IsOnDeck =>
        Game.ScreenManager.GetTopScreen() is MainScreenVN { CurrentTab: CharactersTab { SelectedTabId: CharactersTabId.Swipes } };

    /// <summary>The queue runs once for each start of the game.</summary>
    public void StartShowingQueue()
    {
        if (_hasStarted)
            return;
        _hasStarted = true;
        _steps.GiveWhatIsOwed();
        Run().Forget();
    }

    /// <summary>Whether this start has resumed that process.</summary>
    public bool IsCompleted(string processId) => _completedProcessIds.Contains(processId);

    static int CapOf(BalanceGeneralVars general) =>
        Game.Player.IsFirstReturn && general.AmountStartScreensOnFirstReturn is not 0 and var own
            ? own
            : general.AmountStartScreensToShow;

    async Task Run()
    {
        try
        {
            // Whatever ended the queue: until the rewards have had their turn, every new one is held back as well.
            var goesOn = await Welcome();
            if (await Game.WaitForLaunchManager.LaunchQueueAsync() && goesOn && IsOnDeck)
                await Show(Popups);
        }
        finally
        {
            IsQueueEnded = true;
        }
    }

    async Task<bool> Welcome()
    {
        try
        {
            await ResumeProcesses();
            return !IsFull && await Show(_steps.Welcome());
        }
        catch (Exception e)
        {
            Tessel.LogError($"A start screen can't be shown, going on with the rewards: {e}", LogChannel);
            return false;
        }
    }

    async Task ResumeProcesses()
    {
        foreach (var process in StartScreens.Processes.Where(process => process.IsNeedToAwait))
        {
            await process.StartProcess();
            _completedProcessIds.Add(process.Id);
        }
    }

    /// <summary>False when the queue must stop.</summary>
    async Task<bool> Show(IEnumerable<BaseScreen?> steps)
    {
        await Game.ScreenManager.Settled();
        foreach (var screen in steps.OfType<BaseScreen>())
        {
            await WaitOut(screen);
            while (Game.ScreenManager.GetTopScreen() is BoosterInfoPopup followUp)
                await WaitOut(followUp);

            if (!IsOnDeck || IsFull)
                return false;
        }
        return true;
    }

    async Task WaitOut(BaseScreen screen)
    {
        _shownCount++;
        await screen.ClosedAsync;
        await Game.ScreenManager.Settled();
    }
}
