namespace Velvetine;

/// <summary>Asks for a rating. A no leads on to the feedback popup.</summary>
public sealed class RateUsPopup : PopupScreen
{
    public RateUsPopup() => Children = [
        Ui.Popup(Dismiss, [
            Ui.Sign(Icons.Star),
            Ui.PopupTitle("rate_us_title"),
            Ui.PopupBody("rate_us_desc"),
            Ui.Buttons([Ui.QuietButton("rate_us_later", Decline), Ui.Button("rate_us_yes", Accept)]),
        ]),
    ];

    void Accept()
    {
        CloseScreen();
        Game.RateUsManager.WindowSeen(appRated: true);
        Game.RateUsManager.ShowNativeRateUsWindow();
        Game.RateUsManager.SendRateUsResultAnalytics(RateUsManager.PopupResultStoreRating);
    }

    void Decline()
    {
        CloseScreen();
        Game.RateUsManager.WindowSeen(appRated: false);
        Game.ScreenManager.CreateScreen<RateUsFeedbackPopup>();
    }

    void Dismiss()
    {
        CloseScreen();
        Game.RateUsManager.WindowSeen(appRated: false);
        Game.RateUsManager.SendRateUsResultAnalytics(RateUsManager.PopupResultClosed);
    }
}
