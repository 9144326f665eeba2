namespace Velvetine;

/// <summary>What the features add to the hub, one line each.</summary>
public static class FeatureManagers
{
    extension(Game)
    {
        // Content
        public static ChatContentLoader ChatContentLoader => Game.Get<ChatContentLoader>();
        public static NewContentNotificationManager NewContentNotificationManager => Game.Get<NewContentNotificationManager>();
        public static AssetAsyncLoaderCache<Sprite> PhotoAsyncLoaderCache => Game.Get<AssetAsyncLoaderCache<Sprite>>();
        public static AssetAsyncLoaderCache<AudioClip> AudioAsyncLoaderCache => Game.Get<AssetAsyncLoaderCache<AudioClip>>();

        // Interface and home
        public static MainNavigationBar MainNavigationBar => Game.Get<MainNavigationBar>();
        public static StartScreensQueueManager StartScreensQueueManager => Game.Get<StartScreensQueueManager>();
        public static LanguageChangeProposalManager LanguageChangeProposalManager => Game.Get<LanguageChangeProposalManager>();

        // Wallet and rewards
        public static CurrenciesManager CurrenciesManager => Game.Get<CurrenciesManager>();
        public static CountersManager CountersManager => Game.Get<CountersManager>();
        public static AnimationPopupBack AnimationPopupBack => Game.Get<AnimationPopupBack>();
        public static BoosterManager BoosterManager => Game.Get<BoosterManager>();
        public static GoldenTicketsManager GoldenTicketsManager => Game.Get<GoldenTicketsManager>();
        public static DepositManager DepositManager => Game.Get<DepositManager>();
        public static LoyaltySystemManager LoyaltySystemManager => Game.Get<LoyaltySystemManager>();
        public static RetentionBonusManager RetentionBonusManager => Game.Get<RetentionBonusManager>();
        public static RewardController RewardController => Game.Get<RewardController>();
        public static SpecialBonusConfig SpecialBonusConfig => Game.GameBalance.SpecialBonusConfig;
        public static WaitForLaunchManager WaitForLaunchManager => Game.Get<WaitForLaunchManager>();

        // Characters
        public static SwipeableMechanicsManager SwipeableMechanicsManager => Game.Get<SwipeableMechanicsManager>();
        public static SwipesManager SwipesManager => Game.Get<SwipesManager>();
        public static SwipesCurrencyManager SwipesCurrencyManager => Game.Get<SwipesCurrencyManager>();
        public static PremiumCharactersManager PremiumCharactersManager => Game.ChatsManager.PremiumCharactersManager;
        public static EpicCharactersManager EpicCharactersManager => Game.Get<EpicCharactersManager>();
        public static UnlimitedSwipesManager UnlimitedSwipesManager => Game.Get<UnlimitedSwipesManager>();

        // Chat
        public static CutsceneManager CutsceneManager => Game.Get<CutsceneManager>();
        public static ChatsManager ChatsManager => Game.Get<ChatsManager>();
        public static ChatsHistoryManagersCache ChatHistories => Game.Get<ChatsHistoryManagersCache>();
        public static ChatThemeManager ChatThemeManager => Game.Get<ChatThemeManager>();

        // Bank and store
        public static BankController BankController => Game.Get<BankController>();
        public static StoreItemsConfig StoreConfig => Game.GameBalance.StoreConfig;
        public static StoreManager StoreManager => Game.Get<StoreManager>();
        public static StoreTagManager StoreTagManager => Game.Get<StoreTagManager>();
        public static ItemFactory ItemFactory => Game.Get<ItemFactory>();
        public static ShowcaseManager ShowcaseManager => Game.Get<ShowcaseManager>();
        public static TopUpsManager TopUpsManager => Game.Get<TopUpsManager>();
        public static TopUpNotificationManager TopUpNotificationManager => Game.Get<TopUpNotificationManager>();

        // Memberships
        public static BenefitsManager BenefitsManager => Game.Get<BenefitsManager>();
        public static SubscriptionManager SubscriptionManager => Game.Get<SubscriptionManager>();
        public static PerpetualSubscriptionManager PerpetualSubscriptionManager => Game.Get<PerpetualSubscriptionManager>();
        public static GemsSubscriptionManager GemsSubscriptionManager => Game.Get<GemsSubscriptionManager>();
        public static SilverVipMembershipManager SilverVipMembershipManager => Game.Get<SilverVipMembershipManager>();
        public static SubscriptionReminderManager SubscriptionReminderManager => Game.Get<SubscriptionReminderManager>();

