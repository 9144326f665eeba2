namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static MiniGamesManager MiniGames => Game.MiniGamesManager;

    static MatchingPairsScreen MatchingPairs(TestGame game) => Launch<MatchingPairsScreen>(game, MiniGamesIds.MatchingPairs, 3);

    static SlidePuzzleScreen SlidePuzzle(TestGame game) => Launch<SlidePuzzleScreen>(game, MiniGamesIds.SlidePuzzle, 2);

    static MiniGameTutorialPopup MiniGameTutorial(TestGame _) => MiniGames.ShowTutorial(MiniGamesIds.MatchingPairs);

    static SlidePuzzleMiniGameTutorialPopup SlidePuzzleTutorial(TestGame _) =>
        (SlidePuzzleMiniGameTutorialPopup)MiniGames.ShowTutorial(MiniGamesIds.SlidePuzzle);

    static MiniGameGiftStreakPopup MiniGameStreak(TestGame _) => new(MiniGamesIds.MatchingPairs);

    static MiniGameEndScreen MiniGameEnd(TestGame _) => new(MiniGames.Settings.Get(MiniGamesIds.SlidePuzzle),
        MiniGames.GetProcessedLevelReward(MiniGamesIds.SlidePuzzle, 2), isVictory: false);

    static T Launch<T>(TestGame game, string gameId, int levelIndex) where T : BaseMiniGameScreen
    {
        MiniGames.GetMiniGameData(gameId).isTutorialViewed = true;
        game.Await(MiniGames.LaunchMiniGame(gameId, levelIndex));
        return game.Expect<T>();
    }
}
