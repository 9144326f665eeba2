/*
 * Plays a seeded random walk: Walk starts a game and runs StepOrExplain once per step, which lets
 * Act choose what to do, waits, and then runs the checks of Bookkeeper and Inspector. Act decides
 * by a roll, and actions are run through Do, which keeps the script that a failure prints. One
 * Random is shared with Curiosity and Surroundings, so the sequence of draws is part of what a
 * seed means: adding, removing or reordering a draw changes the rest of that seed's walk.
 */
namespace Velvetine.Play;

/// <summary>
/// Presses, drags and types at random on whatever is on the screen, moves the clock and restarts, until the game logs
/// an error, shows a negative balance or leaves no way on. Now and then it loses itself in a story.
/// </summary>
public sealed class Wanderer
{
    const int StepsPrinted = 400;

    static readonly string[] Typed = ["Robin", " ", "CMDR <b>", "Zoë Ж 日本", "${name}", "ma", new('W', 40)];
    static readonly (string Word, Vector2 Way)[] Directions =
        [("left", new(-1, 0)), ("right", new(1, 0)), ("up", new(0, 1)), ("down", new(0, -1))];
    static readonly int[] ClockMinutes = [1, 3, 20, 130, 1500, 3100];

    readonly List<string> _script = [];
    readonly TestGame _game;
    readonly Inspector _inspector;
    readonly Random _random;
    readonly Curiosity _curiosity;
    readonly Bookkeeper _bookkeeper;
    readonly Surroundings _surroundings;
    /// <summary>
    /// Story turns left before the walk goes back to other actions; 0 outside a story mood, and
    /// reset to 0 as soon as Talker finds no touch.
    /// </summary>
    int _turnsToTalk;

    Wanderer(TestGame game, int seed)
    {
        _game = game;
        _inspector = new Inspector(game);
        _random = new Random(seed);
        _curiosity = new Curiosity(_random);
        _bookkeeper = new Bookkeeper(game);
        _surroundings = new Surroundings(game, _random, seed);
    }

    /// <summary>Answers with the screens that it saw.</summary>
    /// <exception cref="PlayException">Something went wrong; the message holds the steps that led there.</exception>
    public static IReadOnlyCollection<Type> Walk(int steps, int seed, Action<int>? afterStep = null, bool isInWindow = false)
    {
        using var game = TestGame.Start(Surroundings.SetupFor(seed) with { IsInWindow = isInWindow });
        var wanderer = new Wanderer(game, seed);
        for (var step = 1; step <= steps; step++)
        {
            wanderer.StepOrExplain($"Seed {seed}, step {step}");
            afterStep?.Invoke(step);
        }
        return wanderer._curiosity.ScreensSeen;
    }

    void StepOrExplain(string where)
    {
        try
        {
            Act();
            Pause();
            _bookkeeper.Check();
            // Comes after the pause, so that the screen a click has opened is credited to that
            // click.
            _curiosity.ArriveAt(_game.TopScreen);
            _inspector.Check();
        }
        catch (Exception e)
        {
            var failure = e is PlayException ? e.Message : $"{e}";
            throw new PlayException($"{string.Join('\n', _script.TakeLast(StepsPrinted))}\n\n{where}: {failure}");
        }
    }

    void Act()
    {
        // Conditions are tried in order, so a roll that fails one falls through to the next. A
        // roll of 100 tries a surrounding change, then a story turn, then typing if something has
        // the focus, then dragging if anything can be dragged, and clicks otherwise. Rolls from 15
        // to 39 skip the story turn, which leaves room for other actions in the middle of a story.
        var roll = _random.Next(1000);
        if (Stage.IsQuitting || roll < 2)
            Do("restart", () => _game.Restart(waitsForStart: false));
        else if (roll < 5)
            Do("kill", _bookkeeper.Kill);
        else if (roll < 15 && Pick(ClockMinutes) is var minutes)
            Do($"clock +{minutes}m", () => _game.Pass(TimeSpan.FromMinutes(minutes)));
        else if (_surroundings.NextChange() is var (step, change))
            Do(step, change);
        else if (roll >= 40 && NextTurn() is { } turn)
            Click(turn);
        else if (roll < 400 && Keyboard.Focus != null && Pick(Typed) is var text)
            Do($"type \"{text}\"", () => _game.Type(text));
        else if (roll < 160 && Targets<IDragHandler>() is [_, ..] draggable)
            DragOrWheel(Pick(draggable));
        else
            Click();
    }

    /// <summary>Null unless it is in the mood for a story, and the story has a turn for it.</summary>
    Node? NextTurn()
    {
        // A mood lasts 1 to 39 turns, as the upper bound of Next is exclusive.
        if (_turnsToTalk == 0 && _game.TopScreen is StoryScreen && _random.Next(3) == 0)
            _turnsToTalk = _random.Next(1, 40);
        if (_turnsToTalk == 0)
            return null;

        Do($"clock +{_inspector.Listen()}s\nwait 0.3", () => _game.Wait(0.3));
        var turn = Talker.NextTouch();
        _turnsToTalk = turn is null ? 0 : _turnsToTalk - 1;
        return turn;
    }

    void Click()
    {
        // The condition refills the list at each poll, so the choice is made from what the last
        // poll found. Union keeps a node that has both handlers from being listed twice.
        List<Node> targets = [];
        _game.WaitUntil(() => (targets = [.. Targets<IClickHandler>().Union(Targets<IPressHandler>())]).Count > 0,
            "a way on", Inspector.LongestWaitForAWayOn);

        // The screen's name is part of the kind, so the same label on two screens is counted
        // separately.
        Click(_curiosity.Choose(targets, node => $"{_game.TopScreen?.Name} {KindOf(node)}"));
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

        // The distance also decides the fling: 200 is flung and 201 is not, so the script needs no
        // separate word for it.
        var far = _random.Next(40, 700);
        Do($"drag {NameOf(target)} {word} {far}", () => _game.DragFrom(target.Center, way * far, 0.12, fling: far % 2 == 0));
    }

    /// <summary>Mostly long enough for things to settle, sometimes far too short.</summary>
    void Pause()
    {
        // Listing 0.6 three times among six entries gives it half of the draws.
        var seconds = Pick([0.03, 0.2, 0.6, 0.6, 0.6, 2]);
        Do($"wait {seconds}", () => _game.Wait(seconds));
    }

    void Do(string step, Action action)
    {
        // Recorded before the action runs, so that a step that throws is the last one in the
        // printed script.
        _script.Add(step);
        action();
    }

    T Pick<T>(IReadOnlyList<T> choices) => choices[_random.Next(choices.Count)];

    static List<Node> Targets<THandler>() where THandler : class, IPointerHandler =>
        [.. Elements.Shown().Where(node => node.Get<THandler>() != null && Driver.IsReachable<THandler>(node))];

    static string KindOf(Node node) =>
        (node is Button or TextLocalizer ? Elements.Shown(node) : [])
            .OfType<TextLocalizer>().FirstOrDefault(label => label.LocKey != "")?.LocKey ?? node.Name;

    /// <summary>
    /// Numbers the name only if several shown nodes share it, counting from 1: if the second of
    /// three matches for "ok" is the first that lies inside the node, the result is "ok#2".
    /// </summary>
    static string NameOf(Node node)
    {
        var name = KindOf(node);
        var namesakes = Elements.Shown().FindAll(other => other.Name == name || (other as TextLocalizer)?.LocKey == name);
        return namesakes.Count > 1 ? $"\"{name}#{namesakes.FindIndex(other => other.IsInside(node)) + 1}\"" : $"\"{name}\"";
    }
}
