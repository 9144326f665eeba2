using System.Globalization;

namespace Velvetine.Play;

/// <summary>A page of the <see cref="Diary"/>.</summary>
public sealed class Day(int number, DateTime date)
{
    /// <summary>What gives gems for gems: only the difference counts.</summary>
    static readonly string[] Wagers = ["slot", "deposit"];

    public int Number => number;

    public DateTime Date => date;

    public List<Session> Sessions { get; } = [];

    public List<Type> FirstMet { get; } = [];

    /// <summary>Gems by their source.</summary>
    public Dictionary<string, int> Gains { get; } = [];

    /// <summary>Gems by what they went on.</summary>
    public Dictionary<string, int> Costs { get; } = [];

    public int Messages { get; internal set; }

    public int Earned => Sum(Gains, wagers: false);

    public int Spent => Sum(Costs, wagers: false);

    /// <summary>What came back from games and deposits, less what went in.</summary>
    public int Won => Sum(Gains, wagers: true) - Sum(Costs, wagers: true);

    public static string NamesOf(IEnumerable<Type> screens) => string.Join(", ", screens.Select(screen => screen.Name));

    public override string ToString()
    {
        var starts = Sessions.Select(session => $"[{NamesOf(session.StartPopups)}]");
        var news = FirstMet is [] ? "" : $"  new: {NamesOf(FirstMet)}";
        return string.Create(CultureInfo.InvariantCulture,
            $"{number,2} {date:ddd}  gems {Earned,5:+0} {-Spent,5}  {Messages,3} messages  {string.Join(' ', starts)}{news}");
    }

    static int Sum(Dictionary<string, int> gems, bool wagers) =>
        gems.Where(entry => Wagers.Any(entry.Key.Contains) == wagers).Sum(entry => entry.Value);
}
