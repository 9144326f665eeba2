using Velvetine.Studio;

namespace Velvetine.Play;

/// <summary>Plays a script: keeps the studio running, starts and ends the game's process, and hands it the other steps.</summary>
public sealed class Director : IDisposable
{
    readonly HttpClient _http = new(new SocketsHttpHandler { UseProxy = false });
    readonly List<string[]> _allowances = [];
    readonly List<Frame> _frames = [];
    readonly PlayOptions _options;
    readonly StudioServer? _server;
    LaunchOptions _launch;
    GameProcess? _game;

    /// <summary>How far the game's clock, and with it the studio's, is from the machine's.</summary>
    TimeSpan _ahead;

    internal Director(PlayOptions options)
    {
        _options = options;
        if (!options.KeepsData && options.Launch.ServerUrl == null) // a fresh game meets the same events whenever it is played
            _ahead = HeadlessHost.DefaultStart - DateTime.UtcNow;

        var data = options.KeepsData ? options.Launch.DataFolder : Directory.CreateTempSubdirectory("velvetine-").FullName;
        var studio = new StudioOptions { DataFolder = Path.Combine(data, "studio"), WithSwitches = true, Clock = () => Now };
        _server = options.Launch.ServerUrl == null ? StudioServer.Start(studio) : null;
        _launch = options.Launch with { DataFolder = data, ServerUrl = _server?.Address ?? options.Launch.ServerUrl };
    }

    DateTime Now => DateTime.UtcNow + _ahead;

    /// <summary>Plays a script without a window, but draws every frame as a window would.</summary>
    public static IReadOnlyList<Frame> TimeFrames(string script)
    {
        using var director = new Director(PlayOptions.Parse(["--seed", "1", script]) with { Sight = Sight.TimedFrames });
        return director.Play(script).GetAwaiter().GetResult()
            ? director._frames
            : throw new PlayException($"{script} has failed");
    }

    /// <summary>False when a step failed.</summary>
    public async Task<bool> Play(string script) => await PlayScript(script) && await Attempt($"{script}: at the end", CloseGame);

    public void Dispose()
    {
        _game?.Dispose();
        _server?.Dispose();
        if (!_options.KeepsData)
            Directory.Delete(_launch.DataFolder, recursive: true);
    }

    /// <summary>Steps from the keyboard go on after a failure, those of a file don't.</summary>
    async Task<bool> PlayScript(string path)
    {
        var isTyped = path == "-";
        using var script = isTyped ? Console.In : File.OpenText(path);
        var (number, hasPassed) = (0, true);
        while ((hasPassed || isTyped) && script.ReadLine() is { } line && Step.Words(line) is not ["quit"] and var step)
        {
            number++;
            hasPassed &= step is ["play", var other]
                ? await PlayScript(Path.Combine(Path.GetDirectoryName(path)!, other))
                : await Attempt($"{path}:{number}: {line.Trim()}", () => Play(step));
        }
        return hasPassed;
    }

    static async Task<bool> Attempt(string where, Func<Task> step)
    {
        try
        {
            await step();
            return true;
        }
        catch (Exception e) when (e is StepException or HttpRequestException)
        {
            Console.Error.WriteLine($"FAILED {where}: {e.Message}");
            return false;
        }
    }

    async Task Play(string[] step)
    {
        switch (step)
        {
            case []:
                break;
            case ["restart"]:
                await CloseGame();
                break;
            case ["kill"]:
                KillGame();
                break;
            case ["erase", .. var files]:
                Erase(files);
                break;
            case ["server", var name, .. var fields]:
                await Switch(name, fields);
                break;
            case ["clock", var span] when Step.Seconds(span) is { } seconds:
                await MoveClock(step, seconds);
                break;
            case ["config", var key, var json]:
                new FolderRemoteConfig(_launch.DataFolder).Publish(key, json);
                break;
            case ["debug", .. var switches]:
                _launch = _launch with { Debug = PlayOptions.SwitchesOf(switches) };
                break;
            case ["allow", _]:
                _allowances.Add(step);
                await (_game?.Play(step) ?? Task.CompletedTask);
                break;
            default:
                await Hand(step);
                break;
        }
    }

    /// <summary>While the game is closed, the time goes by before its next start.</summary>
    async Task MoveClock(string[] step, double seconds)
    {
        if (_server == null)
            await Switch("moveTime", $"seconds={(long)seconds}");
        if (_game == null)
            _ahead += TimeSpan.FromSeconds(seconds);
        else
            await Hand(step);
    }

    // The game starts with the first step that needs it, so that a script can prepare the studio before a start.
    async Task Hand(string[] step)
    {
        if (_game == null)
        {
            _game = new(new(_launch, _options.Sight, Now), CountDelayedReplies);
            foreach (var allowance in _allowances)
                await _game.Play(allowance);
        }

        var result = await _game.Play(step);
        Follow(result.UtcNow);
        _frames.AddRange(result.Frames);
        Console.Write(result.Output);
        if (result.Failure != null)
            throw new StepException(result.Failure);
    }

    void Follow(DateTime gameTime) => _ahead = gameTime - DateTime.UtcNow;

    int CountDelayedReplies(DateTime gameTime)
    {
        Follow(gameTime);
        return _server?.Switches.DelayedReplies ?? 0;
    }

    async Task CloseGame()
    {
        using var game = _game;
        _game = null;
        await (game?.Close() ?? Task.CompletedTask);
    }

    void KillGame()
    {
        _game?.Dispose();
        _game = null;
    }

    void Erase(string[] patterns)
    {
        foreach (var file in patterns.SelectMany(pattern => Directory.GetFiles(_launch.DataFolder, Path.GetFileName(pattern))))
            File.Delete(file);
    }

    async Task Switch(string name, params string[] fields)
    {
        var form = fields.Select(field => field.Split('=', 2) is [var key, var value]
            ? KeyValuePair.Create(key, value)
            : throw new StepException($"\"{field}\" is not of the form name=value"));
        using var response = await _http.PostAsync($"{_launch.ServerUrl}/switches/{name}", new FormUrlEncodedContent(form));
        var reply = await response.Content.ReadAsStringAsync();
        if (!response.IsSuccessStatusCode)
            throw new StepException($"the studio answers {reply}");
        if (reply != "{}")
            Console.WriteLine(reply);
    }
}
