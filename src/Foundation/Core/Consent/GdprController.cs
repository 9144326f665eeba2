namespace Velvetine;

/// <summary>Holds up start-up until the player has accepted the current privacy agreement.</summary>
public sealed class GdprController(IPrivacyAgreement agreement)
{
    /// <summary>True when the player accepted just now, false when there was no need to ask.</summary>
    public async Task<bool> ShowGdprIfNeed()
    {
        if (agreement.ReasonToShow == AgreementReason.None)
            return false;

        var accepted = new TaskCompletionSource();
        var marker = Game.TimeMarkerManager.StartMarker(TimeMarkerNames.GdprUserAction);
        Game.ScreenManager.Show(new GdprPopup(() => accepted.TrySetResult()));
        Game.AnalyticsController.SendEvent(EventNames.GdprShown);
        marker.Finish();

        await accepted.Task;
        agreement.Accept(adsConsent: false);
        return true;
    }
}
