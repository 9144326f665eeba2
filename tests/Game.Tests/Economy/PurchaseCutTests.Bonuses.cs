namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> Bonuses =>
    [
        Claim("daily bonus", _ => Game.RewardController.ClaimBonus(BonusType.Daily),
            () => Game.RewardController.IsRewardCollectedToday(BonusType.Daily),
            () => GemsGained / (float)Game.RewardController.GetBonus(BonusType.Daily).AmountOf(CurrencyType.Gems)) with
        {
            Prepare = game => game.Pass(Game.RewardController.GetDailyBonusReadyTime(BonusType.Daily) - Game.TimeManager.Now),
        },
    ];
}
