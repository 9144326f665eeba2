namespace Velvetine;

/// <summary>Asks for a rating. A no leads on to the feedback popup.</summary>
public sealed class RateUsPopup : PopupScreen
{
    public RateUsPopup() => Children = [
        Ui.Message(Dismiss, Icons.Star, "rate_us_title", "rate_us_desc", [
            Ui.QuietButton("rate_us_later", Decline),
            Ui.Button("rate_us_yes", Accept),
        ]),
    ];

    void Accept()
    {
        CloseScreen();
        Game.RateUsManager.StopAsking();
        Game.RateUsManager.ShowNativeRateUsWindow();
        Game.RateUsManager.SendRateUsResultAnalytics(RateUsManager.PopupResultStoreRating);
    }

    void Decline()
    {
        CloseScreen();
        Game.ScreenManager.CreateScreen<RateUsFeedbackPopup>();
    }

    void Dismiss()
    {
        CloseScreen();
        Game.RateUsManager.SendRateUsResultAnalytics(RateUsManager.PopupResultClosed);
    }
}
