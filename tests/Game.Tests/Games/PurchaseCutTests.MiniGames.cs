using static Velvetine.Tests.MiniGameSteps;

namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> MiniGames =>
    [
        Claim("level of a MiniGame", _ => Report(Pairs, level: 0),
            () => StateOf(Pairs, 0) == LevelState.Completed, () => GemsGained / 5f),
        Claim("hatbox of a MiniGame", _ => Game.MiniGamesManager.ClaimMiniGameStreak(Puzzle),
            () => Game.MiniGamesManager.GetMiniGameStreakState(Puzzle) == StreakState.Claimed, () => GemsGained / 10f) with
        {
            Prepare = _ => WinLadder(Puzzle),
        },
    ];
}
