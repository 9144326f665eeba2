namespace Velvetine;

/// <summary>Introduces the web shop, once.</summary>
public sealed class TopUpReminderInfoPopup : PopupScreen
{
    public TopUpReminderInfoPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.Sign(Icons.Storefront),
            Ui.PopupTitle("topup_reminder_title"),
            Ui.PopupBody("topup_reminder_body"),
            Ui.Buttons([Ui.Button("topup_visit", Visit)]),
        ]),
    ];

    void Visit()
    {
        Game.TopUpsManager.OpenShowcase("top_up_popup");
        CloseScreen();
    }
}
