using System.Collections.Concurrent;
using System.Text.Json;

namespace Velvetine.Play;

/// <summary>The game's side of a script: runs in the <see cref="GameProcess"/> and carries out its steps.</summary>
sealed class Performer(Host host)
{
    // A window's clock is the real one, which goes on while a busy machine gets nothing done.
    readonly Driver _driver = new(host) { Timeout = host is Window ? 45 : 20 };
    readonly ConcurrentQueue<string> _errors = [];
    readonly List<string> _allowedErrors = [];
    readonly List<Frame> _frames = [];

    public static void Run()
    {
        var briefing = JsonSerializer.Deserialize<Briefing>(Console.ReadLine()!)!;
        using var launch = new Launch(briefing.Launch);
        using Host host = briefing.Sight == Sight.Window
            ? Launch.OpenWindow()
            : new HeadlessHost(startUtc: briefing.UtcNow) { DrawsFrames = briefing.Sight == Sight.TimedFrames };
        Time.DeviceClockError = briefing.UtcNow - Time.DeviceUtcNow;
        new Performer(host).Perform();
    }

    void Perform()
    {
        Log.Written += NoteError;
        (host as HeadlessHost)?.FrameDrawn += NoteFrame;
        (host as HeadlessHost)?.ExcusedWork = CountDelayedReplies;
        Stage.Load(DatingGame.CreateScene);
        while (NextStep() is { } step)
            Answer(output => Play(step, output));
        Answer(_ => host.Dispose());
    }

    string[]? NextStep()
    {
        var line = Task.Run(Console.ReadLine);
        while (host is Window && !((IAsyncResult)line).AsyncWaitHandle.WaitOne(1) && !Stage.IsQuitting)
            host.Step();
        return !Stage.IsQuitting && line.GetAwaiter().GetResult() is { } json ? JsonSerializer.Deserialize<string[]>(json) : null;
    }

    void Answer(Action<StringWriter> step)
    {
        var (output, failures) = (new StringWriter(), new List<string>());
        try
        {
            step(output);
        }
        catch (Exception e) when (e is PlayException or StepException or TimeoutException or IOException or UnauthorizedAccessException)
        {
            failures.Add(e.Message);
        }

        while (_errors.TryDequeue(out var error))
        {
            if (!_allowedErrors.Exists(error.Contains))
                failures.Add($"The game logged: {error}");
        }
        var failure = failures is [] ? null : string.Join('\n', failures.Distinct());
        var result = new StepResult(Time.DeviceUtcNow, $"{output}", failure, [.. _frames]);
        _frames.Clear();
        Console.WriteLine(GameProcess.ResultMark + JsonSerializer.Serialize(result));
    }

    void Play(string[] step, StringWriter output)
    {
        Action action = step switch
        {
            ["wait", var span] when Step.Seconds(span) is { } seconds => () => _driver.Wait(seconds),
            ["clock", var span] when Step.Seconds(span) is { } seconds => () => MoveClock(seconds),
            ["expect", "started"] => ExpectStart,
            ["expect", "event", var name] => () => ExpectEvent(name),
            ["expect", "no", var name] => () => _driver.ExpectGone(name),
            ["expect" or "wait", var name] => () => _driver.Expect(name),
            ["click", var name] => () => _driver.Click(name),
            ["talk", "until", var name] => () => new Talker(_driver).TalkUntil(name),
            ["close", "until", var name] => () => CloseStartPopups(until: name),
            ["close", "all"] => () => CloseStartPopups(until: null),
            ["type", var text] => () => _driver.Type(text),
            ["type", var name, var text] => () => TypeInto(name, text),
            ["key", var name] when Enum.TryParse(name, ignoreCase: true, out Key key) => () => _driver.Press(key),
            ["drag", var name, var way, .. var far] =>
                () => _driver.Drag(name, Direction(way) * Amount(far, 500), fling: far is []),
            ["wheel", var name, "up", .. var notches] => () => _driver.Wheel(name, Amount(notches, 1)),
            ["wheel", var name, "down", .. var notches] => () => _driver.Wheel(name, -Amount(notches, 1)),
            ["focus", "lost" or "back"] => () => SetFocus(step[1] == "back"),
            ["notifications"] => () => ListNotifications(output),
            ["clock", "to", "notification"] => MoveClockToNotification,
            ["tree"] => () => output.Write(SettledTree()),
            ["shot", var file] => () => _driver.Shot(file),
            ["buy", var sku] => () => Buy(sku),
            ["store", "currency", var code] => () => Game.Platform.Store.Currency = code,
            ["store", "forgets", var sku] => () => Game.Platform.Store.UnknownSkus.Add(sku),
            ["store", "up" or "down"] => () => Game.Platform.Store.IsAvailable = step[1] == "up",
            ["store", var name] when Enum.TryParse(name, ignoreCase: true, out PurchaseOutcome outcome) =>
                () => Game.Platform.Store.Outcome = outcome,
            ["adverts", var name] when Enum.TryParse(name, ignoreCase: true, out AdvertMode mode) =>
                () => Game.Platform.Adverts.Mode = mode,
            ["offerwall", var name] when Enum.TryParse(name, ignoreCase: true, out OfferwallMode mode) =>
                () => Game.Platform.Offerwall.Mode = mode,
            ["allow", var error] => () => _allowedErrors.Add(error),
            _ => throw new StepException("there is no such step; docs/developing.md lists them"),
        };
        action();
    }

