namespace Velvetine;

/// <summary>The features' sections of the configuration, one line each.</summary>
public static class FeatureSettings
{
    extension(GameBalance balance)
    {
        public CharacterInfoDB Characters => Game.Get<CharacterInfoDB>();

        public AchievementsConfig AchievementsConfig => balance.GetConfig<AchievementsConfig>();
        public AdBonusConfig AdBonusConfig => balance.GetConfig<AdBonusConfig>();
        public AdCarouselConfig AdCarouselConfig => balance.GetConfig<AdCarouselConfig>();
        public AdManagerConfig AdManagerConfig => balance.GetConfig<AdManagerConfig>();
        public AdManager.Config AdsConfig => balance.GetConfig<AdManager.Config>();
        public AdultContentPopupConfig AdultContentPopupConfig => balance.GetConfig<AdultContentPopupConfig>();
        public AnalyticsForUaConfig AnalyticsForUaConfig => balance.GetConfig<AnalyticsForUaConfig>();
        public AnalyticsForUaCurrencyConfig AnalyticsForUaCurrencyConfig => balance.GetConfig<AnalyticsForUaCurrencyConfig>();
        public AudioMessagePricesConfig AudioMessagePricesConfig => balance.GetConfig<AudioMessagePricesConfig>();
        public BankControllerConfig BankControllerConfig => balance.GetConfig<BankControllerConfig>();
        public BindRewardConfig BindRewardConfig => balance.GetConfig<BindRewardConfig>();
        public BlowKissConfig BlowKissConfig => balance.GetConfig<BlowKissConfig>();
        public BoosterSettings BoosterSettings => balance.GetConfig<BoosterSettings>();
        public StoreCarouselConfig CarouselConfig => balance.GetConfig<StoreCarouselConfig>();
        public CashbackOfferConfig CashbackOfferConfig => balance.GetConfig<CashbackOfferConfig>();
        public CharacterPrioritiesConfig CharacterPrioritiesConfig => balance.GetConfig<CharacterPrioritiesConfig>();
        public CharacterProfilesSharingConfig CharacterProfilesSharingConfig =>
            balance.GetConfig<CharacterProfilesSharingConfig>();
        public CharactersPacksConfig CharactersPacksConfig => balance.GetConfig<CharactersPacksConfig>();
        public ChatBalance ChatBalance => balance.GetConfig<ChatBalance>();
        public ChatSettings ChatSettings => balance.GetConfig<ChatSettings>();
        public ChatThemesRemoteConfig ChatThemesRemoteConfig => balance.GetConfig<ChatThemesRemoteConfig>();
        public ConversionOfferConfig ConversionOfferConfig => balance.GetConfig<ConversionOfferConfig>();
        public CrossPromoConfig CrossPromoConfig => balance.GetConfig<CrossPromoConfig>();
        public CutsceneConfig CutsceneConfig => balance.GetConfig<CutsceneConfig>();
        public DailyBonusConfig DailyBonus => balance.GetConfig<DailyBonusConfig>();
        public DailyCalendarConfig DailyCalendarConfig => balance.GetConfig<DailyCalendarConfig>();
        public DatingPassConfig DatingPassConfig => balance.GetConfig<DatingPassConfig>();
        public DepositConfig DepositConfig => balance.GetConfig<DepositConfig>();
        public DoubleOfferConfig DoubleOfferConfig => balance.GetConfig<DoubleOfferConfig>();
        public DynamicDiscountPaidInteractivesConfig DynamicDiscountPaidInteractivesConfig =>
            balance.GetConfig<DynamicDiscountPaidInteractivesConfig>();
        public EpicCharactersConfig EpicCharactersConfig => balance.GetConfig<EpicCharactersConfig>();
        public EpicRetentionEventConfig EpicRetentionEventConfig => balance.GetConfig<EpicRetentionEventConfig>();
        public EventsConfig EventConfig => balance.GetConfig<EventsConfig>();
        public GemsSubscriptionConfig GemsSubscriptionConfig => balance.GetConfig<GemsSubscriptionConfig>();
        public GenderConfig GenderConfig => balance.GetConfig<GenderConfig>();
        public GoldenTicketsConfig GoldenTicketsConfig => balance.GetConfig<GoldenTicketsConfig>();
        public InstantOfferConfig InstantOfferConfig => balance.GetConfig<InstantOfferConfig>();
        public InterstitialAdsConfig InterstitialAdsConfig => balance.GetConfig<InterstitialAdsConfig>();
        public LegendaryCharacterConversionOfferConfig LegendaryCharacterConversionOfferConfig =>
            balance.GetConfig<LegendaryCharacterConversionOfferConfig>();
        public LiveOpsWheelOfFortuneConfig LiveOpsWheelOfFortunePhotoConfig =>
            balance.GetConfig<LiveOpsWheelOfFortuneConfig>(FirebaseNames.LiveOpsWheelOfFortunePhotoConfig);
        public LiveOpsWheelOfFortuneConfig LiveOpsWheelOfFortuneVoiceConfig =>
            balance.GetConfig<LiveOpsWheelOfFortuneConfig>(FirebaseNames.LiveOpsWheelOfFortuneVoiceConfig);
        public LoyaltySystemConfig LoyaltySystemConfig => balance.GetConfig<LoyaltySystemConfig>();
        public LuckyChanceConfig LuckyChanceConfig => balance.GetConfig<LuckyChanceConfig>();
        public LuckyHandConfig LuckyHandConfig => balance.GetConfig<LuckyHandConfig>();
        public MatchingPairsConfig MatchingPairsConfig => balance.GetConfig<MatchingPairsConfig>();
        public NewContentNotificationConfig NewContentNotificationConfig => balance.GetConfig<NewContentNotificationConfig>();
        public NoAdsOfferConfig NoAdsOfferConfig => balance.GetConfig<NoAdsOfferConfig>();
        public NotificationsConfig NotificationsConfig => balance.GetConfig<NotificationsConfig>();
        public OfferwallConfig OfferwallConfig => balance.GetConfig<OfferwallConfig>();
        public PaidSessionsConfig PaidSessionsConfig => balance.GetConfig<PaidSessionsConfig>();
        public PerpetualSubscriptionOfferConfig PerpetualSubscriptionOfferConfig =>
            balance.GetConfig<PerpetualSubscriptionOfferConfig>();
        public PhotoPricesConfig PhotoPricesConfig => balance.GetConfig<PhotoPricesConfig>(FirebaseNames.PhotoPricesConfig);
        public PremiumCharactersAccessConfig PremiumCharactersAccessConfig => balance.GetConfig<PremiumCharactersAccessConfig>();
        public ProductsConfig ProductsConfig => balance.GetConfig<ProductsConfig>(FirebaseNames.BankProductsConfig);
        public ProlongedOfferConfig ProlongedOfferConfig => balance.GetConfig<ProlongedOfferConfig>();
        public QuestsConfig QuestsConfig => balance.GetConfig<QuestsConfig>();
        public RateUsManager.Config RateUsConfig => balance.GetConfig<RateUsManager.Config>();
        public ReconversionOfferConfig ReconversionOfferConfig => balance.GetConfig<ReconversionOfferConfig>();
        public RemindersConfig RemindersConfig => balance.GetConfig<RemindersConfig>();
        public RetentionBonusSettings RetentionBonusSettings => balance.GetConfig<RetentionBonusSettings>();
        public RiskFreeLuckyHandConfig RiskFreeLuckyHandConfig => balance.GetConfig<RiskFreeLuckyHandConfig>();
        public PlayerSegmentationManager.Config SegmentationConfig => balance.GetConfig<PlayerSegmentationManager.Config>();
        public ShowcaseConfig ShowcaseConfig => balance.GetConfig<ShowcaseConfig>();
        public SilverVipMembershipConfig SilverVipMembershipConfig => balance.GetConfig<SilverVipMembershipConfig>();
        public SlidePuzzleConfig SlidePuzzleConfig => balance.GetConfig<SlidePuzzleConfig>();
        public SlotMachineConfig SlotMachineConfig => balance.GetConfig<SlotMachineConfig>();
        public SocialMediaConfig SocialMediaConfig => balance.GetConfig<SocialMediaConfig>();
        public SolvencyCohortConfig SolvencyCohortConfig => balance.GetConfig<SolvencyCohortConfig>();
        public SpecialBonusConfig SpecialBonusConfig => balance.GetConfig<SpecialBonusConfig>();
        public StartCharactersDeck StartCharactersDeck => balance.GetConfig<StartCharactersDeck>();
        public StarterOfferConfig StarterOfferConfig => balance.GetConfig<StarterOfferConfig>();
        public StoreItemsConfig StoreConfig => balance.GetConfig<StoreItemsConfig>();
        public StoreEpicCharactersConfig StoreEpicCharactersConfig => balance.GetConfig<StoreEpicCharactersConfig>();
        public ProductsConfig StoreNonConsumablesConfig =>
            balance.GetConfig<ProductsConfig>(FirebaseNames.StoreNonConsumableItemsConfig);
        public StorePopupItemsConfig StorePopupConfig => balance.GetConfig<StorePopupItemsConfig>();
        public StoreTabsConfig StoreTabsConfig => balance.GetConfig<StoreTabsConfig>();
        public StoreTagsConfig StoreTagsConfig => balance.GetConfig<StoreTagsConfig>();
        public StoreTicketItemsConfig StoreTicketItemsConfig => balance.GetConfig<StoreTicketItemsConfig>();
        public StoryCompletionRewardConfig StoryCompletionRewardConfig => balance.GetConfig<StoryCompletionRewardConfig>();
        public StoryTimings StoryTimings => balance.GetConfig<StoryTimings>();
        public SubscriptionBenefitsConfig SubscriptionBenefitsConfig => balance.GetConfig<SubscriptionBenefitsConfig>();
        public SubscriptionReminderConfig SubscriptionReminderConfig => balance.GetConfig<SubscriptionReminderConfig>();
        public SubscriptionsBonusConfig SubscriptionsBonusConfig => balance.GetConfig<SubscriptionsBonusConfig>();
        public SubscriptionsConfig SubscriptionsConfig => balance.GetConfig<SubscriptionsConfig>();
        public PhotoPricesConfig SuperHotPhotoPrices =>
            balance.GetConfig<PhotoPricesConfig>(FirebaseNames.SuperHotPhotoPricesConfig);
        public SuperSaleConfig SuperSaleConfig => balance.GetConfig<SuperSaleConfig>();
        public SwipesConfig SwipesConfig => balance.GetConfig<SwipesConfig>();
        public TargetOfferConfig TargetOfferConfig => balance.GetConfig<TargetOfferConfig>();
        public TicketsForAdConfig TicketsForAdConfig => balance.GetConfig<TicketsForAdConfig>();
        public TopUpNotificationsConfig TopUpNotificationsConfig => balance.GetConfig<TopUpNotificationsConfig>();
        public TopUpsConfig TopUpsConfig => balance.GetConfig<TopUpsConfig>();
        public UniversalCrossPromoConfig UniversalCrossPromoConfig => balance.GetConfig<UniversalCrossPromoConfig>();
        public UnlimitedSwipesConfig UnlimitedSwipesConfig => balance.GetConfig<UnlimitedSwipesConfig>();
        public UsersWaterfallConfig UsersWaterfallConfig => balance.GetConfig<UsersWaterfallConfig>();
        public WebViewBankConfig WebViewBankConfig => balance.GetConfig<WebViewBankConfig>();
        public WelcomeBonusConfig WelcomeBonusConfig => balance.GetConfig<WelcomeBonusConfig>();
        public WheelOfFortuneConfig WheelOfFortuneConfig => balance.GetConfig<WheelOfFortuneConfig>();
    }
}
