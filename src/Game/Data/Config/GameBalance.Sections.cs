namespace Velvetine;

// The sections that have a name of their own, one line each.
public sealed partial class GameBalance
{
    public BalanceGeneralVars GeneralSettings => GetConfig<BalanceGeneralVars>();
    public AudioMessagePricesConfig AudioMessagePricesConfig => GetConfig<AudioMessagePricesConfig>();
    public PhotoPricesConfig PhotoPricesConfig => GetConfig<PhotoPricesConfig>(FirebaseNames.PhotoPricesConfig);
    public PhotoPricesConfig SuperHotPhotoPricesConfig => GetConfig<PhotoPricesConfig>(FirebaseNames.SuperHotPhotoPricesConfig);
    public BoosterSettings BoosterSettings => GetConfig<BoosterSettings>();
    public GoldenTicketsConfig GoldenTicketsConfig => GetConfig<GoldenTicketsConfig>();
    public DailyBonusConfig DailyBonusConfig => GetConfig<DailyBonusConfig>();
    public RetentionBonusSettings RetentionBonusSettings => GetConfig<RetentionBonusSettings>();
    public WelcomeBonusConfig WelcomeBonusConfig => GetConfig<WelcomeBonusConfig>();
    public SpecialBonusConfig SpecialBonusConfig => GetConfig<SpecialBonusConfig>();
    public BindRewardConfig BindRewardConfig => GetConfig<BindRewardConfig>();
    public BlowKissConfig BlowKissConfig => GetConfig<BlowKissConfig>();
    public CutsceneConfig CutsceneConfig => GetConfig<CutsceneConfig>();
    public ChatBalance ChatBalance => GetConfig<ChatBalance>();
    public ChatSettings ChatSettings => GetConfig<ChatSettings>();
    public PaidSessionsConfig PaidSessionsConfig => GetConfig<PaidSessionsConfig>();
    public StoryCompletionRewardConfig StoryCompletionRewardConfig => GetConfig<StoryCompletionRewardConfig>();
    public StoryTimings StoryTimings => GetConfig<StoryTimings>();
    public SwipesConfig SwipesConfig => GetConfig<SwipesConfig>();
    public FeaturesConfig Features => GetConfig<FeaturesConfig>();
    public ProductsConfig ProductsConfig => GetConfig<ProductsConfig>(FirebaseNames.BankProductsConfig);
    public ProductsConfig StoreNonConsumablesConfig => GetConfig<ProductsConfig>(FirebaseNames.StoreNonConsumableItemsConfig);
    public AdManager.Config AdsConfig => GetConfig<AdManager.Config>();
    public StoreItemsConfig StoreConfig => GetConfig<StoreItemsConfig>();
    public StorePopupItemsConfig StorePopupConfig => GetConfig<StorePopupItemsConfig>();
    public SubscriptionsConfig SubscriptionsConfig => GetConfig<SubscriptionsConfig>();
    public SubscriptionsBonusConfig SubscriptionsBonusConfig => GetConfig<SubscriptionsBonusConfig>();
    public SolvencyCohortConfig SolvencyCohortConfig => GetConfig<SolvencyCohortConfig>();
    public PlayerSegmentationManager.Config SegmentationConfig => GetConfig<PlayerSegmentationManager.Config>();
}
