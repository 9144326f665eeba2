namespace Velvetine;

[BalanceConfig(FirebaseNames.SubscriptionReminderConfig)]
public sealed class SubscriptionReminderConfig : ConfigBase
{
    public int remindIntervalDays = 7;
    public int boosterToGemsConversionRate = 3;
}

/// <summary>The count since the last reminder. Class and field names are keys in the save file.</summary>
public sealed class SubscriptionReminderData
{
    public DateTime lastCheckDate;
    public int collectedRewards;
    public bool isVipStatusActive;

    /// <summary>Part of the format; nothing writes it.</summary>
    public int reminderIntervalDays;
}

/// <summary>Counts the gems of the daily bonuses, and tells every few days what the VIP pass makes of them.</summary>
public sealed class SubscriptionReminderManager(Storage storage, GameBalance balance, ITimeManager clock)
{
    readonly SubscriptionReminderData _data = storage.GetOrNew<SubscriptionReminderData>();
    readonly SubscriptionReminderConfig _config = balance.SubscriptionReminderConfig;

    public int CollectedRewards => _data.collectedRewards;

    /// <summary>What an interval brings to a player who misses no bonus.</summary>
    public int NormalRewardsMax => _config.remindIntervalDays * (GemsOf(BonusType.Daily) + GemsOf(BonusType.Night));

    public int VipRewardsMax => NormalRewardsMax * balance.SubscriptionsBonusConfig.DailyBonusCoefficient;

    DateTime Now => clock.UtcNow;

    public void Init()
    {
        if (_data.lastCheckDate == default)
            _data.lastCheckDate = Now;
        Game.BenefitsManager.OnBenefitsChanged += StartOverIfPassChanged;
    }

    public void IncrementCollectedReward(int amount, CurrencyType currency)
    {
        // A pass that ran out while the game was closed has announced no change.
        StartOverIfPassChanged();
        _data.collectedRewards += currency switch
        {
            CurrencyType.Gems => amount,
            CurrencyType.Booster => amount * _config.boosterToGemsConversionRate,
            _ => 0,
        };
        PushIfNeed();
    }

    public void ResetCollectedReward() => _data.collectedRewards = 0;

    void PushIfNeed()
    {
        if (CollectedRewards == 0 || Stamps.Since(_data.lastCheckDate, Now).Days < _config.remindIntervalDays)
            return;
        Game.ReminderManager.AddReminder(new SubscriptionReminder(this));
        _data.lastCheckDate = Now;
    }

    // Not during start-up, where the benefits arrive one by one and the pass may be the last.
    void StartOverIfPassChanged()
    {
        if (!Game.GameStateHandler.HasSessionStarted || Game.BenefitsManager.IsVip == _data.isVipStatusActive)
            return;

        _data.isVipStatusActive = Game.BenefitsManager.IsVip;
        _data.lastCheckDate = Now;
        ResetCollectedReward();
    }

    int GemsOf(BonusType type) => balance.DailyBonus.GetCurrentConfig(type)?.DailyBonusGems ?? 0;
}
