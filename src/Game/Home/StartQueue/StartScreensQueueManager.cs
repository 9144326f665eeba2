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
    IEnumerable<BaseScreen?> _popups;
    int _closedScreens, _rewardScreens;
    bool _hasStarted;
    bool _hasBroughtPopup;
    bool _isBackFromChat;

    public StartScreensQueueManager(GameBalance balance)
    {
        var cap = balance.GeneralSettings.AmountStartScreensToShow;
        _cap = cap < 0 ? int.MaxValue : cap;
        _popups = _steps.Popups();
        Game.ScreenManager.OnScreenClosed += NoteClosed;
    }

    public bool IsQueueEnded { get; private set; }

    /// <summary>Right after a chat, until anything else closes: one popup may come that had no turn in the queue.</summary>
    public bool HasLateTurn => _isBackFromChat && Game.ScreenManager.Moment == Moment.Free;

    /// <summary>What a step's screen has opened as it closed.</summary>
    static BaseScreen? FollowerOnTop =>
        Game.ScreenManager.GetTopScreen() is (BoosterInfoPopup or CharacterSelectionScreen) and var screen ? screen : null;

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

    /// <summary>
    /// One feature may introduce itself where the player looks for something to do, unless the start has brought a popup already.
    /// </summary>
    public async Task Introduce()
    {
        await Game.ScreenManager.Settled();
        var wasQuiet = IsQueueEnded && !_hasBroughtPopup && _rewardScreens == 0;
        if (_cap > 0 && wasQuiet && Game.ScreenManager.Moment == Moment.Free)
            _hasBroughtPopup = StartScreens.Introductions().OfType<BaseScreen>().Any();
    }

    /// <summary>For developers: only the welcome screens and the queued rewards still come.</summary>
    public void DropPopups() => (_popups, _hasBroughtPopup) = ([], true);

    async Task Run()
    {
        try
        {
            // Whatever ended the queue: until the rewards have had their turn, every new one is held back as well.
            var goesOn = await Welcome();
            if (await ShowRewards() && goesOn && IsOnDeck && _rewardScreens < _cap)
                await Show(_popups, _cap - _rewardScreens);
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
            return _cap > 0 && await Show(_steps.Welcome());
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

    /// <summary>Their screens take the place of popups; gems that only fly in don't.</summary>
    async Task<bool> ShowRewards()
    {
        var closedBefore = _closedScreens;
        var goesOn = await Game.WaitForLaunchManager.LaunchQueueAsync();
        await Game.ScreenManager.Settled();
        _rewardScreens = _closedScreens - closedBefore;
        return goesOn;
    }

    /// <summary>False when the queue must stop.</summary>
    async Task<bool> Show(IEnumerable<BaseScreen?> steps, int atMost = int.MaxValue)
    {
        await Game.ScreenManager.Settled();
        var shown = 0;
        foreach (var step in steps.OfType<BaseScreen>())
        {
            _hasBroughtPopup = true;
            _steps.NotePopup();
            for (var screen = step; screen != null; screen = FollowerOnTop)
            {
                await screen.ClosedAsync;
                await Game.ScreenManager.Settled();
                shown++;
            }

            if (!IsOnDeck || shown >= atMost)
                return false;
        }
        return true;
    }

    void NoteClosed(string closedScreenId)
    {
        _closedScreens++;
        _isBackFromChat = IsQueueEnded && closedScreenId == nameof(ChatScreen);
    }
}
