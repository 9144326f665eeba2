namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static MatchScreen Match(TestGame _) => new(Game.GameBalance.Characters.GetCharInfoById("mei")!);

    static HotMatchScreen HotMatch(TestGame _) => new(Game.GameBalance.Characters.GetCharInfoById("zoe")!);

    static BlindMatchScreen BlindMatch(TestGame _) => new(Game.GameBalance.Characters.GetCharInfoById("noah")!);
}
