namespace Velvetine;

static class Program
{
    static int Main(string[] arguments)
    {
        try
        {
            var options = LaunchOptions.Parse(arguments);
            using var launch = Launch.StartOrSummon(options);
            if (launch is null)
            {
                Console.WriteLine("Velvetine is already running, and has come to the front.");
                return 0;
            }

            using var summons = new Summons(options.DataFolder); // before the window, which may take its time
            using var window = Launch.OpenWindow();
            summons.Heard = window.ComeForward;
            Game.Platform.Links.Opener = DesktopLinks.OpenWithSystem;
            Game.Platform.Notifications.Desktop = window;
            window.Run(DatingGame.CreateScene);
            summons.Dispose(); // a start from here on waits for the folder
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
