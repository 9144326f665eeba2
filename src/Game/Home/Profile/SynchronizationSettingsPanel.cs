namespace Velvetine;

/// <summary>The profile's account page: sign in with a network, move to another one, sign out.</summary>
public sealed class SynchronizationSettingsPanel : Column
{
    SsaSNType _shown;

    public SynchronizationSettingsPanel() => Spacing = Look.Gap;

    static SynchronizationWrapper Synchronization => Game.Synchronization;

    static SsaSNType CurrentNetwork => Game.MetadataStorage.socialNetworkType;

    protected override void OnEnable() => Refresh();

    // The reply to a sign-out can get lost: then an upload brings the news.
    protected override void OnUpdate()
    {
        if (_shown != CurrentNetwork)
            Refresh();
    }

    void Refresh()
    {
        _shown = CurrentNetwork;
        Node[] networks = [.. Synchronization.GetAvailableSocialNetworks().Except([CurrentNetwork]).Select(NetworkButton)];
        Children = Synchronization.IsLoggedIn() ? Linked(networks) : Unlinked(networks);
    }

    static Node[] Unlinked(Node[] networks) => [
        Ui.Card(Ui.Column(Look.Gap, [
            Ui.Sign(Icons.Link),
            Ui.PopupBody("link_acc_explanation"),
            Ui.CenteredRow(Look.Gap, [
                Ui.Label("link_acc_reward"),
                Ui.Tag(tone: Tone.Butter, icon: Art.Gem).Showing($"+{Game.BindRewardManager.GetRewardAmount()}"),
            ]).ShownIf(!Game.BindRewardManager.HasReceivedReward),
        ])),
        .. networks,
    ];

    static Node[] Linked(Node[] networks) => [
        Ui.Card(Ui.Column(Look.Gap, [
            Ui.Sign(Icons.Check),
            Ui.PopupBody("link_acc_linked").Filling("network", CurrentNetwork.DisplayName),
            Ui.Buttons([Ui.QuietButton("link_acc_sign_out", () => AskToLogOut().Forget()).WithIcon(Icons.SignOut)]),
        ])),
        Ui.Label("link_acc_transfer").Soft().Centered().Sized(height: 80).ShownIf(networks.Length > 0),
        .. networks,
    ];

    static PlateButton NetworkButton(SsaSNType network) =>
        Ui.Button("", () => Choose(network).Forget(), Synchronization.IsLoggedIn() ? Tone.Seat : Tone.Paper)
            .With(button => button.Label.Localize("sign_in_network", "network", network.DisplayName.ToUpperInvariant()))
            .Named(network.DisplayName);

    static async Task Choose(SsaSNType network)
    {
        if (!Synchronization.IsLoggedIn() || await AskToTransfer(network))
            await Bind(network);
    }

    static Task<bool> AskToTransfer(SsaSNType network)
    {
        var body = "conflict_option5".Localize(
            new LocPair("loadFromNetwork", CurrentNetwork.DisplayName), new("transferToNetwork", network.DisplayName));
        return SyncPopups.Question(UniversalPopUpView.SyncConflictOption5Popup, body).Ask();
    }

    static async Task Bind(SsaSNType network)
    {
        var wait = SyncPopups.Wait(UniversalPopUpView.SyncBindWaitPopup);
        Game.AnalyticsController.SendEvent(EventNames.BindButtonClicked, ParameterNames.Type, network);
        var result = await Synchronization.BindSocialNetwork(network);
        Game.AnalyticsController.SendEvent(EventNames.BindResult,
            (ParameterNames.Type, network), (ParameterNames.Result, result));

        if (result == BindResult.Failure)
            wait.ShowErrorPopup("conflict_error1".Localize(), "popup_OK_button".Localize(), null, null, enableCloseButton: true);
        else
            wait.CloseScreen();
        if (result == BindResult.Success)
            Synchronization.ReloadGame();
    }

    static async Task AskToLogOut()
    {
        var body = "conflict_option3".Localize("network", CurrentNetwork.DisplayName);
        if (await SyncPopups.Question(UniversalPopUpView.SyncConflictOption3Popup, body).Ask())
            await LogOut();
    }

    static async Task LogOut()
    {
        var wait = SyncPopups.Wait(UniversalPopUpView.SyncLogOutWaitPopup);
        var network = CurrentNetwork;
        var succeeded = await Synchronization.UnbindSocialNetwork();
        wait.CloseScreen();
        Game.AnalyticsController.SendEvent(EventNames.SignOut,
            (ParameterNames.Type, network), (ParameterNames.Result, succeeded));
        if (!succeeded)
        {
            await SyncPopups.Tell(UniversalPopUpView.SyncConflictError2Popup, "conflict_error2".Localize());
            return;
        }

        var news = "save_progress_saved".Localize("social_network", network.DisplayName);
        await SyncPopups.Tell(UniversalPopUpView.SyncProgressSavedPopup, news, "conflict_warning");
        Synchronization.ReloadGame();
    }
}
