/*
 * Gives the rest of the program static access to the managers of the running game. The properties
 * store nothing: each read is a fresh lookup by type through Get, or a forward to Platform,
 * GameBalance or ChatsManager. A manager can be read only after start-up has added it, so code
 * that may run earlier uses Find and checks for null, as OnFocusChanged does. Being in the hub
 * doesn't mean being started, since some managers get their Init or InitOnStart well after Add.
 * The groups follow topics, not the order of construction.
 */
namespace Velvetine;

// What the hub publishes, one line each.
public sealed partial class Game
{
    // Platform
    public static ILinks Links => Platform.Links;
    /// <summary>
    /// Forwarded from Platform without a lookup in the hub, so it doesn't depend on how far
    /// start-up has come.
    /// </summary>
    public static IShareSheet ShareSheet => Platform.ShareSheet;
    /// <summary>
    /// The platform's analytics service under another name; AnalyticsController below is a separate
    /// object, held by the hub.
    /// </summary>
    public static IAnalyticsService CrashReporting => Platform.Analytics;

    // Core
    public static GameStateHandler GameStateHandler => Get<GameStateHandler>();
    /// <summary>
    /// Added in InitOnAwake together with GameStateHandler, before the asynchronous steps, so both
    /// can be used while the game is still loading.
    /// </summary>
    public static ServiceInitializeAnnouncer ServiceInitializeAnnouncer => Get<ServiceInitializeAnnouncer>();
    /// <summary>
    /// Its InitOnLoad is awaited before TimersManager is built on it. Saving reads Now from here to
    /// stamp the player's last activity.
    /// </summary>
    public static TimeManager TimeManager => Get<TimeManager>();
    public static TimersManager TimersManager => Get<TimersManager>();
    public static AudioManager AudioManager => Get<AudioManager>();
    public static StartGameVideoController VideoController => Get<StartGameVideoController>();
    /// <summary>
    /// Tick reads this property directly because it runs only after start-up. OnFocusChanged uses
    /// Find for the same manager, since focus can change before it has been added.
    /// </summary>
    public static SessionTimeHandler SessionTimeHandler => Get<SessionTimeHandler>();
    public static InactivityTracker InactivityTracker => Get<InactivityTracker>();
    public static FacebookController FbController => Get<FacebookController>();
    public static KORBController KORBController => Platform.KORBController;
    /// <summary>
    /// Looked up in the hub although Platform holds the same object, so it can be read only once
    /// InitOnFirebaseLoaded has added it. KORBController above comes straight from Platform.
    /// </summary>
    public static DidomiController DidomiController => Get<DidomiController>();

    // Data
    public static RemoteConfigController RemoteConfig => Get<RemoteConfigController>();
    /// <summary>
    /// Created before the remote configuration is loaded. Finding it here doesn't mean that its
    /// values have arrived; that holds from the OnRemoteConfigLoaded state on.
    /// </summary>
    public static GameBalance GameBalance => Get<GameBalance>();
    public static Storage Storage => Get<Storage>();
    /// <summary>
    /// Written by SaveAllToStorage after Storage, under a guard of its own, so a failed synced save
    /// doesn't prevent the local one.
    /// </summary>
    public static LocalStorage LocalStorage => Get<LocalStorage>();
    public static MetadataStorage MetadataStorage => Get<MetadataStorage>();
    /// <summary>
    /// Receives its BenefitsManager only late in InitOnFirebaseLoaded, after the top-ups and the
    /// bank.
    /// </summary>
    public static Player Player => Get<Player>();
    public static LocalizationManager LocalizationManager => Get<LocalizationManager>();
    public static AnalyticsController AnalyticsController => Get<AnalyticsController>();
    public static TimeMarkerManager TimeMarkerManager => Get<TimeMarkerManager>();

    // Server
    public static Client Client => Get<Client>();
    public static InternetConnectionCheckManager Connection => Get<InternetConnectionCheckManager>();
    public static SynchronizationWrapper Synchronization => Get<SynchronizationWrapper>();

    // Content
    public static BundlesManager BundlesManager => Get<BundlesManager>();
    public static ContentStyleController StyleController => Get<ContentStyleController>();
    public static ChatContentLoader ChatContentLoader => Get<ChatContentLoader>();
    public static NewContentNotificationManager NewContentNotificationManager => Get<NewContentNotificationManager>();
    public static AssetAsyncLoaderCache<Sprite> PhotoAsyncLoaderCache => Get<AssetAsyncLoaderCache<Sprite>>();
    /// <summary>
    /// Differs from the photo cache only in its type argument, and that argument is what selects
    /// the right entry in the hub.
    /// </summary>
    public static AssetAsyncLoaderCache<AudioClip> AudioAsyncLoaderCache => Get<AssetAsyncLoaderCache<AudioClip>>();

