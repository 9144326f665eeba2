namespace Velvetine;

/// <summary>A booth with a board, a timer and what is played for. It reports to the manager exactly one end.</summary>
public abstract class BaseMiniGameScreen : BaseScreen, IHasMusic
{
    readonly TextLocalizer _name;
    readonly PlateButton _leave;
    readonly Node _scene;
    readonly MiniGameRewardPanel _rewardPanel;
    MiniGameState _state;
    bool _isEndReported;

    /// <param name="leaveButton">Makes the button that gives the game up.</param>
    protected BaseMiniGameScreen(Func<Action, PlateButton> leaveButton)
    {
        _rewardPanel = new(isLow: true);
        var stakes = Ui.Row(Look.Gap, [Ui.Strong("minigames_playing_for").Soft().OneLine().Grow(), _rewardPanel]);
        Children = [
            new Shape(Look.Night),
            GameArt.Booth([
                _scene = new Node(),
                Timer.DockTop(1716, 48),
                Ui.Plate(Tone.Seat, stakes, (40, 0, 18, 0)).Sized(height: 144).DockTop(1824, Look.Margin),
            ]),
            Ui.Row(28, [_leave = leaveButton(Leave).Paying(), _name = Ui.Title().OneLine()]).InLeftCorner().Sized(780, 104),
        ];
        OnClose += Release;
    }

    public override Moment Moment => Moment.Playing;

    public BackgroundMusicType Music => BackgroundMusicType.Games;

    public abstract string MiniGameId { get; }

    public int LevelIndex { get; private set; }

    protected MiniGameTimer Timer { get; } = new();

    static MiniGamesManager Manager => Game.MiniGamesManager;

    public void Setup(MiniGameSettings settings, int levelIndex, IReadOnlyList<Sprite> pictures)
    {
        LevelIndex = levelIndex;
        _name.Localize(settings.gameNameLocalizationKey);
        _rewardPanel.SetReward(Manager.GetProcessedLevelReward(MiniGameId, levelIndex), isAvailable: true);
        _scene.Children = [GameArt.Piece(settings.inMiniGameBackground).At(0, 0), SetUpBoard(pictures)];
    }

    // Whatever comes over the board, such as the thanks for a late payment, takes none of the player's time.
    public override void Sleep(bool stayVisible)
    {
        base.Sleep(stayVisible);
        Timer.Pause();
    }

    public override void WakeUp()
    {
        base.WakeUp();
        Timer.Resume();
    }

    /// <summary>Builds the level's board, sets the <see cref="Timer"/> and connects the two.</summary>
    protected abstract Node SetUpBoard(IReadOnlyList<Sprite> pictures);

    protected void FollowBoard(MiniGameState state)
    {
        _state = state;
        if (state == MiniGameState.Started)
        {
            Manager.NotifyMiniGameStarted(MiniGameId, LevelIndex);
            Timer.Launch();
            if (IsSleeping)
                Timer.Pause();
            return;
        }
        _leave.Interactable = false;
        ReportEnd();
    }

    /// <summary>Gives way to the screen that tells how it went. To leave a running game is to lose it.</summary>
    protected void Leave()
    {
        ReportEnd();
        Manager.ShowEndGameScreen(MiniGameId, LevelIndex, _state);
        CloseScreen();
    }

    void ReportEnd()
    {
        if (_isEndReported)
            return;
        _isEndReported = true;
        Timer.Stop();
        Manager.NotifyMiniGameEnded(MiniGameId, LevelIndex, _state);
    }

    void Release()
    {
        ReportEnd();
        Manager.ReleaseGame();
    }
}
