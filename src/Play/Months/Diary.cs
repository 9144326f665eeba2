namespace Velvetine.Play;

/// <summary>Watches a month from outside: through the stack of screens, the adverts and what analytics is told.</summary>
public sealed class Diary
{
    readonly List<Day> _days = [];
    readonly HashSet<Type> _screensMet = [];
    readonly HashSet<BaseScreen> _opened = [];
    ScreenManager? _screens;
    SentEvent? _lastEvent;

    public IReadOnlyList<Day> Days => _days;

    public Day Today => _days[^1];

    public IEnumerable<Session> Sessions => _days.SelectMany(day => day.Sessions);

    public IEnumerable<Type> NeverMet => ScreensRegistry.Classes.Except(_screensMet);

    /// <summary>What the wallet must hold, if nothing was lost and nothing came from nowhere.</summary>
    public int Balance => _days.Sum(day => day.Gains.Values.Sum() - day.Costs.Values.Sum());

    internal HashSet<string> Seen { get; } = [];

    Session Session => Today.Sessions[^1];

    internal Day BeginDay(DateTime date)
    {
        _days.Add(new Day(_days.Count + 1, date));
        return Today;
    }

    internal Session BeginSession()
    {
        Today.Sessions.Add(new Session());
        _opened.Clear();
        Game.Platform.Adverts.Impression += NoteAdvert;
        return Session;
    }

    /// <summary>Catches up with the running game.</summary>
    internal void Look()
    {
        if (Game.Find<ScreenManager>() is { } screens && screens != _screens)
        {
            _screens = screens;
            screens.OnScreensStackChanged += NoteScreens;
            NoteScreens();
        }

        var events = Game.Platform.Analytics.Events;
        foreach (var sent in events.Reverse().TakeWhile(sent => !ReferenceEquals(sent, _lastEvent)))
            NoteGems(sent);
        _lastEvent = events.LastOrDefault();
    }

    void NoteScreens()
    {
        foreach (var screen in Game.ScreenManager.Screens.Where(_opened.Add))
        {
            Session.Note(screen);
            if (_screensMet.Add(screen.GetType()))
                Today.FirstMet.Add(screen.GetType());
        }
    }

    void NoteAdvert(AdImpression impression)
    {
        if (impression.AdFormat == "interstitial")
            Session.Interstitials.Add(impression.Placement);
        else
            Session.Videos++;
    }

    void NoteGems(SentEvent sent)
    {
        var purpose = sent[ParameterNames.Type] is "" ? ParameterNames.Source : ParameterNames.Type;
        if (sent.Name == EventNames.DiamondsGet)
            Add(Today.Gains, sent[ParameterNames.Source], sent[ParameterNames.Amount]);
        if (sent.Name == EventNames.DiamondsSpent)
            Add(Today.Costs, sent[purpose], sent[ParameterNames.Price]);

        static void Add(Dictionary<string, int> sums, object? key, object? gems) =>
            sums[$"{key}"] = sums.GetValueOrDefault($"{key}") + Convert.ToInt32(gems);
    }
}
