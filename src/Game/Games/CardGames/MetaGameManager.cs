namespace Velvetine;

public enum LuckyHandResult { Won, Lost, Left, Reset }

/// <summary>
/// A card game that climbs a ladder of levels and gathers a pile. Every move is decided and saved here at once;
/// the table only shows it afterwards, so a kill at any moment loses nothing and repeats nothing.
/// </summary>
public abstract partial class MetaGameManager(
    Storage storage, ITimeManager clock, MetaGame kind, MetaGameConfig config, MetaGameData data)
{
    public MetaGame Kind => kind;

    public bool IsEventEnabled => config.isEnabled && HasLevels;

    public bool IsGameInProgress => data.inProgress && HasLevels;

    public bool IsWon => IsGameInProgress && !HasOpenRound && GetProgress() >= GetTotalRoundsCount();

    /// <summary>Where games end with the event, none is begun after it.</summary>
    public bool CanPlay => IsGameInProgress || (HasLevels && (IsEventActual || DoGamesOutliveEvent));

    public bool IsInfoPopupShowed { get => data.isInfoPopupShowed; set => data.isInfoPopupShowed = value; }

    public int Round => data.currentRound;

    public int Level => data.currentLevel;

    public List<Reward> PossibleRewards => config.availableRewards.ToList().RemoveSwipesIfNeed();

    public Payout Pile => new(data.collectedRewards, BoosterUnits.Minutes);

    /// <summary>What a won game pays on top of the pile.</summary>
    public virtual Payout Bonus => Payout.None;

    /// <summary>A round is counted already, but its prize is not on the pile yet.</summary>
    public virtual bool HasOpenRound => false;

    protected Storage Storage => storage;

    /// <summary>The ladder may have become shorter since the game was saved.</summary>
    protected int LevelIndex => Math.Clamp(Level, 1, config.Ladder.Count) - 1;

    bool HasLevels => config.Ladder is not [];

    public int GetStartGamePrice() => config.sessionStartPrice;

    public int[] GetLevels() => [.. config.Ladder.Select(level => level.roundsCount)];

    public int GetTotalRoundsCount() => GetLevels().Sum();

    public int GetProgress() => IsGameInProgress ? GetLevels().Take(Level - 1).Sum() + Round : 0;

    public abstract MetaGameLobbyScreen ShowLobby();

    /// <summary>Opens the table on the game in progress, however far it has come.</summary>
    public void ContinueGame()
    {
        TryPromote();
        Game.ScreenManager.Show(CreateTable());
    }

    public bool TryStartGame()
    {
        using var together = storage.HoldSaves();
        if (IsGameInProgress || !CanPlay || !TrySpend(GetStartGamePrice()))
            return false;
        StartGame();
        return true;
    }

    /// <summary>Without a price, and in place of any game in progress.</summary>
    public void StartGame()
    {
        ResetProgress();
        data.inProgress = true;
        data.launchCount++;
        storage.Save();
        Game.AnalyticsController.SendEvent(kind.StartEvent);
    }

    /// <summary>Moves on to the next level once the rounds of this one are played.</summary>
    public bool TryPromote()
    {
        if (HasOpenRound || Level >= config.Ladder.Count || Round < config.Ladder[LevelIndex].roundsCount)
            return false;
        data.currentRound = 0;
        data.currentLevel++;
        return true;
    }

    public Payout ClaimWin() => IsWon ? PayOut(Pile.Plus(Bonus), LuckyHandResult.Won) : Payout.None;

    protected abstract MetaGameTableScreen CreateTable();

    protected void SetPile(Payout pile) => data.collectedRewards = [.. pile.Rewards];

    protected void AddNewReward(Reward reward) => SetPile(Pile.Plus(new(reward, BoosterUnits.Minutes)));

    protected Payout PayOut(Payout prize, LuckyHandResult result) => prize.Grant(kind.Source, mark: () => EndGame(result));

    protected void EndGame(LuckyHandResult result)
    {
        SendFinishGameAnalytics(result);
        ResetProgress();
        storage.Save();
    }

    protected virtual void ResetProgress()
    {
        data.inProgress = false;
        data.collectedRewards = null;
        data.currentRound = 0;
        data.currentLevel = 1;
        data.isRoundPayed = false;
    }

    protected void SendFinishGameAnalytics(LuckyHandResult result, params EventParameter[] more) =>
        Game.AnalyticsController.SendEvent(
            kind.FinishEvent, [.. DescribePlace(), (ParameterNames.LuckyHandResult, $"{result}"), .. more]);

    EventParameter[] DescribePlace() => [(ParameterNames.Round, Round), (ParameterNames.Level, Level)];
}
