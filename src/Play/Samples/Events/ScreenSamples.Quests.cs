namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static ActivitiesScreen Activities(TestGame _)
    {
        var quests = Game.QuestsManager;
        foreach (var (id, times) in new[] { (QuestIds.LikeProfiles, 5), (QuestIds.SendEmoji, 2), (QuestIds.SendMessage, 2) })
        {
            for (var i = 0; i < times; i++)
                quests.IncreaseCounter(id);
        }
        return new ActivitiesScreen().With(hub => hub.OpenQuests());
    }
}
