namespace Velvetine;

/// <summary>For an old profile without an avatar.</summary>
public sealed class NewAvatarsPopup : PopupScreen
{
    public NewAvatarsPopup() => Children = [
        Ui.Message(TakeDefault, Icons.Camera, "new_avatars_title", "new_avatars_desc", [
            Ui.Button("profile_let_me_pick", GoToAvatars),
        ]),
    ];

    public static BaseScreen? ShowIfNeed() =>
        Game.Player.CurrentAvatarId.IsNullOrEmpty() ? Game.ScreenManager.ShowUnasked(() => new NewAvatarsPopup()) : null;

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
