using System.IO.Pipes;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Velvetine;

/// <summary>How a second start asks the game that already uses the data folder to come to the front.</summary>
public sealed partial class Summons : IDisposable
{
    const int PatienceMilliseconds = 300;
    const int AnyProcess = -1;
    const int PipeIsClosing = unchecked((int)0x800700E8); // as Windows reports it

    readonly CancellationTokenSource _end = new();

    public Summons(string dataFolder) => Task.Run(() => Listen(NameFor(dataFolder), _end.Token));

    /// <summary>Raised on a worker.</summary>
    public event Action? Heard;

    /// <summary>False when nobody in that folder has a window to show, or is about to.</summary>
    public static bool Send(string dataFolder)
    {
        try
        {
            if (OperatingSystem.IsWindows())
                AllowSetForegroundWindow(AnyProcess);
            using var pipe = new NamedPipeClientStream(".", NameFor(dataFolder), PipeDirection.Out, PipeOptions.CurrentUserOnly);
            pipe.Connect(PatienceMilliseconds);
            return true;
        }
        catch (Exception e) when (e is IOException or TimeoutException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public void Dispose() => _end.Cancel();

    async Task Listen(string name, CancellationToken end)
    {
        try
        {
            using var pipe = new NamedPipeServerStream(name, PipeDirection.In, maxNumberOfServerInstances: 1,
                PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            while (true)
            {
                await pipe.WaitForConnectionAsync(end);
                Heard?.Invoke();
                await pipe.ReadAsync(new byte[1], end); // until the caller, who checks whose pipe it is, has hung up
                pipe.Disconnect(); // a new pipe would lose whoever knocks just then
            }
        }
        catch (OperationCanceledException) { }
        catch (IOException e) when (e.HResult == PipeIsClosing) // a caller hung up before the first wait
        {
            Heard?.Invoke();
            await Listen(name, end);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"A second start can't bring this game to the front: {e.Message}");
        }
    }

    // Some systems allow a pipe only a short name.
    static string NameFor(string dataFolder)
    {
        var path = Path.TrimEndingDirectorySeparator(Path.GetFullPath(dataFolder));
        return $"velvetine-{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(path)))[..16]}";
    }

    /// <summary>Windows lets only the program that the player has just started bring a window to the front.</summary>
    [LibraryImport("user32")]
    private static partial int AllowSetForegroundWindow(int process);
}
