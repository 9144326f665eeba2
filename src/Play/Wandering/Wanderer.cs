namespace Velvetine.Play;

/// <summary>
/// Presses, drags and types at random on whatever is on the screen, moves the clock and restarts, until the game logs
/// an error, shows a negative balance or leaves no way on. It prefers what it has tried least, and now and then
/// loses itself in a story, and so gets everywhere.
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
    readonly HashSet<Type> _screensSeen = [];
    readonly List<string> _script = [];
    readonly TestGame _game;
    readonly Random _random;
    int _turnsToTalk;

    Wanderer(TestGame game, int seed) => (_game, _random) = (game, new Random(seed));

    bool IsCharactersTurn =>
        _game.TopScreen is ChatScreen { IsSelectThemeMode: false, ChatState: ChatState.Online } chat
        && chat.BottomMenu is { Type: ChatBottomMenuType.None or ChatBottomMenuType.OptionsButton, OptionButtons.IsActive: false }
        && _game.All<ChatPlayerEmoji>() is [];

    /// <summary>Answers with the screens that it saw. The seed also decides who plays, in which language, and on adverts.</summary>
    /// <exception cref="PlayException">Something went wrong; the message holds the steps that led there.</exception>
    public static IReadOnlySet<Type> Walk(int steps, int seed, Action<int>? afterStep = null)
    {
        var setup = new TestSetup
        {
            Seed = seed,
            IsNewPlayer = seed % 2 == 1,
            ShowsStartPopups = true,
            Language = seed % 3 == 0 ? "de" : "en",
            Adverts = seed % 5 == 0 ? AdvertMode.NoFill : AdvertMode.Normal,
        };
        using var game = TestGame.Start(setup);
        Array.ForEach(ProvokedErrors, game.ExpectError);
        var wanderer = new Wanderer(game, seed);
        for (var step = 1; step <= steps; step++)
        {
            wanderer.StepOrExplain($"Seed {seed}, step {step}");
            afterStep?.Invoke(step);
        }
        return wanderer._screensSeen;
    }

    void StepOrExplain(string where)
    {
        try
        {
            Act();
            NoteScreen();
            Pause();
            NoteScreen();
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
        else if (roll >= 80 && WantsToTalk())
            Talk();
        else if (roll < 400 && Keyboard.Focus != null && Pick(Typed) is var text)
            Do($"type \"{text}\"", () => _game.Type(text));
        else if (roll < 160 && Targets<IDragHandler>() is [_, ..] draggable)
            DragOrWheel(Pick(draggable));
        else
            Click();
    }

    bool WantsToTalk()
    {
        if (_turnsToTalk == 0 && _game.TopScreen is StoryScreen && _random.Next(8) == 0)
            _turnsToTalk = _random.Next(5, 120);
        return _turnsToTalk > 0;
    }

    void Talk()
    {
        var (start, next) = (Time.Real, Talker.NextTouch());
        for (; next is null && IsCharactersTurn; next = Talker.NextTouch())
        {
            if (Time.Real - start > Talker.LongestSilence)
                throw _game.Failure("The chat hangs");
            _game.Pass(TimeSpan.FromSeconds(1));
        }

        _script.Add($"clock +{Time.Real - start:0}s");
        _turnsToTalk = next is null && _random.Next(3) == 0 ? 0 : _turnsToTalk - 1;
        if (next != null)
            Click(next);
    }

    void Click()
    {
        List<Node> targets = [];
        _game.WaitUntil(() => (targets = [.. Targets<IClickHandler>().Union(Targets<IPressHandler>())]).Count > 0,
            "a way on", LongestWaitForAWayOn);

        var (target, kind) = targets.Select(node => (node, kind: $"{_game.TopScreen?.Name} {KindOf(node)}"))
            .MaxBy(it => _random.NextDouble() / Math.Sqrt(1 + _tries.GetValueOrDefault(it.kind)));
        _tries[kind] = _tries.GetValueOrDefault(kind) + 1;
        Click(target);
    }

    void Click(Node target)
    {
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

    /// <summary>Mostly long enough for things to settle, sometimes far too short.</summary>
    void Pause()
    {
        var seconds = Pick([0.03, 0.2, 0.6, 0.6, 0.6, 2]);
        Do($"wait {seconds}", () => _game.Wait(seconds));
    }

    void NoteScreen()
    {
        if (_game.TopScreen is { } screen)
            _screensSeen.Add(screen.GetType());
    }

    void Check()
    {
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
        (node is Button or TextLocalizer ? Elements.Shown(node) : [])
            .OfType<TextLocalizer>().FirstOrDefault(label => label.LocKey != "")?.LocKey ?? node.Name;

    static string NameOf(Node node)
    {
        var name = KindOf(node);
        var namesakes = Elements.Shown().FindAll(other => other.Name == name || (other as TextLocalizer)?.LocKey == name);
        return namesakes.Count > 1 ? $"\"{name}#{namesakes.FindIndex(other => other.IsInside(node)) + 1}\"" : $"\"{name}\"";
    }
}
