namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static MatchScreen Match(TestGame _) => new(Cast.Character("mei"));

    static HotMatchScreen HotMatch(TestGame _) => new(Cast.Character("zoe"));

    static BlindMatchScreen BlindMatch(TestGame _) => new(Cast.Character("noah"));
}
