namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static CutsceneScreen Cutscene(TestGame game)
    {
        game.Restart(meanwhile: () => game.Server.PublishFolder(TestChat.Content));
        var screen = TestDate.Replay(game, Game.GameBalance.Characters.GetCharInfoById("dated")!);
        new TestDate(game).Arrive().PlayToPaidAnswer();
        return screen;
    }
}
