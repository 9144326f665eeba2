namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> QuestsAndAchievements =>
    [
        AfterAKiss(Claim("quest", _ => Game.QuestsManager.ClaimQuestReward(Game.QuestsManager.RegularQuests[0]),
            () => Game.QuestsManager.RegularQuests[0].IsClaimed, () => GemsGained / 10f)),
        AfterAKiss(Claim("full quest card", _ => Game.QuestsManager.ClaimFinalReward(),
            () => Game.QuestsManager.FinalRewardData.isClaimed, () => GemsGained / 60f)),
        AfterAKiss(Claim("achievement", _ => Game.AchievementsManager.Claim(Game.AchievementsManager.Achievements[0]),
            () => Game.AchievementsManager.Achievements[0].Level == 1, () => GemsGained / 10f)),
    ];

    static Purchase AfterAKiss(Purchase claim) => claim with
    {
        Setup = () => new()
        {
            Sections = [
                QuestTests.Daily((QuestIds.SendBlowKiss, 1)), AchievementTests.Levels(("SendBlowKissAchievement", [1, 5])),
            ],
        },
        Prepare = _ => Game.ChatsManager.RegisterChatAction(ChatActionType.BlowKissSent),
    };
}
