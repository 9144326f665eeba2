namespace Velvetine;

/// <summary>A notice whose button leads to the web shop.</summary>
public abstract class TopUpNotificationPopup(TopUpNotificationShowPoint showPoint) : PopupScreen
{
    protected void Visit(string url, string source)
    {
        Game.Links.OpenWebPage(url);
        var moment = showPoint switch
        {
            TopUpNotificationShowPoint.GameStart => "game_start",
            TopUpNotificationShowPoint.StoreEnter => "store_enter",
            _ => "payment_made",
        };
        Game.AnalyticsController.SendEvent(EventNames.TopupNotificationPopupClick,
            (ParameterNames.Source, source), (ParameterNames.Url, url), (ParameterNames.ShowPoint, moment));
        CloseScreen();
    }
}

/// <summary>Says that a gift waits in the web shop.</summary>
public sealed class TopUpFreeGiftPopup : TopUpNotificationPopup
{
    public TopUpFreeGiftPopup(TopUpNotificationShowPoint showPoint) : base(showPoint) => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("topup_gift_title"),
            Ui.PopupBody("topup_gift_body"),
            Ui.Buttons([Ui.RewardButton("topup_gift_get", () => Visit(Game.TopUpsManager.URL, "top_up_free_gift_popup"))]),
        ], new Presentation(Occasion.Shop, Art.GemPack(4))),
    ];
}

/// <summary>Says that the web shop gives more gems for the same money.</summary>
public sealed class TopUpDiscountPopup : TopUpNotificationPopup
{
    public TopUpDiscountPopup(TopUpNotificationShowPoint showPoint, int percent) : base(showPoint) => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("topup_discount_title"),
            Ui.PopupBody("topup_discount_body"),
            Ui.Buttons([Ui.Button("topup_visit", () => Visit(Game.TopUpsManager.ShowcaseUrl, "top_up_discount_popup"))]),
        ], new Presentation(Occasion.Shop, Art.GemPack(2), $"+{percent}%")),
    ];
}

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
