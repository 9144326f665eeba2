namespace Velvetine;

/// <summary>For an old profile that never said whom the player would like to meet.</summary>
public sealed class SetGenderPopup : PopupScreen
{
    public SetGenderPopup() => Children = [
        Ui.Message(close: null, Icons.Heart, "set_gender_title", "set_gender_desc", [
            Ui.QuietButton("gender_everyone", MeetEveryone),
            Ui.Button("profile_let_me_pick", GoToMenu),
        ]),
    ];

    public static BaseScreen? ShowIfNeed() =>
        Game.Player.PreferredGender == Gender.None ? Game.ScreenManager.ShowUnasked(() => new SetGenderPopup()) : null;

    void MeetEveryone()
    {
        Game.Player.SetPreferredGender(Gender.Everyone);
        CloseScreen();
    }

    void GoToMenu()
    {
        ProfileTab.Open()?.SwitchPreferredGenderScreen();
        CloseScreen();
    }
}
