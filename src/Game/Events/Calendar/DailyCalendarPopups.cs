namespace Velvetine;

/// <summary>Explains what a whole week brings.</summary>
public sealed class DailyCalendarStreakInfoPopup : PopupScreen
{
    public DailyCalendarStreakInfoPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("calendar_streak_title"),
            Ui.PopupBody("calendar_streak_joke"),
            Ui.Strong("calendar_streak_facts").Filling("num1", Calendar.GetStreakMultiplier(Calendar.Today)).Centered(),
            Ui.Buttons([Ui.Button("calendar_streak_ok", CloseScreen)]),
        ], Ui.Photo(Art.Portrait("aisha")).Sized(height: 820)),
    ];

    static DailyCalendarManager Calendar => Game.DailyCalendarManager;

    protected override void OnStart() => Calendar.HasSeenStreakInfo = true;
}

/// <summary>Thanks for the calendar pass.</summary>
public sealed class DailyCalendarPurchasedPopup : PopupScreen
{
    public DailyCalendarPurchasedPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("calendar_bought_title"),
            Ui.PopupBody("calendar_bought_joke"),
            Ui.Strong("calendar_bought_facts").Filling("num1", Game.DailyCalendarManager.GetPassMultiplier()).Centered(),
            Ui.Buttons([Ui.Button("calendar_bought_ok", CloseScreen)]),
        ], Ui.Photo(Art.Portrait("kenji")).Sized(height: 820)),
    ];
}
