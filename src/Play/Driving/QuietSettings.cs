namespace Velvetine.Play;

/// <summary>Switches off whatever opens by itself or changes a price, so that no test depends on what is on offer.</summary>
static class QuietSettings
{
    static readonly Switch[] Switches =
    [
        Off<PlayerSegmentationManager.Config>(it => it.Segments = []),
        Off<GemsSubscriptionConfig>(it => it.enabled = false),
        Off<LoyaltySystemConfig>(it => it.levels = [it.levels[0]]),
        Off<StarterOfferConfig>(it => it.isEnabled = false),
        Off<ConversionOfferConfig>(it => it.isEnabled = false),
        Off<TargetOfferConfig>(it => it.isEnabled = false),
        Off<ReconversionOfferConfig>(it => it.isEnabled = false),
        Off<InstantOfferConfig>(it => it.isEnabled = false),
        Off<DoubleOfferConfig>(it => it.isEnabled = false),
        Off<CashbackOfferConfig>(it => it.isEnabled = false),
        Off<ProlongedOfferConfig>(it => it.isEnabled = false),
        Off<PerpetualSubscriptionOfferConfig>(it => it.enabled = false),
        Off<EventsConfig>(config => config.Events = []),
        Off<NotificationsConfig>(it => it.Notifications = []),
        Off<DynamicDiscountPaidInteractivesConfig>(config => config.isEnabled = false),
        Off<WheelOfFortuneConfig>(it => it.swipeableCardDailyShownLimit = 0),
        Off<DailyCalendarConfig>(it => it.maxSwipeableCardsPerDay = 0),
        Off<DatingPassConfig>(it => it.isEnabled = false),
        Off<SlotMachineConfig>(it => it.isEnabled = false),
        Off<EpicRetentionEventConfig>(it => it.delayAfterInstallHours = 1_000_000),
        Off<LegendaryCharacterConversionOfferConfig>(it => it.isEnabled = false),
        Off<CharactersPacksConfig>(it => it.isEnabled = false),
        Off<LuckyChanceConfig>(it => it.isEnabled = false),
        Off<RemindersConfig>(it =>
            it.reminderConfigs = [.. Enum.GetValues<ReminderType>().Select(type => new ReminderConfig { reminderType = type })]),
        Off<InterstitialAdsConfig>(it => it.InterstitialConfigs = []),
        Off<TicketsForAdConfig>(it => it.isEnabled = false),
        Off<AdCarouselConfig>(it => it.isEnabled = false),
        Off<AdBonusConfig>(it => it.isEnabled = false),
    ];

    /// <param name="shipped">The keys of the sections that stay as they are shipped.</param>
    public static void Publish(FolderRemoteConfig config, IEnumerable<string> shipped)
    {
        foreach (var quiet in Switches.ExceptBy(shipped, it => it.Key))
            config.Publish(quiet.Section, quiet.Key);
    }

    /// <summary>The shipped section with one change.</summary>
    static Switch Off<T>(Action<T> change) where T : ConfigBase
    {
        var section = ConfigToolHelper.ReadDefault<T>();
        change(section);
        return new(BalanceConfigAttribute.KeyOf(typeof(T)), section);
    }

    sealed record Switch(string Key, ConfigBase Section);
}
