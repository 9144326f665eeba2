namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static ChatScreen Chat(TestGame game)
    {
        var isShipped = Game.GameBalance.Characters.GetCharInfoById("mei") is { IsPlayable: true };
        if (!isShipped) // in this language
            game.Restart(meanwhile: () => game.Server.PublishFolder(TestChat.Content));

        var chat = TestChat.Open(game, isShipped ? "mei" : "short");
        return chat.PlayUntil(() => chat.Answers.Any(answer => answer.IsPaid)).Screen;
    }
}
