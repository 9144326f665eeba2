using static Velvetine.DailyCalendarManager;

namespace Velvetine;

/// <summary>The place of one day: a tap claims it, and its leaf is torn off.</summary>
public sealed class DailyCalendarDayPanel : Node
{
    readonly DailyCalendarManager _calendar = Game.DailyCalendarManager;
    DailyCalendarLeaf? _leaf;

    public DailyCalendarDayPanel(DateTime day)
    {
        Day = day;
        Name = $"{day:yyyy-MM-dd}";
        this.Sized(day.DayOfWeek == DayOfWeek.Sunday ? 526 : 253, 400);
    }

    public DateTime Day { get; }

    public void UpdateState()
    {
        var state = new CalendarDayState(Day, _calendar.GetClaimType(Day), DaysAhead: (Day - _calendar.Today).Days,
            _calendar.HasPassForDay(Day), _calendar.IsStreakAvailable(Day));
        if (state == _leaf?.State)
            return;

        var isJustClaimed = _leaf is { State.IsOpen: true } && state.Type == ClaimType.Claimed;
        if (isJustClaimed)
            _leaf?.Fall();
        _leaf = new DailyCalendarLeaf(state, isJustClaimed);
        Children = [state.IsOpen ? Ui.Tap(() => Claim().Forget(), _leaf) : _leaf];
        if (Children[0] is Button button)
            button.NeedsAim = state.Type == ClaimType.Ads;
    }

    /// <summary>Where no video is to be had, the day is given without one.</summary>
    async Task Claim()
    {
        var type = _calendar.GetClaimType(Day);
        if (type is not (ClaimType.Free or ClaimType.Ads))
            return;

        var start = Center;
        var withAds = type == ClaimType.Ads && Game.AdManager.IsPlacementReadyAndAvailable(AdPlacements.DailyCalendar);
        if (!withAds || await Game.AdManager.TryWatchVideo(AdPlacements.DailyCalendar, shouldShowUnavailableAdsPopup: true))
            _calendar.ClaimReward(Day, withAds).Fly(from: start, darken: false);
    }
}

/// <summary>All that decides how a day's leaf looks.</summary>
/// <param name="HasStreak">No day of its week has been missed.</param>
public sealed record CalendarDayState(DateTime Day, ClaimType Type, int DaysAhead, bool HasPass, bool HasStreak)
{
    public bool IsOpen => Type is ClaimType.Free or ClaimType.Ads;

    public bool IsPast => Type is ClaimType.Claimed or ClaimType.Missed;

    public bool IsTomorrow => Type == ClaimType.NotAvailableYet && DaysAhead == 1;

    public bool IsSunday => Day.DayOfWeek == DayOfWeek.Sunday;

    /// <summary>A Sunday of a later week has no streak to speak of yet.</summary>
    public bool IsInReach => DaysAhead < DailyCalendarConfig.DaysInWeek;

    public bool ShowsStreak => IsSunday && HasStreak && IsInReach;
}
