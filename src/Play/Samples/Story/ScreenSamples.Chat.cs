namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static ChatScreen Chat(TestGame game)
    {
        var chat = TestChat.Open(game);
        return chat.PlayUntil(() => chat.Answers.Any(answer => answer.IsPaid)).Screen;
    }

    static BlowKissScreen BlowKiss(TestGame game)
    {
        var chat = TestChat.Open(game).PlayUntil();
        Game.Player.FreeBlowAKissUsed = true;
        return new(new BlowKissController(chat.Screen));
    }

    static BlowAKissTutorPopup KissTutorial(TestGame game) => new(TestChat.Open(game).Character);
    static CharWentOfflinePopup WentOffline(TestGame game) => new(TestChat.Open(game).Character);
    static DialogRewardScreen LevelUp(TestGame game) => new(TestChat.Open(game).Character, LevelReward.Grant());
    static ChatStoryCompletedScreen StoryCompleted(TestGame game) => new(TestChat.Open(game).Character, () => { });
}
