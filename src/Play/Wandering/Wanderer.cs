namespace Velvetine.Play;

/// <summary>
/// Presses, drags and types at random on whatever is on the screen, moves the clock and restarts, until the game logs
/// an error, shows a negative balance or leaves no way on. It prefers what it has tried least, and so gets everywhere.
/// </summary>
public sealed class Wanderer
{
    /// <summary>Longer than any request keeps trying before it says so.</summary>
    const double LongestWaitForAWayOn = 180;

    const int StepsPrinted = 400;

    static readonly string[] Typed = ["Robin", " ", "CMDR <b>", "Zoë Ж 日本", "${name}", "ma", new('W', 40)];
    static readonly (string Word, Vector2 Way)[] Directions =
        [("left", new(-1, 0)), ("right", new(1, 0)), ("up", new(0, 1)), ("down", new(0, -1))];
    static readonly int[] ClockMinutes = [1, 3, 20, 130, 1500, 3100];

    /// <summary>What the game rightly logs when a stand-in's dialog is cancelled or told to fail.</summary>
    static readonly string[] ProvokedErrors = ["error logging in", "binder.IsAvailableAsync returned false"];

    readonly Dictionary<string, int> _tries = [];
    readonly SortedSet<string> _screensSeen = [];
    readonly List<string> _script = [];
    readonly TestGame _game;
    readonly Random _random;

    Wanderer(TestGame game, int seed) => (_game, _random) = (game, new Random(seed));

    /// <summary>Odd seeds begin as a new player, and every third speaks German. Answers with the screens that it saw.</summary>
    /// <exception cref="PlayException">Something went wrong; the message holds the steps that led there.</exception>
    public static string Walk(int steps, int seed, Action<int>? afterStep = null)
    {
        var setup = new TestSetup { Seed = seed, IsNewPlayer = seed % 2 == 1, ShowsStartPopups = true, Language = seed % 3 == 0 ? "de" : "en" };
        using var game = TestGame.Start(setup);
        Array.ForEach(ProvokedErrors, game.ExpectError);
        var wanderer = new Wanderer(game, seed);
        for (var step = 1; step <= steps; step++)
        {
            wanderer.StepOrExplain($"Seed {seed}, step {step}");
            afterStep?.Invoke(step);
        }
        return $"Seed {seed}: {steps} steps through {string.Join(", ", wanderer._screensSeen)}";
    }

    void StepOrExplain(string where)
    {
        try
        {
            Act();
            Pause();
            Check();
        }
        catch (PlayException failure)
        {
            throw new PlayException($"{string.Join('\n', _script.TakeLast(StepsPrinted))}\n\n{where}: {failure.Message}");
        }
    }

    void Act()
    {
        var roll = _random.Next(1000);
        if (Stage.IsQuitting || roll < 2)
            Do("restart", () => _game.Restart(waitsForStart: false));
        else if (roll < 5)
            Do("kill", () => _game.Kill(waitsForStart: false));
        else if (roll < 15 && Pick(ClockMinutes) is var minutes)
            Do($"clock +{minutes}m", () => _game.Pass(TimeSpan.FromMinutes(minutes)));
        else if (roll < 400 && Keyboard.Focus != null && Pick(Typed) is var text)
            Do($"type \"{text}\"", () => _game.Type(text));
        else if (roll < 160 && Targets<IDragHandler>() is [_, ..] draggable)
            DragOrWheel(Pick(draggable));
        else
            Click();
    }

    void Click()
    {
        List<Node> targets = [];
        _game.WaitUntil(() => (targets = [.. Targets<IClickHandler>().Union(Targets<IPressHandler>())]).Count > 0, "a way on", LongestWaitForAWayOn);

        var screen = _game.TopScreen?.Name;
        var target = targets.MaxBy(node => _random.NextDouble() / Math.Sqrt(1 + _tries.GetValueOrDefault($"{screen} {KindOf(node)}")))!;
        _tries[$"{screen} {KindOf(target)}"] = _tries.GetValueOrDefault($"{screen} {KindOf(target)}") + 1;
        Do($"click {NameOf(target)}", () => _game.ClickAt(target.Center));

        // An impatient second click is where things get paid for or granted twice.
        if (_random.Next(12) == 0)
            Do("# and once more, at once", () => _game.ClickAt(Pointer.Position));
    }

    void DragOrWheel(Node target)
    {
        var (word, way) = Pick(Directions);
        if (way.X == 0 && _random.Next(3) == 0)
        {
            Do($"wheel {NameOf(target)} {word} 3", () =>
            {
                _game.Host.MovePointer(target.Center);
                _game.Host.TurnWheel(way * 3);
            });
            return;
        }

        var far = _random.Next(40, 700);
        Do($"drag {NameOf(target)} {word} {far}", () => _game.DragFrom(target.Center, way * far, 0.12, fling: far % 2 == 0));
    }

    /// <summary>Mostly long enough for things to settle, sometimes far too short, and in a chat long enough for an answer.</summary>
    void Pause()
    {
        var seconds = _game.TopScreen is StoryScreen && _random.Next(2) == 0 ? 6 : Pick([0.03, 0.2, 0.6, 0.6, 0.6, 2]);
        Do($"wait {seconds}", () => _game.Wait(seconds));
    }

    void Check()
    {
        _screensSeen.Add(_game.TopScreen?.Name ?? "nothing");
        if (_game.UnexpectedErrors.Any())
            throw _game.Failure("The game logged an error");
        if (_game.MissingTexts.Count > 0)
            throw _game.Failure($"Texts are missing: {string.Join(", ", _game.MissingTexts)}");
        if (!Game.Instance.LoadIfNeed().IsCompletedSuccessfully)
            return;

        foreach (var currency in Enum.GetValues<CurrencyType>().Except([CurrencyType.Booster]))
        {
            if (Game.CurrenciesManager.GetAmount(currency) < 0)
                throw _game.Failure($"The balance of {currency} is negative");
        }
    }

    void Do(string step, Action action)
    {
        _script.Add(step);
        action();
    }

    T Pick<T>(IReadOnlyList<T> choices) => choices[_random.Next(choices.Count)];

    static List<Node> Targets<THandler>() where THandler : class, IPointerHandler =>
        [.. Elements.Shown().Where(node => node.Get<THandler>() != null && Driver.IsReachable<THandler>(node))];

    static string KindOf(Node node) =>
        node is Button && node.GetAll<TextLocalizer>().FirstOrDefault(text => text is { IsActiveInHierarchy: true, LocKey: not "" }) is { } label
            ? label.LocKey
            : node.Name;

    static string NameOf(Node node)
    {
        var name = KindOf(node);
        var namesakes = Elements.Named(name);
        return namesakes.Count > 1 ? $"\"{name}#{namesakes.FindIndex(other => other.IsInside(node)) + 1}\"" : $"\"{name}\"";
    }
}
