namespace Velvetine;

/// <summary>Reminds the player of the gems for linking an account, and leads to the account page.</summary>
public sealed class BindRewardInfoPopup : PopupScreen
{
    public BindRewardInfoPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("bind_reward_info_title"),
            Ui.PopupBody("bind_reward_info_body"),
            Ui.Buttons([Ui.QuietButton("bind_reward_later", CloseScreen), Ui.Button("bind_reward_link", OpenProfileTab)]),
        ], new BindRewardPicture()),
    ];

    protected override void OnStart() => Game.BindRewardManager.SetInfoPopupSeen();

    void OpenProfileTab()
    {
        ProfileTab.Open()?.OpenSynchronizationScreen();
        CloseScreen();
    }
}

/// <summary>Hands over the gems for linking an account.</summary>
public sealed class BindRewardClaimPopup : PopupScreen
{
    readonly PlateButton _collect;

    public BindRewardClaimPopup() => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle("bind_reward_claim_title"),
            Ui.PopupBody("bind_reward_claim_body"),
            Ui.Buttons([_collect = Ui.RewardButton("bind_reward_collect", Claim)]),
        ], new BindRewardPicture()),
    ];

    void Claim()
    {
        _collect.Interactable = false;
        Game.BindRewardManager.ClaimReward();
        Game.CountersManager.AnimateTrail(CurrencyType.Gems, Game.BindRewardManager.GetRewardAmount(), CloseScreen);
    }
}

/// <summary>Somebody to the player's taste, presenting the gems.</summary>
sealed class BindRewardPicture : Node
{
    public BindRewardPicture()
    {
        var mascot = Game.Player.PreferredGender == Gender.Male ? "man" : "woman";
        PreferredHeight = 620;
        Children = [
            new Curtain(),
            new Image(Art.Named($"Mascots/{mascot}.webp")).Sized(620, 720).Pin(Align.TopLeft, 10, 20),
            new Image(Art.GemPack(2)).Square(320).Pin(Align.BottomRight, 70, 20),
            Ui.Seal(Ui.Title().Showing($"+{Game.BindRewardManager.GetRewardAmount()}"), 264).Pin(Align.TopRight, 140, 60),
        ];
    }
}
