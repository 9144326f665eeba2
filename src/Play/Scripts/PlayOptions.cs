namespace Velvetine.Play;

/// <summary>The command line of the script player: its own options, the script, and the game's options.</summary>
sealed record PlayOptions(string Script, bool InWindow, bool KeepsData, LaunchOptions Launch)
{
    public const string Usage = "Play [--data DIR] [--server URL] [--seed N] [--window] FILE   (FILE may be - for the keyboard)";

    public static PlayOptions Parse(string[] arguments)
    {
        if (arguments.Where(argument => argument != "--window").ToArray() is not [.. var launch, var script]
            || script.StartsWith("--") || launch.Length % 2 != 0)
            throw new LaunchException($"Usage: {Usage}");

        return new(script, arguments.Contains("--window"), launch.Contains("--data"), LaunchOptions.Parse(launch));
    }
}
