namespace Velvetine.Play;

/// <summary>What is drawn of a play: the pictures that it asks for, a real window, or every frame, unseen and timed.</summary>
enum Sight { Pictures, Window, TimedFrames }

/// <summary>The command line of the script player: its own options, the script, and the game's options.</summary>
/// <param name="Script">Null for a tester who plays by hand.</param>
sealed record PlayOptions(string? Script, Sight Sight, bool KeepsData, LaunchOptions Launch)
{
    public const string Usage = "Play [--data DIR] [--server URL] [--seed N] [--window] [--cheats] [--choose-server] FILE"
        + "   (FILE may be - for the keyboard; with --cheats it may be left out)";

    const string Window = "--window", Cheats = "--cheats", ChooseServer = "--choose-server";

    public static PlayOptions Parse(string[] arguments)
    {
        string[] rest = [.. arguments.Where(argument => argument is not (Window or Cheats or ChooseServer))];
        var script = rest.Length % 2 == 1 ? rest[^1] : null;
        var debug = SwitchesOf(arguments);
        if (script?.StartsWith("--") ?? debug == SwitchesOf([]))
            throw new LaunchException($"Usage: {Usage}");

        var launch = LaunchOptions.Parse(script is null ? rest : rest[..^1]) with { Debug = debug };
        return new(script, arguments.Contains(Window) ? Sight.Window : Sight.Pictures, rest.Contains("--data"), launch);
    }

    public static DebugSwitches SwitchesOf(string[] words) =>
        new(words.Contains(Cheats), words.Contains(ChooseServer), ChoosesOutcomes: true);
}
