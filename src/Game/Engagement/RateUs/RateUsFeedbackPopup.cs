namespace Velvetine;

/// <summary>Offers a mail to the support team to a player who didn't want to rate the game.</summary>
public sealed class RateUsFeedbackPopup : PopupScreen
{
    public RateUsFeedbackPopup() => Children = [
        Ui.Message(NotNow, Icons.EnvelopeSimple, "rate_us_feedback_title", "rate_us_feedback_desc", [
            Ui.QuietButton("rate_us_not_now", NotNow),
            Ui.Button("rate_us_email", WriteMail),
        ]),
    ];

    void WriteMail()
    {
        Game.RateUsManager.StopAsking();
        FeedbackSender.SendFeedback(FeedbackSender.RateUsSource);
        CloseWith(RateUsManager.PopupResultEmailFeedback);
    }

    void NotNow() => CloseWith(RateUsManager.PopupResultNotNow);

    void CloseWith(string result)
    {
        CloseScreen();
        Game.RateUsManager.SendRateUsResultAnalytics(result);
    }
}
