namespace Velvetine;

/// <summary>A few tickets for one video.</summary>
public sealed class TicketsForAdPopup : OfferPopup
{
    static readonly Casting Casting =
        new("tickets_for_ad_title", "tickets_for_ad_joke", Stock.Paper, "sami", Pose.Portrait, Backdrop.Snapshot("old_map"));

    public TicketsForAdPopup(string placementId)
    {
        var reward = Game.TicketsForAdManager.GetActualReward();
        Children = [
            Ui.Postcard(Casting, CloseScreen, Ui.Sums(reward.Rewards, reward.BoosterUnits), [
                Ui.VideoButton("ads_watch_and_collect", () => Watch(placementId).Forget()),
            ]).Stating("tickets_for_ad_facts"),
        ];
        OnClose += Game.TicketsForAdManager.NotifyTicketsForAdPopupClosed;
    }

    async Task Watch(string placementId)
    {
        var reward = await Game.TicketsForAdManager.WatchForReward(placementId);
        if (reward.IsEmpty)
            return;
        CloseScreen();
        reward.Fly();
    }
}
