namespace Velvetine;

/// <summary>Introduces the web shop, once.</summary>
public sealed class TopUpReminderInfoPopup : PopupScreen
{
    public TopUpReminderInfoPopup() => Children = [
        Ui.Message(CloseScreen, Icons.Storefront, "topup_reminder_title", "topup_reminder_body", [
            Ui.Button("topup_visit", Visit),
        ]),
    ];

    void Visit()
    {
        Game.TopUpsManager.OpenShowcase("top_up_popup");
        CloseScreen();
    }
}
