namespace Velvetine.Play;

/// <summary>The figures by which a month's pace is judged.</summary>
public sealed class MonthReport(Diary diary)
{
    /// <summary>The first day is left out, with its welcome bonus.</summary>
    IEnumerable<Day> UsualDays => diary.Days.Skip(diary.Days.Count > 1 ? 1 : 0);

    public double GemsADay => UsualDays.Average(day => day.Earned);

    public override string ToString() => string.Join('\n', [
        $"Minutes a day: {diary.Days.Average(day => day.Sessions.Sum(session => session.Minutes)):0}",
        $"Videos a day: {diary.Days.Average(day => day.Sessions.Sum(session => session.Videos)):0}",
        $"Gems a day after the first: {GemsADay:0} earned, {UsualDays.Average(day => day.Spent):0} spent, "
            + $"{UsualDays.Average(day => day.Won):+0;-0} from games and deposits; {diary.Balance} left",
        $"  from {Shares(day => day.Gains)}",
        $"  for {Shares(day => day.Costs)}",
        $"Offers in the first session: {Day.NamesOf(diary.Sessions.First().LaterOffers)}",
        $"Starts by their popups: {Tally(session => session.StartPopups.Count)}",
        $"Offers later on: {LaterOffers()}",
        $"Sessions by their interstitials: {Tally(session => session.Interstitials.Count)}",
        $"Never met: {Day.NamesOf(diary.NeverMet)}",
    ]);

    string Shares(Func<Day, Dictionary<string, int>> gems) => string.Join(", ", UsualDays.SelectMany(gems)
        .AggregateBy(entry => entry.Key, 0.0, (sum, entry) => sum + entry.Value)
        .OrderByDescending(total => total.Value)
        .Select(total => $"{total.Key} {total.Value / UsualDays.Count():0}"));

    string LaterOffers() => string.Join(", ", diary.Sessions.SelectMany(session => session.LaterOffers)
        .CountBy(screen => screen.Name).OrderByDescending(times => times.Value).Select(times => $"{times.Key} {times.Value}"));

    string Tally(Func<Session, int> count) => string.Join(", ",
        diary.Sessions.CountBy(count).OrderBy(group => group.Key).Select(group => $"{group.Value} with {group.Key}"));
}