        // Offers, and who gets which
        public static PlayerSegmentationManager SegmentationManager => Game.Get<PlayerSegmentationManager>();
        public static SolvencyCohortManager SolvencyCohortManager => Game.Get<SolvencyCohortManager>();
        public static SegmentOfferManagers SegmentOfferManagers => Game.Get<SegmentOfferManagers>();
        public static InstantOfferManager InstantOfferManager => Game.Get<InstantOfferManager>();
        public static DoubleOfferManager DoubleOfferManager => Game.Get<DoubleOfferManager>();
        public static CashbackOfferManager CashbackOfferManager => Game.Get<CashbackOfferManager>();
        public static ProlongedOfferManager ProlongedOfferManager => Game.Get<ProlongedOfferManager>();
        public static PerpetualSubscriptionOfferManager PerpetualSubscriptionOfferManager =>
            Game.Get<PerpetualSubscriptionOfferManager>();
        public static CharactersCardsPackManager CharactersCardsPackManager => Game.Get<CharactersCardsPackManager>();
        public static LegendaryCharacterConversionOfferManager LegendaryCharacterConversionOfferManager =>
            Game.Get<LegendaryCharacterConversionOfferManager>();

        // Live events
        public static EventManager EventManager => Game.Get<EventManager>();
        public static LiveSales LiveSales => Game.Get<LiveSales>();
        public static SuperSaleManager SuperSaleManager => Game.Get<SuperSaleManager>();
        public static DynamicDiscountPaidInteractivesManager DynamicDiscountPaidInteractivesManager =>
            Game.Get<DynamicDiscountPaidInteractivesManager>();

        // Daily goals
        public static DailyCalendarManager DailyCalendarManager => Game.Get<DailyCalendarManager>();
        public static QuestsManager QuestsManager => Game.Get<QuestsManager>();
        public static UniversalCrossPromoManager UniversalCrossPromoManager => Game.Get<UniversalCrossPromoManager>();
        public static AchievementsManager AchievementsManager => Game.Get<AchievementsManager>();
        public static EpicRetentionEventManager EpicRetentionEventManager => Game.Get<EpicRetentionEventManager>();
        public static DatingPassManager DatingPassManager => Game.Get<DatingPassManager>();

        // Games
        public static WheelOfFortuneManager WheelOfFortuneManager => Game.Get<WheelOfFortuneManager>();
        public static LiveOpsWheelOfFortuneManager LiveOpsWheelOfFortuneManager => Game.Get<LiveOpsWheelOfFortuneManager>();
        public static SlotMachineManager SlotMachineManager => Game.Get<SlotMachineManager>();
        public static LuckyChanceManager LuckyChanceManager => Game.Get<LuckyChanceManager>();
        public static LuckyHandManager LuckyHandManager => Game.Get<LuckyHandManager>();
        public static RiskFreeLuckyHandManager RiskFreeLuckyHandManager => Game.Get<RiskFreeLuckyHandManager>();
        public static MiniGamesManager MiniGamesManager => Game.Get<MiniGamesManager>();

        // Adverts
        public static AdManager AdManager => Game.Get<AdManager>();
        public static OfferwallController OfferwallController => Game.Get<OfferwallController>();
        public static AdBonusManager AdBonusManager => Game.Get<AdBonusManager>();
        public static NoAdsManager NoAdsManager => Game.Get<NoAdsManager>();
        public static TicketsForAdManager TicketsForAdManager => Game.Get<TicketsForAdManager>();
        public static AdCarouselManager AdCarouselManager => Game.Get<AdCarouselManager>();

        // Winning and keeping players
        public static ReminderManager ReminderManager => Game.Get<ReminderManager>();
        public static NotificationManager NotificationManager => Game.Get<NotificationManager>();
        public static RateUsManager RateUsManager => Game.Get<RateUsManager>();
        public static BindRewardManager BindRewardManager => Game.Get<BindRewardManager>();
        public static CrossPromoManager CrossPromoManager => Game.Get<CrossPromoManager>();
        public static AnalyticsForUaController AnalyticsForUaController => Game.Get<AnalyticsForUaController>();
        public static AnalyticsThresholder AnalyticsThresholder => Game.Get<AnalyticsThresholder>();

        // Testers' tools: null in a player's game
        public static CheatsManager? CheatsManager => Game.Find<CheatsManager>();
        public static LogManager? LogManager => Game.Find<LogManager>();
    }
}
