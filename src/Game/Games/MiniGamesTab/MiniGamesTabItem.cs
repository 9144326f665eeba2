namespace Velvetine;

/// <summary>One game's day: its ladder, its prize, and the buttons to go on or to try again.</summary>
public sealed class MiniGamesTabItem : Column
{
    public const float PageHeight = 1460;
    const float ButtonsHeight = 144, CellGap = 12, CellWidth = 128, NarrowCellWidth = 112;
    const int MaxCells = 7, MaxCellsBesideWords = 4;

    readonly string _gameId;
    readonly MiniGameSettings _settings;
    readonly LocalizedTimer _resetTimer;
    readonly Node _crown;
    readonly Row _ladder, _buttons;

    public MiniGamesTabItem(string gameId)
    {
        Name = _gameId = gameId;
        _settings = Manager.Settings.Get(gameId);
        _crown = Ui.Plate(Tone.Butter, Ui.Icon(Icons.Crown, 44), 12, Look.TagCorner);
        var timeLeft = Ui.Label();
        _resetTimer = new(timeLeft);
        Spacing = Look.Gap;
        Padding = (Look.Margin, 0);
        Children = [
            Ui.Plate(Tone.Paper, Ui.Column(0, [
                Cover(timeLeft).Grow(),
                Ui.Column(40, [Heading(), _ladder = Ui.Row(CellGap, [])]).Padded((Look.Margin, 36)),
            ]), corner: Look.CardCorner).Grow(),
            new MiniGameStreakPanel(gameId),
            _buttons = Ui.Row(Look.Gap, []).Sized(height: ButtonsHeight),
        ];
    }

    static MiniGamesManager Manager => Game.MiniGamesManager;

    bool IsVideoReady => Game.AdManager.IsPlacementReadyAndAvailable(_settings.adPlacementId);

    public void Refresh()
    {
        Manager.ProcessMiniGameLevelsStates(_gameId);
        _resetTimer.Launch(() => Manager.GetTimeToReset(_gameId), Refresh);
        _crown.IsActive = MiniGamesManager.HasVipSubscription;
        RefreshAttempts();
        RefreshButtons();
    }

    protected override void OnEnable() => Game.BenefitsManager.OnBenefitsChanged += Refresh;

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= Refresh;

    static PlateButton InfoButton(bool hasWords)
    {
        var button = Ui.QuietButton("minigames_more_rounds", OfferMoreRounds).WithIcon(Icons.Info);
        return hasWords ? button.Medium().Sized(height: ButtonsHeight) : button.AsIcon(104, Look.TabCorner);
    }

    static void OfferMoreRounds() =>
        Game.ScreenManager.Show(new VipPopup("minigames_more_rounds", "minigames_more_rounds_desc1"));

    Node Cover(Text timeLeft)
    {
        var cover = _settings.CreateCover();
        cover.Corners = new(Look.CardCorner, Look.CardCorner);
        cover.IsCached = true;
        var countdown = Ui.Row(10, [Ui.Icon(Icons.Clock, 38), Ui.Label("minigames_new_in"), timeLeft]);
        return Ui.Stack([
            cover,
            Ui.Plate(Tone.Night, countdown, (22, 0), Look.TagCorner).Sized(height: 64).Pin(Align.TopLeft, 28, 28),
        ]).Sized(height: 680);
    }

    Row Heading() => Ui.Row(Look.Gap, [
        Ui.Column(0, [
            Ui.Row(Look.Gap, [Ui.Title(_settings.gameNameLocalizationKey).OneLine(), _crown]),
            Ui.Body(_settings.jokeLocalizationKey).Soft().OneLine(),
        ]).Grow(),
        Ui.IconButton(Icons.Question, () => Manager.ShowTutorial(_gameId)).AsIcon(96, Look.TabCorner),
    ]);

    void RefreshAttempts()
    {
        var data = Manager.GetMiniGameData(_gameId);
        var count = Math.Min(MaxCells, Manager.GetLevelsCount(_gameId));
        var cells = Enumerable.Range(0, count).Select(level => new MiniGameAttemptCell(level + 1, data.StateOf(level),
            isAvailableToPlay: level == 0 || data.StateOf(level - 1) != LevelState.None));
        _ladder.Children = [.. cells.Select(cell => cell.Sized(count < MaxCells ? CellWidth : NarrowCellWidth, ButtonsHeight))];
        if (!MiniGamesManager.HasVipSubscription)
            _ladder.Holding(Ui.Spring(), InfoButton(hasWords: count <= MaxCellsBesideWords));
    }

    void RefreshButtons()
    {
        var hasPlayed = Manager.GetMiniGameData(_gameId).StateOf(0) != LevelState.None;
        _buttons.Children = [];
        if (Manager.TryGetLevelIndexByState(_gameId, LevelState.Failed, out var failed))
            _buttons.Add(new Redrawn<bool>(() => IsVideoReady, isForVideo => RepeatButton(failed, isForVideo)).Grow());
        if (Manager.TryGetLevelIndexByState(_gameId, LevelState.None, out var next))
            _buttons.Add(Ui.Button(hasPlayed ? "btn_continue" : "minigames_play", () => LaunchGame(next)).Grow());
        if (_buttons.Children is [])
            _buttons.Add(GameButtons.Notice([Ui.Heading("minigames_all_done").Soft()]).Sized(height: ButtonsHeight).Grow());
    }

    PlateButton RepeatButton(int level, bool isForVideo) => isForVideo
        ? Ui.VideoButton("minigames_repeat", () => RepeatAfterVideo(level).Forget())
        : Ui.QuietButton("minigames_repeat", () => LaunchGame(level));

    void LaunchGame(int level) => Manager.LaunchMiniGame(_gameId, level).Forget();

    /// <summary>A video that fails is not the player's fault; one that is broken off is.</summary>
    async Task RepeatAfterVideo(int level)
    {
        Manager.SetLastPlayedDate(_gameId);
        var result = await Game.AdManager.ShowRewardedVideo(_settings.adPlacementId);
        if (result is AdvertisementResult.Success or AdvertisementResult.Failure or AdvertisementResult.NotAvailable)
            await Manager.LaunchMiniGame(_gameId, level, updateLastPlayedDate: false);
    }
}