    // Interface and home
    public static UILayers UILayers => Get<UILayers>();
    public static BlurredSpritesManager BlurredSpritesManager => Get<BlurredSpritesManager>();
    public static UiBlocker UIBlocker => Get<UiBlocker>();
    public static ScreenManager ScreenManager => Get<ScreenManager>();
    public static MainNavigationBar MainNavigationBar => Get<MainNavigationBar>();
    public static StartScreensQueueManager StartScreensQueueManager => Get<StartScreensQueueManager>();
    public static LanguageChangeProposalManager LanguageChangeProposalManager => Get<LanguageChangeProposalManager>();

    // Wallet and rewards
    public static CurrenciesManager CurrenciesManager => Get<CurrenciesManager>();
    /// <summary>
    /// Its counters are initialised once CurrenciesManager exists, and their display values are
    /// updated again after the bank has started.
    /// </summary>
    public static CountersManager CountersManager => Get<CountersManager>();
    public static AnimationPopupBack AnimationPopupBack => Get<AnimationPopupBack>();
    public static BoosterManager BoosterManager => Get<BoosterManager>();
    public static GoldenTicketsManager GoldenTicketsManager => Get<GoldenTicketsManager>();
    /// <summary>
    /// An example of topic before order: it stands with the wallet but is built after the adverts,
    /// because its constructor takes AdManager.
    /// </summary>
    public static DepositManager DepositManager => Get<DepositManager>();
    public static LoyaltySystemManager LoyaltySystemManager => Get<LoyaltySystemManager>();
    public static RetentionBonusManager RetentionBonusManager => Get<RetentionBonusManager>();
    public static RewardController RewardController => Get<RewardController>();
    /// <summary>
    /// Not registered in its own right. It is read from GameBalance on each access, so callers
    /// needn't keep a copy.
    /// </summary>
    public static SpecialBonusConfig SpecialBonusConfig => GameBalance.SpecialBonusConfig;
    public static WaitForLaunchManager WaitForLaunchManager => Get<WaitForLaunchManager>();

    // Characters
    public static SwipeableMechanicsManager SwipeableMechanicsManager => Get<SwipeableMechanicsManager>();
    public static SwipesManager SwipesManager => Get<SwipesManager>();
    /// <summary>
    /// Added with the wallet, later than SwipesManager and after ChatsManager.InitOnStart has been
    /// called. Code that runs during the start of the chats can't count on it.
    /// </summary>
    public static SwipesCurrencyManager SwipesCurrencyManager => Get<SwipesCurrencyManager>();
    /// <summary>
    /// Owned by ChatsManager, so it becomes reachable when that manager does.
    /// </summary>
    public static PremiumCharactersManager PremiumCharactersManager => ChatsManager.PremiumCharactersManager;
    public static EpicCharactersManager EpicCharactersManager => Get<EpicCharactersManager>();
    public static UnlimitedSwipesManager UnlimitedSwipesManager => Get<UnlimitedSwipesManager>();

    // Chat
    public static CutsceneManager CutsceneManager => Get<CutsceneManager>();
    public static ChatsManager ChatsManager => Get<ChatsManager>();
    /// <summary>
    /// The property's name differs from its type, so look for ChatsHistoryManagersCache to find
    /// where it is built.
    /// </summary>
    public static ChatsHistoryManagersCache ChatHistories => Get<ChatsHistoryManagersCache>();
    public static ChatThemeManager ChatThemeManager => Get<ChatThemeManager>();

    // Bank and store
    public static BankController BankController => Get<BankController>();
    public static StoreItemsConfig StoreConfig => GameBalance.StoreConfig;
    public static StoreManager StoreManager => Get<StoreManager>();
    public static StoreTagManager StoreTagManager => Get<StoreTagManager>();
    public static ItemFactory ItemFactory => Get<ItemFactory>();
    public static ShowcaseManager ShowcaseManager => Get<ShowcaseManager>();
    /// <summary>
    /// In the hub while its first request is still running. Start-up awaits that request before it
    /// starts the bank.
    /// </summary>
    public static TopUpsManager TopUpsManager => Get<TopUpsManager>();
    public static TopUpNotificationManager TopUpNotificationManager => Get<TopUpNotificationManager>();

    // Memberships
    public static BenefitsManager BenefitsManager => Get<BenefitsManager>();
    public static SubscriptionManager SubscriptionManager => Get<SubscriptionManager>();
    public static PerpetualSubscriptionManager PerpetualSubscriptionManager => Get<PerpetualSubscriptionManager>();
    public static GemsSubscriptionManager GemsSubscriptionManager => Get<GemsSubscriptionManager>();
    public static SilverVipMembershipManager SilverVipMembershipManager => Get<SilverVipMembershipManager>();
    public static SubscriptionReminderManager SubscriptionReminderManager => Get<SubscriptionReminderManager>();

