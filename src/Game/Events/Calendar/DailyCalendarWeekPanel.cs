namespace Velvetine;

/// <summary>Seven leaves in two rows. A week that has not begun is pale.</summary>
public sealed class DailyCalendarWeekPanel : Column
{
    const float FutureWeeksOpacity = 0.3f;

    readonly DailyCalendarDayPanel[] _days;

    public DailyCalendarWeekPanel(IEnumerable<DateTime> days, int number)
    {
        _days = [.. days.Select(day => new DailyCalendarDayPanel(day))];
        Spacing = Look.Gap;
        IsCached = true;
        Children = [
            Ui.Row(0, [Ui.Space(8), Ui.Heading().Showing($"{"gift_streak".Localize()} {number}")]),
            Ui.Row(Look.Gap, _days[..4]),
            Ui.Row(Look.Gap, _days[4..]),
        ];
    }

    public bool Holds(DateTime day) => _days.Any(panel => panel.Day == day.Date);

    public void UpdateState()
    {
        Alpha = Game.DailyCalendarManager.Today >= _days[0].Day ? 1 : FutureWeeksOpacity;
        foreach (var day in _days)
            day.UpdateState();
    }
}
