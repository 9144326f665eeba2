namespace Velvetine;

// The sections that have a name of their own, by the alphabet.
public sealed partial class GameBalance
{
    public AchievementsConfig AchievementsConfig => GetConfig<AchievementsConfig>();
    public AdManager.Config AdsConfig => GetConfig<AdManager.Config>();
    public AttReminderConfig AttReminderConfig => GetConfig<AttReminderConfig>();
    public AudioMessagePricesConfig AudioMessagePricesConfig => GetConfig<AudioMessagePricesConfig>();
    public BankControllerConfig BankControllerConfig => GetConfig<BankControllerConfig>();
    public BindRewardConfig BindRewardConfig => GetConfig<BindRewardConfig>();
    public BlowKissConfig BlowKissConfig => GetConfig<BlowKissConfig>();
    public BlurConfig BlurConfig => GetConfig<BlurConfig>();
    public BoosterSettings BoosterSettings => GetConfig<BoosterSettings>();
    public ChatBalance ChatBalance => GetConfig<ChatBalance>();
    public ChatSettings ChatSettings => GetConfig<ChatSettings>();
    public CutsceneConfig CutsceneConfig => GetConfig<CutsceneConfig>();
    public DailyBonusConfig DailyBonus => GetConfig<DailyBonusConfig>();
    public EpicCharactersConfig EpicCharactersConfig => GetConfig<EpicCharactersConfig>();
    public EventsConfig EventConfig => GetConfig<EventsConfig>();
    public FeaturesConfig Features => GetConfig<FeaturesConfig>();
    public BalanceGeneralVars GeneralSettings => GetConfig<BalanceGeneralVars>();
    public GoldenTicketsConfig GoldenTicketsConfig => GetConfig<GoldenTicketsConfig>();
    public InactivityTrackerConfig InactivityTrackerConfig => GetConfig<InactivityTrackerConfig>();
    public NotificationsConfig NotificationsConfig => GetConfig<NotificationsConfig>();
    public PaidSessionsConfig PaidSessionsConfig => GetConfig<PaidSessionsConfig>();
    public PhotoPricesConfig PhotoPricesConfig => GetConfig<PhotoPricesConfig>(FirebaseNames.PhotoPricesConfig);
    public PremiumCharactersAccessConfig PremiumCharactersAccessConfig => GetConfig<PremiumCharactersAccessConfig>();
    public ProductsConfig ProductsConfig => GetConfig<ProductsConfig>(FirebaseNames.BankProductsConfig);
    public RateUsManager.Config RateUsConfig => GetConfig<RateUsManager.Config>();
    public RemindersConfig RemindersConfig => GetConfig<RemindersConfig>();
    public RetentionBonusSettings RetentionBonusSettings => GetConfig<RetentionBonusSettings>();
    public PlayerSegmentationManager.Config SegmentationConfig => GetConfig<PlayerSegmentationManager.Config>();
    public SolvencyCohortConfig SolvencyCohortConfig => GetConfig<SolvencyCohortConfig>();
    public SpecialBonusConfig SpecialBonusConfig => GetConfig<SpecialBonusConfig>();
    public StartCharactersDeck StartCharactersDeck => GetConfig<StartCharactersDeck>();
    public StartGameVideoConfig StartGameVideoConfig => GetConfig<StartGameVideoConfig>();
    public StoreItemsConfig StoreConfig => GetConfig<StoreItemsConfig>();
    public StoreEpicCharactersConfig StoreEpicCharactersConfig => GetConfig<StoreEpicCharactersConfig>();
    public ProductsConfig StoreNonConsumablesConfig => GetConfig<ProductsConfig>(FirebaseNames.StoreNonConsumableItemsConfig);
    public StorePopupItemsConfig StorePopupConfig => GetConfig<StorePopupItemsConfig>();
    public StoreTabsConfig StoreTabsConfig => GetConfig<StoreTabsConfig>();
    public StoreTagsConfig StoreTagsConfig => GetConfig<StoreTagsConfig>();
    public StoreTicketItemsConfig StoreTicketItemsConfig => GetConfig<StoreTicketItemsConfig>();
    public StoryCompletionRewardConfig StoryCompletionRewardConfig => GetConfig<StoryCompletionRewardConfig>();
    public StoryTimings StoryTimings => GetConfig<StoryTimings>();
    public SubscriptionBenefitsConfig SubscriptionBenefitsConfig => GetConfig<SubscriptionBenefitsConfig>();
    public SubscriptionsBonusConfig SubscriptionsBonusConfig => GetConfig<SubscriptionsBonusConfig>();
    public SubscriptionsConfig SubscriptionsConfig => GetConfig<SubscriptionsConfig>();
    public PhotoPricesConfig SuperHotPhotoPrices => GetConfig<PhotoPricesConfig>(FirebaseNames.SuperHotPhotoPricesConfig);
    public SwipesConfig SwipesConfig => GetConfig<SwipesConfig>();
    public UnlimitedSwipesConfig UnlimitedSwipesConfig => GetConfig<UnlimitedSwipesConfig>();
    public UsersWaterfallConfig UsersWaterfallConfig => GetConfig<UsersWaterfallConfig>();
    public WelcomeBonusConfig WelcomeBonusConfig => GetConfig<WelcomeBonusConfig>();
}
