namespace Velvetine;

/// <summary>Reminds the player of the gems for linking an account, and leads to the account page.</summary>
public sealed class BindRewardInfoPopup : PopupScreen
{
    public BindRewardInfoPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("bind_reward_info_title"),
            Ui.PopupBody("bind_reward_info_body"),
            Ui.Buttons([Ui.QuietButton("bind_reward_later", CloseScreen), Ui.Button("bind_reward_link", OpenProfileTab)]),
        ], new Presentation(Occasion.Gift, Art.GemPack(2), $"+{Game.BindRewardManager.GetRewardAmount()}")),
    ];

    protected override void OnStart() => Game.BindRewardManager.SetInfoPopupSeen();

    void OpenProfileTab()
    {
        ProfileTab.Open()?.OpenSynchronizationScreen();
        CloseScreen();
    }
}
