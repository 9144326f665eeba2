namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static CutsceneScreen Cutscene(TestGame game)
    {
        game.Restart(meanwhile: () => game.Server.PublishFolder(TestChat.Content));
        var screen = TestDate.Replay(game, Cast.Character("dated"));
        new TestDate(game).Arrive().PlayToPaidAnswer();
        return screen;
    }
}
