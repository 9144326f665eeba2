namespace Velvetine;

/// <summary>A notice whose button leads to the web shop.</summary>
public abstract class TopUpNotificationPopup(TopUpNotificationShowPoint showPoint) : OfferPopup
{
    /// <param name="url">As the settings have it: the address that opens may hold a key, which analytics needn't know.</param>
    protected void Visit(string? url, string source)
    {
        Game.Links.OpenWebPage(Game.Client.FillInAddress(url));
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
