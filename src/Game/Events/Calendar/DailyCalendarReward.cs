using static Velvetine.DailyCalendarManager;

namespace Velvetine;

/// <summary>A weekday's reward: its picture, which the pass makes three, above its amount.</summary>
public sealed class DailyCalendarReward : Column
{
    const float PastAlpha = 0.4f;
    const int MinutesUnit = 2;

    public DailyCalendarReward(Reward reward, CalendarDayState state)
    {
        var art = Art.Of(reward.currency);
        Node[] icons = state.HasPass
            ? [Ui.Icon(art, 88).Pin(Align.Center, -54, 6), Ui.Icon(art, 88).Pin(Align.Center, 54, 6), Ui.Icon(art, 100)]
            : [Ui.Icon(art, 100)];
        var picture = state.Type == ClaimType.Missed ? new Greyscale { Children = icons } : Ui.Stack(icons);
        picture.Alpha = state.IsPast ? PastAlpha : 1;
        var amount = Ui.Answer().Showing(AmountOf(reward)).OneLine().Centered();

        Spacing = 4;
        Padding = (8, 8, 8, 0);
        Children = [picture.Sized(height: 100), state is { HasPass: true, IsOpen: true } ? amount.Colored(Look.Cherry2) : amount];
    }

    /// <summary>A leaf has room for one unit: an hour and a half is written in minutes.</summary>
    static string AmountOf(Reward reward) => reward.currency == CurrencyType.Booster && reward.amount % 60 != 0
        ? $"{reward.amount}{Timers.GetLocalizedTimerTexts(TimerMode.Short)[MinutesUnit]}"
        : reward.GetFormattedReward(BoosterUnits.Minutes);
}