    void MoveClock(double seconds)
    {
        // One that is under way would time out.
        _driver.WaitUntil(() => Work.Pending == CountDelayedReplies(), "the transfers to end");
        Time.Skip(seconds);
        host.Step();
    }

    void MoveClockToNotification()
    {
        ExpectStart();
        if (Game.Platform.Notifications.Pending is not [_, ..] pending)
            throw new StepException("no notification is planned");
        MoveClock((pending.Min(it => it.FireUtc) - Game.TimeManager.UtcNow).TotalSeconds);
    }

    void SetFocus(bool hasFocus)
    {
        host.SetFocus(hasFocus);
        host.Step();
    }

    static void ListNotifications(StringWriter output)
    {
        foreach (var pending in Game.Platform.Notifications.Pending.OrderBy(it => it.FireUtc))
            output.WriteLine($"{pending.FireUtc.ToLocalTime():ddd dd MMM HH:mm}  {pending.Title}: {pending.Body}");
    }

    void ExpectStart()
    {
        _driver.WaitUntil(() => Game.Instance.LoadIfNeed().IsCompleted, "start-up to end");
        if (!Game.Instance.LoadIfNeed().IsCompletedSuccessfully)
            throw new StepException("start-up failed");
    }

    void Buy(string sku)
    {
        ExpectStart();
        Game.BankController.PurchaseProduct(sku, new("script"));
    }

    void ExpectEvent(string name) =>
        _driver.WaitUntil(() => Game.Platform.Analytics.Events.Any(sent => sent.Name == name), $"the event \"{name}\"");

    void TypeInto(string name, string text)
    {
        _driver.Click(name);
        _driver.Type(text);
    }

    void CloseStartPopups(string? until)
    {
        while (true)
        {
            _driver.WaitUntil(() => HasArrived() || PopupOnTop() != null, until ?? "the start popups to end");

            // A popup has to grow before it is seen, and one more may come with the next tick.
            _driver.Wait(PopupOnTop() is null ? 1.1 : PopupScreen.ShowPopupDuration);
            if (HasArrived())
                return;

            if (PopupOnTop() is { } popup)
            {
                popup.CloseScreen();
                _driver.Await(popup.ClosedAsync);
            }
        }

        bool HasArrived() => until is null
            ? Game.Find<StartScreensQueueManager>() is { IsQueueEnded: true } && PopupOnTop() is null
            : _driver.Sees(until);

        static PopupScreen? PopupOnTop() => Game.Find<ScreenManager>()?.GetTopScreen() as PopupScreen;
    }

    /// <summary>The studio runs beside the script, and on this game's clock.</summary>
    static int CountDelayedReplies()
    {
        if (Work.Pending == 0)
            return 0;
        Console.WriteLine(GameProcess.ClockMark + JsonSerializer.Serialize(Time.DeviceUtcNow));
        return JsonSerializer.Deserialize<int>(Console.ReadLine() ?? "0");
    }

    string SettledTree()
    {
        _driver.Settle();
        return _driver.Tree();
    }

    void NoteFrame(TimeSpan cost) => _frames.Add(new(cost.TotalMilliseconds, Game.ScreenManager.GetTopScreen()?.Name ?? ""));

    void NoteError(LogLevel level, string text, string stackTrace)
    {
        if (level == LogLevel.Error)
            _errors.Enqueue($"{text}\n{stackTrace}".TrimEnd());
    }

    static Vector2 Direction(string word) => word switch
    {
        "left" => new(-1, 0),
        "right" => new(1, 0),
        "up" => new(0, 1),
        "down" => new(0, -1),
        _ => throw new StepException($"\"{word}\" is not left, right, up or down"),
    };

    static int Amount(string[] words, int usual) => words switch
    {
        [] => usual,
        [var word] when int.TryParse(word, out var amount) => amount,
        _ => throw new StepException($"\"{string.Join(' ', words)}\" is not a whole number"),
    };
}
