namespace Velvetine;

/// <summary>Says what a VIP gets here, and leads to the VIP screen.</summary>
public sealed class VipPopup : PopupScreen
{
    public VipPopup(string headerLocKey, string bodyLocKey) => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle(headerLocKey),
            Ui.PopupBody(bodyLocKey),
            Ui.Buttons([Ui.Button("vip_more_info", OpenVipScreen)]),
        ], new Presentation(Occasion.Vip, Icons.Crown)),
    ];

    void OpenVipScreen()
    {
        Game.ScreenManager.CreateScreen<SubscriptionScreen>();
        CloseScreen();
    }
}
