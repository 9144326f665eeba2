namespace Velvetine.Play;

/// <summary>The game in a window, to be played by hand.</summary>
static class DeveloperWindow
{
    /// <param name="keepsData">Off, the game gets a throw-away folder in place of the one in the options.</param>
    public static void Run(LaunchOptions options, bool keepsData, Func<Node> scene)
    {
        var folder = keepsData ? null : Directory.CreateTempSubdirectory("velvetine-");
        try
        {
            using var launch = new Launch(options with { DataFolder = folder?.FullName ?? options.DataFolder });
            using var window = Launch.OpenWindow();
            window.Run(scene);
        }
        finally
        {
            folder?.Delete(recursive: true);
        }
    }
}
