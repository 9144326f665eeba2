using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Knows which of the store's free gems can be taken now: the daily bonus, the night bonus and the video.</summary>
public sealed class RewardController(GameBalance balance, ITimeManager clock)
{
    public event Action? OnDailyRewardStatusChange;
    public event Action? OnNightRewardStatusChange;
    public event Action? OnGemsAdVideoStatusChange;

    public bool IsDailyRewardReady { get; private set => Note(ref field, value, OnDailyRewardStatusChange); }

    public bool IsNightyRewardReady { get; private set => Note(ref field, value, OnNightRewardStatusChange); }

    public bool IsGemsAdVideoReady { get; private set => Note(ref field, value, OnGemsAdVideoStatusChange); }

    /// <summary>Until the next video for gems.</summary>
    public TimeSpan VideoWaitLeft => new[] { VideoPauseLeft, Game.AdManager.GetCooldownTimeLeft(AdPlacements.Store) }.Max();

    DateTime Now => clock.Now;

    TimeSpan VideoPauseLeft => Game.TimersManager.TryGetTimer(AdPlacements.Store, out var end) ? end - clock.UtcNow : TimeSpan.Zero;

    /// <summary>The next opening of the bonus's window.</summary>
    public DateTime GetDailyBonusReadyTime(BonusType type)
    {
        var today = Now.Date.AddHours(ConfigOf(type)?.startHour ?? 0);
        return today > Now ? today : today.AddDays(1);
    }

    public void RegisterTiles()
    {
        Game.ItemFactory.Register(Names.Daily, _ => new StoreDailyRewardItem(BonusType.Daily), () => IsDailyRewardReady);
        Game.ItemFactory.Register(Names.Night, _ => new StoreDailyRewardItem(BonusType.Night), () => IsNightyRewardReady);
        Game.ItemFactory.Register(Names.FreeGems, _ => new StoreFreeGemsItem(), () => IsGemsAdVideoReady);
        Game.MainNavigationBar.Badges.Add(NavigationState.Store, CountAvailableRewards);
    }

    public bool IsRewardReadyCheck(BonusType type) =>
        ConfigOf(type) is { } config && Now.Hour >= config.startHour && Now.Hour < config.endHour
        && !IsRewardCollectedToday(type);

    public bool IsRewardCollectedToday(BonusType type) => Game.Player.IsBonusCollectedOn(Now.Date, type);

    public (int StartHour, int EndHour) GetAllowedInterval(BonusType type) =>
        ConfigOf(type) is { } config ? (config.startHour, config.endHour) : default;

    /// <summary>The number on the store's badges.</summary>
    public int CountAvailableRewards() =>
        new[] { IsDailyRewardReady, IsNightyRewardReady, IsGemsAdVideoReady, Game.GemsSubscriptionManager.CanClaimDailyBonus() }
            .Count(ready => ready);

    /// <summary>The gems of the day or of the night, multiplied for a VIP.</summary>
    public Payout GetBonus(BonusType type) => Payout.Gems(ConfigOf(type)?.DailyBonusGems ?? 0)
        .Times(Game.BenefitsManager.IsVip ? balance.SubscriptionsBonusConfig.DailyBonusCoefficient : 1);

    public Payout ClaimBonus(BonusType type)
    {
        if (!IsRewardReadyCheck(type))
            return Payout.None;

        var gems = GetBonus(type);
        gems.Grant($"daily_bonus_{type}", mark: () =>
        {
            Game.Player.SetDailyBonusCollected(Now, type);
            Game.SubscriptionReminderManager.IncrementCollectedReward(gems.AmountOf(CurrencyType.Gems), CurrencyType.Gems);
        });
        RefreshBonusesStatus();
        return gems;
    }

    public async Task<Payout> WatchVideoForGems()
    {
        if (VideoWaitLeft > TimeSpan.Zero)
            return Payout.None;

        var gems = await Game.AdManager.WatchForGems(
            AdPlacements.Store, "store_free_gems", shouldShowUnavailableAdsPopup: true, mark: StartVideoPause, takesBonus: true);
        RefreshBonusesStatus();
        return gems;
    }

    public void RefreshBonusesStatus()
    {
        IsGemsAdVideoReady = Game.AdManager.IsPlacementReadyAndAvailable(AdPlacements.Store);
        IsDailyRewardReady = IsRewardReadyCheck(BonusType.Daily);
        IsNightyRewardReady = IsRewardReadyCheck(BonusType.Night);
    }

    void StartVideoPause() => Game.TimersManager.AddTimer(
        AdPlacements.Store, clock.UtcNow.AddSeconds(balance.AdsConfig.CooldownInSecondsBetweenViews));

    DailyBonusConfig.Config? ConfigOf(BonusType type) => balance.DailyBonus.GetCurrentConfig(type);

    static void Note(ref bool status, bool value, Action? changed)
    {
        if (status == value)
            return;
        status = value;
        changed.RaiseGuarded();
    }
}
