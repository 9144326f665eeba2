namespace Velvetine;

// One game at a time: from its launch, through the reports of its screen, to the screen that tells how it went.
public sealed partial class MiniGamesManager
{
    const string CharacterUsageReference = "MiniGamesManager.CharacterUsageRef";

    List<CharacterInfo> _charactersInfoList = [];
    bool _isMiniGameInProgress;
    Payout? _stakes;

    /// <summary>Ends when the game is on the screen. A game's first launch waits for its tutorial.</summary>
    public async Task LaunchMiniGame(string gameId, int levelIndex, bool updateLastPlayedDate = true)
    {
        if (_isMiniGameInProgress)
        {
            Tessel.LogError($"Can't launch level {levelIndex} of {gameId} while another mini game is in progress", LogChannel);
            return;
        }
        if (GetMiniGameData(gameId).StateOf(levelIndex) == LevelState.Completed)
            return;

        _isMiniGameInProgress = true;
        if (updateLastPlayedDate)
            SetLastPlayedDate(gameId);
        if (!GetMiniGameData(gameId).isTutorialViewed)
            await ShowTutorial(gameId).ClosedAsync;

        try
        {
            var pictures = await LoadRequiredCharacters(gameId, levelIndex);
            _cancellationToken.ThrowIfCancellationRequested();
            _stakes = GetProcessedLevelReward(gameId, levelIndex);
            ((BaseMiniGameScreen)_screens.CreateScreen(gameId)).Setup(Settings.Get(gameId), levelIndex, pictures);
        }
        catch (Exception exception) when (!_cancellationToken.IsCancellationRequested)
        {
            Tessel.LogError($"Can't launch mini game <{gameId}>: {exception.Message}", LogChannel);
            ReleaseGame();
            await ContentLoaderErrorHandler.HandleExceptionPopup(exception);
            _isMiniGameInProgress = false;
        }
        catch (Exception)
        {
            // The whole game is closing.
        }
    }

    public MiniGameTutorialPopup ShowTutorial(string gameId)
    {
        var settings = Settings.Get(gameId);
        var popup = (MiniGameTutorialPopup)Game.ScreenManager.CreateScreen(
            settings.useCustomTutorialPopup ? settings.customTutorialPopupId : nameof(MiniGameTutorialPopup));
        popup.Setup(settings);
        GetMiniGameData(gameId).isTutorialViewed = true;
        return popup;
    }

    public void NotifyMiniGameStarted(string gameId, int levelIndex)
    {
        if (!_isMiniGameInProgress)
        {
            Tessel.LogError($"Level {levelIndex} of {gameId} reports its start, but no mini game is in progress", LogChannel);
            return;
        }
        GetMiniGameData(gameId).SetState(levelIndex, LevelState.Started);
        _storage.Save();
    }

    /// <summary>The result, its reward and all that counts it reach the disk in one write.</summary>
    public void NotifyMiniGameEnded(string gameId, int levelIndex, MiniGameState gameState)
    {
        using var hold = _storage.HoldSaves();
        var data = GetMiniGameData(gameId);
        _isMiniGameInProgress = false;
        if (gameState == MiniGameState.Won)
        {
            OnAnyMiniGameWon.RaiseGuarded();
            GetStakes(gameId, levelIndex).Grant(gameId);
            data.SetState(levelIndex, LevelState.Completed);
        }
        else if (gameState != MiniGameState.None)
        {
            data.SetState(levelIndex, LevelState.Failed);
        }

        // A level that ran past midnight pays, but belongs to yesterday's ladder.
        data.TurnTo(_clock.Today);
        SaveAndSynchronize();
        OnMiniGameEnded.RaiseGuarded(gameId, gameState);
    }

    /// <summary>A game that never started has none.</summary>
    public void ShowEndGameScreen(string gameId, int levelIndex, MiniGameState gameState)
    {
        if (gameState == MiniGameState.None)
            return;

        Game.AnalyticsController.SendEvent(EventNames.MinigameSession,
            (ParameterNames.GameType, gameId),
            (ParameterNames.LevelNumber, levelIndex + 1),
            (ParameterNames.GameResult, gameState.ToString()),
            (ParameterNames.UserType, UserType));
        var reward = GetStakes(gameId, levelIndex);
        Game.ScreenManager.Show(new MiniGameEndScreen(Settings.Get(gameId), reward, isVictory: gameState == MiniGameState.Won));
    }

    /// <summary>Lets go of the pictures and the stakes, once the game's screen has gone.</summary>
    public void ReleaseGame()
    {
        _charactersInfoList.ForEach(character => character.Unload(CharacterUsageReference));
        _charactersInfoList = [];
        _stakes = null;
    }

    /// <summary>What the board has promised, even if a VIP's time has run out since and the ladder is another.</summary>
    Payout GetStakes(string gameId, int levelIndex) => _stakes ?? GetProcessedLevelReward(gameId, levelIndex);

    async Task<Sprite[]> LoadRequiredCharacters(string gameId, int levelIndex)
    {
        var count = Configs.Get(gameId).GetCharactersCountToLoad(HasVipSubscription, levelIndex);
        var usesPortraits = Settings.Get(gameId).usesPortraits;
        _charactersInfoList = _imagesManager.GetRandomUniqueCharacters(count);

        var blocker = Game.UIBlocker;
        blocker.Block(this);
        try
        {
            return await Task.WhenAll(_charactersInfoList.Select(character => LoadPicture(character, usesPortraits)));
        }
        finally
        {
            blocker.Unblock(this);
        }
    }

    static async Task<Sprite> LoadPicture(CharacterInfo character, bool isPortrait)
    {
        await character.LoadIcons(CharacterUsageReference, throwException: true, withAvatar: isPortrait);
        return (isPortrait ? character.Avatar : character.Icon)
            ?? throw new InvalidDataException($"Character <{character.Id}> has no picture");
    }
}
