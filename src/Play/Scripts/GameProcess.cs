using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Velvetine.Play;

/// <summary>What a game's process is told first.</summary>
sealed record Briefing(LaunchOptions Launch, Sight Sight, DateTime UtcNow);

/// <summary>What it answers to each step: the time on its device, and what went wrong, if anything.</summary>
sealed record StepResult(DateTime UtcNow, string Output, string? Failure, Frame[] Frames);

/// <summary>What a drawn frame has cost, and which screen was on top.</summary>
public readonly record struct Frame(double Milliseconds, string Screen);

/// <summary>The game in a process of its own, which takes steps and gives results as lines of JSON.</summary>
sealed class GameProcess : IDisposable
{
    public const string Option = "--as-game";

    /// <summary>Tells results from whatever else the game prints.</summary>
    public const string ResultMark = "\u001E";

    /// <summary>Marks the time on the game's device, sent while it waits for transfers: it asks which of them need no waiting.</summary>
    public const string ClockMark = "\u001F";

    static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);

    readonly Process _process;
    readonly Func<DateTime, int> _delayedReplies;

    /// <param name="delayedReplies">How many replies the studio holds back at that time.</param>
    public GameProcess(Briefing briefing, Func<DateTime, int> delayedReplies)
    {
        _delayedReplies = delayedReplies;
        var command = Command();
        _process = Process.Start(new ProcessStartInfo(command[0], [.. command[1..], Option])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            StandardOutputEncoding = Encoding.UTF8,
        })!;
        Send(briefing);
    }

    public async Task<StepResult> Play(string[] step)
    {
        Send(step);
        var time = Patience + TimeSpan.FromSeconds(step is ["wait", var span] ? Step.Seconds(span) ?? 0 : 0);
        return await WithinTime(ReadResult(), time) ?? throw new StepException($"the game ended with status {await Status()}");
    }

    /// <summary>The end of its input makes the game close its window, as a player would.</summary>
    public async Task Close()
    {
        _process.StandardInput.Close();
        if (await WithinTime(ReadResult(), Patience) is { Failure: { } failure })
            throw new StepException(failure);
        if (await Status() is not 0 and var status)
            throw new StepException($"the game ended with status {status}");
    }

    /// <summary>Ends the game without warning, if it still runs.</summary>
    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }

    /// <summary>This program on the runtime that runs it now. A self-contained build has only its own launcher.</summary>
    static string[] Command()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "Velvetine.Play");
        var extension = OperatingSystem.IsWindows() ? ".exe" : "";
        var dotnet = Path.GetFullPath($"../../../dotnet{extension}", RuntimeEnvironment.GetRuntimeDirectory());
        return File.Exists(dotnet) ? [dotnet, $"{program}.dll"] : [program + extension];
    }

    void Send(object message)
    {
        try
        {
            _process.StandardInput.WriteLine(JsonSerializer.Serialize(message));
        }
        catch (IOException)
        {
            // The game has ended; reading its result will say so, with the status.
        }
    }

    async Task<StepResult?> ReadResult()
    {
        while (await _process.StandardOutput.ReadLineAsync() is { } line)
        {
            if (line.Split(ResultMark) is [_, var result])
                return JsonSerializer.Deserialize<StepResult>(result);
            if (line.Split(ClockMark) is [_, var time])
                Send(_delayedReplies(JsonSerializer.Deserialize<DateTime>(time)));
            else
                Console.WriteLine(line);
        }
        return null;
    }

    async Task<int> Status() =>
        await Task.Run(() => _process.WaitForExit(Patience)) ? _process.ExitCode : throw new StepException("the game hangs");

    static async Task<T> WithinTime<T>(Task<T> task, TimeSpan time) =>
        await Task.WhenAny(task, Task.Delay(time)) == task ? await task : throw new StepException("the game hangs");
}
