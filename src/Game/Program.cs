namespace Velvetine;

static class Program
{
    static int Main(string[] arguments)
    {
        try
        {
            using var launch = new Launch(LaunchOptions.Parse(arguments));
            using var window = Launch.OpenWindow();
            Game.Platform.Links.UsesSystemOpener = true;
            Game.Platform.Notifications.Desktop = window;
            window.Run(Game.CreateScene);
            return 0;
        }
        catch (Exception e) when (e is LaunchException or WindowException)
        {
            Report($"Velvetine can't start. {e.Message}");
            return 1;
        }
    }

    static void Report(string failure)
    {
        Console.Error.WriteLine(failure);
        if (OperatingSystem.IsWindows()) // where a windowed program has no terminal
            Window.ShowError("Velvetine", failure);
    }
}
