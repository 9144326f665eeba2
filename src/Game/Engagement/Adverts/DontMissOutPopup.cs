namespace Velvetine;

/// <summary>Offers gems for a video to a player who leaves the store.</summary>
public sealed class DontMissOutPopup : PopupScreen
{
    const string Placement = AdPlacements.StoreExit;

    public DontMissOutPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("dont_miss_out_title"),
            Ui.PopupBody("dont_miss_out_body"),
            new CurrencyItem(new(CurrencyType.Gems, Game.AdManager.GetReward(Placement)), amount: Ui.Title()),
            Ui.Buttons([Ui.VideoButton("ads_watch", WatchAd)]),
        ], new Presentation(Occasion.Shop, Art.GemPack(1))),
    ];

    public static void ShowIfDue()
    {
        var now = Game.TimeManager.UtcNow;
        var cooldown = TimeSpan.FromMinutes(Game.GameBalance.AdsConfig.ExitStorePopupCooldownMinutes);
        if (Game.AdManager.IsPlacementReadyAndAvailable(Placement) && now - Game.Player.LastViewedExitStorePopup > cooldown
            && Game.ScreenManager.TryCreateScreen<DontMissOutPopup>(out _))
        {
            Game.Player.SetLastViewedExitStorePopupDate(now);
        }
    }

    void WatchAd()
    {
        var reward = Game.AdManager.GetReward(Placement);
        if (reward <= 0)
        {
            Tessel.LogError($"wrong config setup for placement {Placement} reward is 0, can't show rewarded video", Name);
            CloseScreen();
            return;
        }

        Interactable = false;
        Game.AdManager.ShowRewardedVideo(Placement, result =>
        {
            if (result == AdvertisementResult.Success)
                Pay(reward);
            else
                CloseScreen();
        });
    }

    void Pay(int reward)
    {
        Game.Player.AddGems(reward, "dont_miss_out_popup");
        Game.Storage.Save();
        Game.CountersManager.AnimateTrail(CurrencyType.Gems, reward, CloseScreen);
        Game.AnalyticsController.SendRewardedAd(Placement, reward);
    }
}
