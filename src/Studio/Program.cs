using System.Net.Sockets;
using System.Runtime.InteropServices;
using static System.Environment;

namespace Velvetine.Studio;

/// <summary>Runs the server by itself, or only checks the content.</summary>
static class Program
{
    const string Usage = "Options: [--check] [--port N] [--data DIR] [--content DIR]... [--switches]";

    static async Task<int> Main(string[] args)
    {
        try
        {
            var options = Parse(new(args.Where(arg => arg != "--check")));
            return args.Contains("--check") ? Check(options) : await Serve(options);
        }
        catch (Exception e) when (e is ArgumentException or SocketException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The studio can't start: {e.Message}");
            return 2;
        }
    }

    static StudioOptions Parse(Queue<string> args)
    {
        var home = GetFolderPath(SpecialFolder.LocalApplicationData, SpecialFolderOption.DoNotVerify);
        var options = new StudioOptions { Port = 7410, DataFolder = Path.Combine(home, "VelvetineStudio") };
        while (args.TryDequeue(out var option))
        {
            options = option switch
            {
                "--switches" => options with { WithSwitches = true },
                "--port" when args.TryDequeue(out var n) && ushort.TryParse(n, out var port) => options with { Port = port },
                "--data" when args.TryDequeue(out var folder) => options with { DataFolder = folder },
                "--content" when args.TryDequeue(out var folder) =>
                    options with { ContentFolders = [.. options.ContentFolders, folder] },
                _ => throw new ArgumentException($"{option} is not understood. {Usage}"),
            };
        }
        return options;
    }

    static int Check(StudioOptions options)
    {
        var catalog = ContentCatalog.Read(options.ContentFolders);
        foreach (var problem in catalog.Problems)
            Console.WriteLine(problem);
        Console.WriteLine($"{catalog.Bundles.Count} bundles, {catalog.Problems.Count} problems");
        return catalog.Problems.Count == 0 ? 0 : 1;
    }

    static async Task<int> Serve(StudioOptions options)
    {
        var stopped = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        void Stop(PosixSignalContext signal) => signal.Cancel = stopped.TrySetResult();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);

        PrivateFolder.Create(options.DataFolder!);
        using var server = StudioServer.Start(options);
        Console.WriteLine($"The studio listens on {server.Address} and keeps its players in {options.DataFolder}");
        await stopped.Task;
        return 0;
    }
}
