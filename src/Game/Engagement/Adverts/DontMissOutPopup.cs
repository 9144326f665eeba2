namespace Velvetine;

/// <summary>Offers gems for a video to a player who leaves the store.</summary>
public sealed class DontMissOutPopup : OfferPopup
{
    const string Placement = AdPlacements.StoreExit;

    public DontMissOutPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("dont_miss_out_title"),
            Ui.PopupBody("dont_miss_out_body"),
            new CurrencyItem(Payout.Gems(Game.AdManager.GetReward(Placement)), Ui.Title()),
            Ui.Buttons([Ui.VideoButton("ads_watch", () => WatchAd().Forget())]),
        ], new Presentation(Occasion.Shop, Art.GemPack(1))),
    ];

    /// <summary>Nothing, if something else is under way: it belongs to the moment of leaving.</summary>
    public static void ShowIfDue()
    {
        var cooldown = TimeSpan.FromMinutes(Game.GameBalance.AdsConfig.ExitStorePopupCooldownMinutes);
        if (Game.AdManager.IsPlacementReadyAndAvailable(Placement)
            && Game.TimeManager.UtcNow - Game.Player.LastViewedExitStorePopup > cooldown)
        {
            Game.ScreenManager.ShowUnasked(Create, isStillWanted: () => false);
        }
    }

    static DontMissOutPopup Create()
    {
        Game.Player.SetLastViewedExitStorePopupDate(Game.TimeManager.UtcNow);
        return new DontMissOutPopup();
    }

    async Task WatchAd()
    {
        if (Game.AdManager.GetReward(Placement) <= 0)
        {
            Tessel.LogError($"wrong config setup for placement {Placement} reward is 0, can't show rewarded video", Name);
            CloseScreen();
            return;
        }

        Interactable = false;
        var gems = await Game.AdManager.WatchForGems(Placement, "dont_miss_out_popup");
        gems.Fly(then: CloseScreen);
    }
}
