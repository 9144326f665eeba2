namespace Velvetine;

/// <summary>Now and then, as the player leaves a screen, offers a few tickets for a video.</summary>
public sealed class TicketsForAdManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    const string LogChannel = nameof(TicketsForAdManager);

    readonly TicketsForAdConfig _config = balance.TicketsForAdConfig;
    readonly TicketsForAdData _data = storage.GetOrNew<TicketsForAdData>();
    readonly Dictionary<string, int> _screensDisplayAttempts = [];

    public bool IsEventActive => _config.isEnabled
        && Game.Player.GetTimeSinceInstall().TotalHours >= _config.activationDelayInHours
        && Game.SolvencyCohortManager.IsGameEventAvailable(GameEventIds.TicketsForAd);

    bool IsPlayerSpared => (Game.NoAdsManager.HasNoAdsBeenPaid() && !_config.isAvailableIfNoAdsPurchased)
        || (Game.BenefitsManager.IsVip && !_config.isAvailableIfSubscriptionIsActive);

    bool IsTooSoon => Game.AdManager.IsAtPeace
        || Stamps.Since(_data.popupLastViewedDate, clock.Now).TotalMinutes < _config.delayBetweenShowsInMinutes;

    public Payout GetActualReward()
    {
        if (_config.rewards is not [_, ..] rewards)
        {
            Tessel.LogError("Can't get actual reward, reward list is null or empty!", LogChannel);
            return Payout.None;
        }

        if (_data.closedPopupCount < 0 || _data.closedPopupCount >= rewards.Count)
            _data.closedPopupCount = 0;
        return new Payout(rewards[_data.closedPopupCount], BoosterUnits.Minutes);
    }

    /// <summary>Watched or not, the next popup offers the next reward.</summary>
    public void NotifyTicketsForAdPopupClosed() => _data.closedPopupCount++;

    /// <summary>The payout is empty if the video wasn't watched.</summary>
    public async Task<Payout> WatchForReward(string placementId) =>
        await Game.AdManager.TryWatchVideo(placementId, shouldShowUnavailableAdsPopup: true)
            ? GetActualReward().Grant("tickets_for_ad_popup")
            : Payout.None;

    /// <param name="screenId">The screen that has just closed.</param>
    public void TryShowPopup(string screenId)
    {
        if (_config.FindPopupPlacement(screenId) is not { frequency: not 0 } placement)
            return;
        if (placement.adPlacementId is not [_, ..] video)
        {
            Tessel.LogError($"Can't show TicketsForAdPopup after {screenId}: its adPlacementId is empty", LogChannel);
            return;
        }
        if (!CanOffer(video))
            return;

        var attempts = _screensDisplayAttempts.GetValueOrDefault(screenId) + 1;
        _screensDisplayAttempts[screenId] = attempts;
        if (placement.frequency < 0 || attempts % placement.frequency == 0)
            Game.ScreenManager.ShowUnasked(() => CreatePopup(video), () => CanOffer(video));
    }

    bool CanOffer(string placementId) => IsEventActive && !IsTooSoon && !IsPlayerSpared
        && Game.AdManager.IsPlacementReadyAndAvailable(placementId);

    TicketsForAdPopup CreatePopup(string placementId)
    {
        _data.popupLastViewedDate = clock.Now;
        return new TicketsForAdPopup(placementId).With(popup => popup.OnClose += Game.AdManager.KeepPeace);
    }

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class TicketsForAdData
    {
        public int closedPopupCount;
        public DateTime popupLastViewedDate;
    }
}
