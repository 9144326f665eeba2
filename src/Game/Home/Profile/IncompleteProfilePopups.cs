namespace Velvetine;

/// <summary>For an old profile that never said whom the player would like to meet.</summary>
public sealed class SetGenderPopup : PopupScreen
{
    public SetGenderPopup() => Children = [
        Ui.Popup(close: null, [
            Ui.Sign(Icons.Heart),
            Ui.PopupTitle("set_gender_title"),
            Ui.PopupBody("set_gender_desc"),
            Ui.Buttons([Ui.QuietButton("gender_everyone", MeetEveryone), Ui.Button("profile_let_me_pick", GoToMenu)]),
        ]),
    ];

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

/// <summary>For an old profile without an avatar.</summary>
public sealed class NewAvatarsPopup : PopupScreen
{
    public NewAvatarsPopup() => Children = [
        Ui.Popup(TakeDefault, [
            Ui.Sign(Icons.Camera),
            Ui.PopupTitle("new_avatars_title"),
            Ui.PopupBody("new_avatars_desc"),
            Ui.Buttons([Ui.Button("profile_let_me_pick", GoToAvatars)]),
        ]),
    ];

    void TakeDefault()
    {
        PlayerAvatars.SetDefaultAvatar();
        CloseScreen();
    }

    void GoToAvatars()
    {
        ProfileTab.Open()?.OpenAvatarsScreen();
        CloseScreen();
    }
}
