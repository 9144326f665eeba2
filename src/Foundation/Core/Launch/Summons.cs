using System.IO.Pipes;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Velvetine;

/// <summary>How a second start asks the game that already uses the data folder to come to the front.</summary>
public sealed partial class Summons : IDisposable
{
    const int KnockMilliseconds = 100, AnswerMilliseconds = 5000;
    const int AnyProcess = -1;
    const int PipeIsClosing = unchecked((int)0x800700E8); // as Windows reports it
    const PipeOptions Options = PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly;

    readonly CancellationTokenSource _end = new();

    public Summons(string dataFolder) => Task.Run(() => Listen(NameFor(dataFolder), _end.Token));

    /// <summary>Called on a worker. The caller is answered when the task ends, which that of a closing game never does.</summary>
    public Func<Task>? Heard { get; set; }

    /// <summary>False when nobody in that folder has a window to show, or is about to.</summary>
    public static bool Send(string dataFolder)
    {
        try
        {
            if (OperatingSystem.IsWindows())
                AllowSetForegroundWindow(AnyProcess);
            using var pipe = new NamedPipeClientStream(".", NameFor(dataFolder), PipeDirection.InOut, Options);
            using var patience = new CancellationTokenSource(AnswerMilliseconds);
            pipe.Connect(KnockMilliseconds);
            return pipe.ReadAsync(new byte[1], patience.Token).AsTask().GetAwaiter().GetResult() > 0;
        }
        catch (Exception e)
            when (e is IOException or TimeoutException or OperationCanceledException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public void Dispose() => _end.Cancel();

    async Task Listen(string name, CancellationToken end)
    {
        try
        {
            using var pipe = new NamedPipeServerStream(
                name, PipeDirection.InOut, maxNumberOfServerInstances: 1, PipeTransmissionMode.Byte, Options);
            while (true)
            {
                await pipe.WaitForConnectionAsync(end);
                await Answer(pipe, end);
                pipe.Disconnect(); // a new pipe would lose whoever knocks just then
            }
        }
        catch (OperationCanceledException) { }
        catch (IOException e) when (e.HResult == PipeIsClosing) // a caller hung up before the first wait
        {
            await Listen(name, end);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"A second start can't bring this game to the front: {e.Message}");
        }
    }

    async Task Answer(NamedPipeServerStream pipe, CancellationToken end)
    {
        try
        {
            if (Heard is { } comeForward)
                await comeForward().WaitAsync(end);
            await pipe.WriteAsync(new byte[1], end);
            await pipe.ReadAsync(new byte[1], end); // until the caller, who checks whose pipe it is, has hung up
        }
        catch (IOException) { } // the caller hung up before the answer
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
