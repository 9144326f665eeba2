namespace Velvetine;

/// <summary>Announces booster hours, and explains what a booster does.</summary>
public sealed class BoosterInfoPopup : PopupScreen
{
    readonly Node _main;
    readonly Node _tutorial;
    readonly Node _info;

    public BoosterInfoPopup(double hours, bool withTutorial)
    {
        var boosterTimer = General.GetLocalizedTimer(TimeSpan.FromHours(23), TimerMode.Short, minCounters: 1, maxCounters: 1);
        var profilesTimer = General.TimeLeftAsStringWithFormatting("time_format", new TimeSpan(1, 59, 0));
        Children = [
            Ui.Popup(CloseScreen, [
                _main = Ui.Column(Look.Gap, [
                    Ui.PopupTitle("booster_info_title"),
                    Ui.PopupBody("booster_info_active").Filling("count", hours.Written("0.##")),
                    Ui.Buttons([Ui.RewardButton("reward_collect", CloseScreen)]),
                ]),
                _tutorial = Ui.Column(Look.Gap, [
                    Ui.PopupTitle("booster_tutorial_title"),
                    Ui.Space(4),
                    Effect(Icons.Heart, "booster_tutorial_chats", Ui.Tag("", Tone.Butter, Icons.Lightning).Showing(boosterTimer)),
                    Effect(Icons.Cards, "booster_tutorial_swipes", Ui.Tag("", Tone.Ink, Icons.Clock).Showing(profilesTimer)),
                    Ui.Buttons([Ui.Button("booster_tutorial_ok", CloseScreen)]),
                ]).Hidden(),
            ], new Presentation(Occasion.Perk, Art.Of(CurrencyType.Booster)))
                .Holding(_info = Ui.IconButton(Icons.Info, OpenTutorial).AsIcon(96, Look.TabCorner).Pin(Align.TopLeft, 28, 28)),
        ];
        if (withTutorial)
            OpenTutorial();
    }

    void OpenTutorial()
    {
        _main.IsActive = false;
        _info.IsActive = false;
        _tutorial.IsActive = true;
    }

    static Plate Effect(Sprite icon, string key, Tag example) => Ui.Plate(Tone.Paper2, Ui.Row(28, [
        Ui.Icon(icon, 72).Colored(Look.Cherry),
        Ui.Label(key).Grow(),
        Ui.CenteredColumn(6, [Ui.Tiny("booster_tutorial_example").Soft(), example]),
    ]), padding: 32);
}
