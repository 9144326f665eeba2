namespace Velvetine.Play;

/// <summary>
/// One run of the game in a player's hands. A habit only names what it wants to touch: whatever comes in between, a popup,
/// an advert or a hint, is dealt with as that player would.
/// </summary>
public sealed partial class Visit(TestGame game, Persona player, Diary diary, Random random)
{
    /// <summary>Time goes by in frames of this length, which costs a fraction of real ones.</summary>
    const double StrideSeconds = 0.25;

    const double SecondsToTheFirstClick = 2;
    const int ClicksPrinted = 40, MostTaps = 50;

    readonly Inspector _inspector = new(game);
    readonly List<string> _clicks = [];

    public Persona Player => player;

    public Day Today => diary.Today;

    public bool IsFirstOfTheDay => Today.Sessions.Count == 1;

    /// <summary>What the player looks at only once in the month.</summary>
    public ISet<string> Seen => diary.Seen;

    public BaseScreen? Top => Game.Find<ScreenManager>()?.GetTopScreen();

    internal Inspector Inspector => _inspector;

    internal TestGame Hands => game;

    bool HasStarted => Game.Find<StartScreensQueueManager>() is { IsQueueEnded: true };

    public bool Chance(double probability) => random.NextDouble() < probability;

    /// <summary>What is shown under that name on the screens that are awake, and is not switched off.</summary>
    public static List<Node> Find(string name) => Elements.Named(name)
        .FindAll(node => node.IsInteractableInHierarchy && node.GetInParents<BaseScreen>() is not { IsSleeping: true });

    public static bool Sees(string name) => Find(name).Count > 0;

    /// <summary>Touches these one after the other. False as soon as one is not on offer.</summary>
    public bool Tap(params string[] names) => names.All(name => Tap(name, () => Find(name)));

    /// <summary>The same for what has to be there.</summary>
    public void Open(params string[] names)
    {
        if (names.FirstOrDefault(name => !Tap(name)) is { } missing)
            throw game.Failure($"There is no \"{missing}\"");
    }

    public void TapAll(string name)
    {
        for (var taps = 0; Tap(name); taps++)
        {
            if (taps > MostTaps)
                throw game.Failure($"\"{name}\" can be had again and again");
        }
    }

    /// <summary>Sits out the pause between two videos. False when that place has none to offer even then.</summary>
    public bool AwaitVideo(string placement)
    {
        if (!Game.AdManager.IsPlacementReadyAndAvailable(placement))
            game.Pass(TimeSpan.FromSeconds(Game.GameBalance.AdsConfig.CooldownInSecondsBetweenViews));
        return Game.AdManager.IsPlacementReadyAndAvailable(placement);
    }

    public void Flick(string name, Vector2 way)
    {
        CarryOnUntil(() => !IsInterrupted && !IsCovered, name);
        game.Drag(name, way);
    }

    public void Wait(double seconds)
    {
        for (var left = seconds; left > 0; left -= StrideSeconds)
            game.Pass(TimeSpan.FromSeconds(StrideSeconds));
        diary.Look();
        _inspector.Check();
    }

    /// <summary>Deals with whatever comes until the condition holds.</summary>
    public void CarryOnUntil(Func<bool> condition, string what)
    {
        for (var end = Time.Real + Inspector.LongestWaitForAWayOn; !condition(); Wait(StrideSeconds))
        {
            if (Time.Real > end)
                throw game.Failure($"There is no way on to {what}");
            Respond();
        }
    }

    /// <summary>Leaves whatever lies above that kind of screen, or above the main one.</summary>
    public void ReturnTo<T>() where T : BaseScreen =>
        CarryOnUntil(() => Top is T or MainScreenVN && !IsCovered, typeof(T).Name);

    internal void Play(Habit? welcome)
    {
        var session = diary.BeginSession();
        try
        {
            welcome?.Invoke(this);
            session.StartPopups.Clear();
            CarryOnUntil(() => HasStarted && Top is MainScreenVN, "the end of the start");
            Wait(SecondsToTheFirstClick);
            ReturnTo<MainScreenVN>();
            session.IsStarting = false;
            foreach (var habit in player.Habits)
                Follow(habit);
            CountGems();
        }
        catch (Exception e)
        {
            var where = $"Day {Today.Number}, visit {Today.Sessions.Count}";
            var failure = e is PlayException ? e.Message : $"{e}";
            throw new PlayException($"{string.Join('\n', _clicks.TakeLast(ClicksPrinted))}\n\n{where}: {failure}");
        }
        session.Minutes = Time.Real / 60;
    }

    void Follow(Habit habit)
    {
        _clicks.Add($"# {habit.Method.Name}");
        habit(this);
        ReturnTo<MainScreenVN>();
    }

    void CountGems()
    {
        Wait(1);
        if (Game.Player.Gems != diary.Balance)
            throw game.Failure($"The player has {Game.Player.Gems} gems, but gains and costs add up to {diary.Balance}");
    }

    bool Tap(string name, Func<List<Node>> find)
    {
        for (var end = Time.Real + Inspector.LongestWaitForAWayOn; Time.Real < end; Wait(StrideSeconds))
        {
            var nodes = find();
            if (!IsCovered && TryTouch(name, nodes))
                return true;

            if (IsCovered || (IsInterrupted && !nodes.Exists(node => node.IsInside(Top!))))
                Respond();
            else if (nodes is [])
                return false;
            else if (!DismissHint())
                Driver.ScrollTo(nodes);
        }
        throw game.Failure($"\"{name}\" stays out of reach");
    }

    internal bool TryTouch(string name, List<Node> nodes)
    {
        if (nodes.Find(Driver.IsReachable<IClickHandler>) is not { } node)
            return false;

        AwaitRest(node);
        if (!Driver.IsReachable<IClickHandler>(node))
            return false;

        _clicks.Add($"click {name}  # on {Top?.Name}");
        game.ClickAt(node.Center);
        game.Leave();
        Wait(0.75);
        return true;
    }

    /// <summary>Something that never comes to rest is touched all the same.</summary>
    void AwaitRest(Node node)
    {
        Rect? place = null;
        for (var looks = 0; looks < 8 && node.Exists() && node.CanvasRect != place; looks++)
        {
            place = node.CanvasRect;
            game.Pass(TimeSpan.FromSeconds(StrideSeconds / 2));
        }
    }
}