    // Offers, and who gets which
    public static PlayerSegmentationManager SegmentationManager => Get<PlayerSegmentationManager>();
    public static SolvencyCohortManager SolvencyCohortManager => Get<SolvencyCohortManager>();
    /// <summary>
    /// One object for several offers. It is initialised early, and its activation is refreshed
    /// after the double, cashback and prolonged offers have been constructed.
    /// </summary>
    public static SegmentOfferManagers SegmentOfferManagers => Get<SegmentOfferManagers>();
    public static InstantOfferManager InstantOfferManager => Get<InstantOfferManager>();
    public static DoubleOfferManager DoubleOfferManager => Get<DoubleOfferManager>();
    /// <summary>
    /// Tick updates it after EventManager, so it sees the schedule of the same second.
    /// </summary>
    public static CashbackOfferManager CashbackOfferManager => Get<CashbackOfferManager>();
    public static ProlongedOfferManager ProlongedOfferManager => Get<ProlongedOfferManager>();
    public static PerpetualSubscriptionOfferManager PerpetualSubscriptionOfferManager => Get<PerpetualSubscriptionOfferManager>();
    public static CharactersCardsPackManager CharactersCardsPackManager => Get<CharactersCardsPackManager>();
    public static LegendaryCharacterConversionOfferManager LegendaryCharacterConversionOfferManager =>
        Get<LegendaryCharacterConversionOfferManager>();

    // Live events
    public static EventManager EventManager => Get<EventManager>();
    public static LiveSales LiveSales => Get<LiveSales>();
    public static SuperSaleManager SuperSaleManager => Get<SuperSaleManager>();
    /// <summary>
    /// Also updated after EventManager in the tick, for the same reason as the cashback offer.
    /// </summary>
    public static DynamicDiscountPaidInteractivesManager DynamicDiscountPaidInteractivesManager =>
        Get<DynamicDiscountPaidInteractivesManager>();

    // Daily goals
    public static DailyCalendarManager DailyCalendarManager => Get<DailyCalendarManager>();
    /// <summary>
    /// Can be found before its Init has run: DatingPassManager is connected to it in that state.
    /// </summary>
    public static QuestsManager QuestsManager => Get<QuestsManager>();
    public static UniversalCrossPromoManager UniversalCrossPromoManager => Get<UniversalCrossPromoManager>();
    public static AchievementsManager AchievementsManager => Get<AchievementsManager>();
    public static EpicRetentionEventManager EpicRetentionEventManager => Get<EpicRetentionEventManager>();
    public static DatingPassManager DatingPassManager => Get<DatingPassManager>();

    // Games
    public static WheelOfFortuneManager WheelOfFortuneManager => Get<WheelOfFortuneManager>();
    /// <summary>
    /// Separate from WheelOfFortuneManager: this one is built on the live events and the solvency
    /// cohorts, while the other is one of the two mechanics handed to SwipeableMechanicsManager.
    /// </summary>
    public static LiveOpsWheelOfFortuneManager LiveOpsWheelOfFortuneManager => Get<LiveOpsWheelOfFortuneManager>();
    public static SlotMachineManager SlotMachineManager => Get<SlotMachineManager>();
    public static LuckyChanceManager LuckyChanceManager => Get<LuckyChanceManager>();
    public static LuckyHandManager LuckyHandManager => Get<LuckyHandManager>();
    /// <summary>
    /// Built from the same arguments as LuckyHandManager but registered under its own type, so the
    /// two keep separate entries.
    /// </summary>
    public static RiskFreeLuckyHandManager RiskFreeLuckyHandManager => Get<RiskFreeLuckyHandManager>();
    public static MiniGamesManager MiniGamesManager => Get<MiniGamesManager>();

    // Adverts
    public static AdManager AdManager => Get<AdManager>();
    /// <summary>
    /// InactivityTracker asks its Provider whether an offerwall is showing and counts that as busy,
    /// as it does a purchase in progress.
    /// </summary>
    public static OfferwallController OfferwallController => Get<OfferwallController>();
    public static AdBonusManager AdBonusManager => Get<AdBonusManager>();
    public static NoAdsManager NoAdsManager => Get<NoAdsManager>();
    public static TicketsForAdManager TicketsForAdManager => Get<TicketsForAdManager>();
    public static AdCarouselManager AdCarouselManager => Get<AdCarouselManager>();

    // Winning and keeping players
    public static ReminderManager ReminderManager => Get<ReminderManager>();
    /// <summary>
    /// Among the last managers to be added. The game can lose focus before that, which is why
    /// OnFocusChanged looks it up with Find.
    /// </summary>
    public static NotificationManager NotificationManager => Get<NotificationManager>();
    public static RateUsManager RateUsManager => Get<RateUsManager>();
    public static BindRewardManager BindRewardManager => Get<BindRewardManager>();
    public static CrossPromoManager CrossPromoManager => Get<CrossPromoManager>();
    public static AnalyticsForUaController AnalyticsForUaController => Get<AnalyticsForUaController>();
    public static AnalyticsThresholder AnalyticsThresholder => Get<AnalyticsThresholder>();

    // Testers' tools: null in a player's game
    public static CheatsManager? CheatsManager => Find<CheatsManager>();
    /// <summary>
    /// Find returns null where Get is meant for managers that must be there, so callers need a null
    /// check or the ?. operator.
    /// </summary>
    public static LogManager? LogManager => Find<LogManager>();
}
