namespace Velvetine.Play;

/// <summary>What is drawn of a play: the pictures that it asks for, a real window, or every frame, unseen and timed.</summary>
enum Sight { Pictures, Window, TimedFrames }

/// <summary>The command line of the script player: its own options, the script, and the game's options.</summary>
sealed record PlayOptions(string Script, Sight Sight, bool KeepsData, LaunchOptions Launch)
{
    public const string Usage = "Play [--data DIR] [--server URL] [--seed N] [--window] FILE   (FILE may be - for the keyboard)";

    public static PlayOptions Parse(string[] arguments)
    {
        if (arguments.Where(argument => argument != "--window").ToArray() is not [.. var launch, var script]
            || script.StartsWith("--") || launch.Length % 2 != 0)
            throw new LaunchException($"Usage: {Usage}");

        var sight = arguments.Contains("--window") ? Sight.Window : Sight.Pictures;
        return new(script, sight, launch.Contains("--data"), LaunchOptions.Parse(launch));
    }
}
