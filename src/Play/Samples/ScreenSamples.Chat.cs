namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static ChatScreen Chat(TestGame game)
    {
        var chat = TestChat.Open(game);
        return chat.PlayUntil(() => chat.Answers.Any(answer => answer.IsPaid)).Screen;
    }
}
