/*
 * Builds and links the managers as the last of the state steps that InitOnStart awaits before the
 * tick starts. Add puts a manager into the hub and hands it back, so calls can be chained on it; a
 * bare name such as BankController in a later argument is a lookup through the hub's static
 * property. Several managers are constructed first, connected through Init or Register, and
 * started further down. Three awaits pause the sequence: for the top-ups, the bank and the
 * notification popup. An exception ends the method at once, StartUp records the failure, and
 * neither the OnFirebaseLoaded state nor the tick is reached.
 */
namespace Velvetine;

public sealed partial class Game
{
    /// <summary>Builds the game's managers. Each may use only what stands above it.</summary>
    async Task InitOnFirebaseLoaded()
    {
        // Texts
        var content = Get<AppConfigLoader>();
        var overrides = GameBalance.GetConfig<LocalizationOverridesConfig>();
        LocalizationManager.Init(content.AvailableLanguageCodes, overrides, StyleController.AppliedLangCode);
        // The merge is started but not awaited, so the managers below may be built before the
        // downloaded texts are in.
        LocalizationManager.MergeDownloadedTexts(BundlesManager).Forget();

        // What features register with
        StoreVipPopupItem.Register(Add(new ItemFactory()));
        // The factory added just above is now found by its type. Rewards, calendar, wheel and
        // top-ups register tiles with it further down, so it has to exist this early.
        StoreWidget.Register(ItemFactory);
        Add(new ShowcaseManager(Storage, GameBalance));

        // Rewards and their queue
        Add(new RetentionBonusManager(Storage, GameBalance.RetentionBonusSettings));
        // The reset is handed over as a callback and doesn't run here.
        Add(new WaitForLaunchManager(CountersManager.ResetModifiedDisplayValues));
        Add(new RewardController()).RegisterTiles(ItemFactory);

        // Characters and their content
        Add(new ChatContentLoader());
        GameBalance.Characters = Add(new CharacterInfoDB(BundlesManager, GameBalance));

        // Consent
        Platform.DidomiController ??= new(Platform.ConsentService, GameBalance.Features.IsEnabled(Feature.DidomiTCF));
        // The controller lives on Platform, and an existing one is kept: the feature flag is read
        // only when there is none yet. Adding it to the hub as well is what lets
        // Game.DidomiController find it.
        Add(Platform.DidomiController).Init();

        // Purchases, benefits and subscriptions
        Add(new PlayerSegmentationManager(Player, GameBalance)).Refresh();
        Add(new BenefitsManager());
        Add(new PerpetualSubscriptionManager(BenefitsManager));
        Add(new ReminderManager(TimeManager, Get<ReminderRoot>(), GameBalance));
        Add(new SubscriptionReminderManager(Storage, GameBalance, BenefitsManager)).Init();
        // The bank is only constructed here; its InitOnStart waits for the top-ups near the end.
        // The Init calls in between therefore receive a bank that has not started.
        Add(new BankController(Storage)).Register(PerpetualSubscriptionManager);
        Add(new SubscriptionManager(BankController, Storage, TimeManager, BenefitsManager));
        Add(new SolvencyCohortManager(GameBalance.SolvencyCohortConfig, Storage, Player, TimeManager)).Init(BankController);
        Add(new InstantOfferManager(SolvencyCohortManager, Storage, GameBalance, TimeManager)).Init(BankController);
        Add(new PerpetualSubscriptionOfferManager(GameBalance, Storage, TimeManager))
            .Init(SubscriptionManager, BenefitsManager, ShowcaseManager);
        Add(new SilverVipMembershipManager(GameBalance, Storage, TimeManager, BenefitsManager));
        Add(new StoreManager()).Init();
        Add(new SegmentOfferManagers(Storage, GameBalance)).Initialize(BankController, ShowcaseManager);
        Add(new NoAdsManager(Storage, GameBalance)).Initialize(BankController);
        Add(new UnlimitedSwipesManager(Storage, GameBalance)).Initialize(BankController);

        // Account reward, calendar and booster; then the subscriptions start
        Add(new BindRewardManager(Storage, Synchronization, GameBalance));
        Add(new DailyCalendarManager(Storage, TimeManager, GameBalance.GetConfig<DailyCalendarConfig>()))
            .RegisterTile(ItemFactory);
        Add(new BoosterManager(Storage, GameBalance)).InitOnStart();
        // Started apart from its construction, once the calendar and the booster are in the hub
        // and the booster has been started.
        SubscriptionManager.InitOnStart();

        // Deck
        Add(new WheelOfFortuneManager(Storage, GameBalance)).RegisterTile(ItemFactory);
        // The list is evaluated here, so the wheel and the calendar must both be in the hub
        // already. SwipesManager then takes this manager, and EpicCharactersManager takes
        // SwipesManager, which fixes the order of all of them.
        Add(new SwipeableMechanicsManager(Storage, SwipeableMechanicsConfig.Load(),
            managers: [WheelOfFortuneManager, DailyCalendarManager]));
        Add(new SwipesManager(Storage, GameBalance, SwipeableMechanicsManager)).InitOnStart();
        Add(new EpicCharactersManager(Storage, BankController, GameBalance.EpicCharactersConfig, SwipesManager)).InitOnStart();

        // Chats, which read their cutscenes and histories as they start
        Add(new CutsceneManager(Storage));
        Add(new ChatsHistoryManagersCache(Storage, GameBalance.ChatSettings));
        // Cutscenes and histories are not among the constructor's arguments, so the compiler would
        // not notice if this line moved above theirs.
        Add(new ChatsManager(GameBalance, Storage)).InitOnStart();

        // News: only characters that the deck would show
        Add(new NewContentNotificationManager(Storage, GameBalance)).Init(content);

        // Wallet and top-ups
        Add(new SwipesCurrencyManager(Storage));
        Add(new CurrenciesManager(Storage, Player, BoosterManager, SwipesCurrencyManager));
        CountersManager.InitCounters();
        // The request starts here and its task is kept, so the managers below are built while it
        // runs. A failure that comes through the task surfaces only at the await further down.
        var topUps = Add(new TopUpsManager(Storage, GameBalance, Synchronization)).GetTopUps();
        TopUpsManager.RegisterTiles(ItemFactory);
        Add(new TopUpNotificationManager(GameBalance.GetConfig<TopUpNotificationsConfig>(), Storage, TopUpsManager))
            .Init(BankController);
        Add(new LoyaltySystemManager(GameBalance, Storage)).Init(BankController, TopUpsManager);
        Add(new GemsSubscriptionManager(Storage, GameBalance, BenefitsManager, SubscriptionManager, TimeManager)).Init();
        Add(new GoldenTicketsManager(GameBalance, ChatsManager, CurrenciesManager)).RegisterTiles(ItemFactory);

        // Adverts
        Add(new AdManager(Storage, GameBalance, Platform.Adverts.Mode == AdvertMode.Emulator
            ? new AdsEmulator()
            : new IronsourceProvider(Platform.Adverts, Storage, GameBalance))).Init();
        // Takes its own service from Platform, so the choice between emulator and real adverts
        // above doesn't affect it.
        Add(new OfferwallController(Storage, GameBalance, Platform.Offerwall)).Init();
        Add(new AdBonusManager(Storage, GameBalance, TimeManager)).Init(BankController);

        // Rating and start screens
        Add(new RateUsManager(Storage, GameBalance));
        Add(new CrossPromoManager(GameBalance)).Init(ShowcaseManager);
        Add(new StartScreensQueueManager(ScreenManager, GameBalance));

        // Deposits
        Add(new DepositManager(GameBalance, Storage, AdManager)).Init(ShowcaseManager);

        // Quests, which start further down
        Add(new UniversalCrossPromoManager(Storage, GameBalance));
        // Added now because DatingPassManager.Init takes it as an argument; its own Init has to
        // wait for the features it counts.
        Add(new QuestsManager(Storage, GameBalance, TimeManager));

        // Ways to an epic character
        Add(new EpicRetentionEventManager(Storage, GameBalance, BankController));
        Add(new DatingPassManager(GameBalance.GetConfig<DatingPassConfig>(), Storage, TimeManager))
            .Init(BankController, QuestsManager, ShowcaseManager);
        Add(new LegendaryCharacterConversionOfferManager(Storage, GameBalance, BankController)).Init(ShowcaseManager);
        Add(new CharactersCardsPackManager(Storage, GameBalance, BankController)).Init(ItemFactory);
        StoreEpicCharacterWidget.Register(ItemFactory);

        // Live events
        Add(new EventManager(Player, Storage, GameBalance, SolvencyCohortManager, TimeManager)).Init();
        new LiveSales(EventManager, ShowcaseManager).Register();
        Add(new SuperSaleManager(Storage, GameBalance, EventManager, BankController)).Init(ItemFactory, ShowcaseManager);
        Add(new DynamicDiscountPaidInteractivesManager(Storage, GameBalance, EventManager, TimeManager, ScreenManager))
            .Init(BankController, ShowcaseManager);

        // Games of chance
        Add(new SlotMachineManager(GameBalance.GetConfig<SlotMachineConfig>(), Storage, Player, TimeManager))
            .RegisterPlate(ShowcaseManager);
        Add(new LiveOpsWheelOfFortuneManager(GameBalance, Storage, EventManager, SolvencyCohortManager))
            .RegisterPopupsAndPlates();
        Add(new LuckyChanceManager(GameBalance.GetConfig<LuckyChanceConfig>(), Storage, ScreenManager, TimeManager))
            .Init(ChatsManager, BankController);
        Add(new LuckyHandManager(GameBalance, Storage)).Init(BankController);
        Add(new RiskFreeLuckyHandManager(GameBalance, Storage)).Init(BankController);

        // Timed offers; the double and the cashback offer ask for each other and for the super sale
        Add(new DoubleOfferManager(Storage, GameBalance, TimeManager, SolvencyCohortManager));
        Add(new CashbackOfferManager(Storage, GameBalance, TimeManager, SolvencyCohortManager));
        Add(new ProlongedOfferManager(Storage, GameBalance, TimeManager, SolvencyCohortManager))
            .Init(BankController, ItemFactory, ShowcaseManager);
        SegmentOfferManagers.RefreshActivation();
        // Both offers are in the hub before either is initialised. Joining construction and Init,
        // as most lines here do, would let the first one look for a second that isn't there yet.
        DoubleOfferManager.Init(BankController, ShowcaseManager);
        CashbackOfferManager.Init(BankController, ShowcaseManager);

        // The matinee
        Add(new AdCarouselManager(Storage, GameBalance, TimeManager)).Init(ShowcaseManager);

        // The store starts once the top-ups have arrived
        await topUps;
        // Awaited, so the counters are refreshed only after the top-ups have arrived and the bank
        // has started.
        await BankController.InitOnStart();
        CountersManager.UpdateDisplayValues();
        // Player exists before BenefitsManager does, so it gets the benefits through a setter and
        // not its constructor. Managers built above already hold this Player.
        Player.SetBenefitsManager(BenefitsManager);

        // Store tags, mini games and chat themes
        Add(new StoreTagManager(GameBalance.StoreTagsConfig));
        // Passes on the token that also decides whether StartUp ends as cancelled or as failed.
        Add(new MiniGamesManager(Storage, GameBalance, _cancellation.Token));
        Add(new ChatThemeManager(Storage, GameBalance));

        // Watchers of the player
        Add(new InactivityTracker(GameBalance, TimeManager,
            isBusy: () => BankController.IsAnyPurchaseInProcessing || OfferwallController.Provider.IsShowing));
        Add(new LanguageChangeProposalManager(GameBalance.Characters, Storage)).Init(SwipesManager);
        Add(new TicketsForAdManager(Storage, GameBalance));

        // Quests and achievements: all that they count stands above
        QuestsManager.Init();
        // Like the quests, constructed earlier and initialised only here.
        EpicRetentionEventManager.Init();
        Add(new AchievementsManager(Storage, GameBalance.AchievementsConfig)).Init();

        // Analytics
        Add(new AnalyticsThresholder(Storage, Player, AnalyticsController))
            .Update(BenefitsManager, SwipesManager, EpicCharactersManager);

        // Notifications; a first start waits for the player's answer
        Add(new NotificationManager(Platform.Notifications, Storage, GameBalance)).InitOnStart();
        // Until the popup is answered, start-up hasn't succeeded: the tick isn't running, and
        // SaveAllToStorage returns without writing even if the game loses focus.
        await NotificationManager.ShowPushNotificationsPopupIfNeed(PushPopupSource.GameStart);

        // Photos and voices
        Add(new AssetAsyncLoaderCache<Sprite>(character => new PhotoAsyncLoader(character)));
        // Each cache is registered under its closed generic type, so the one for Sprite and the
        // one for AudioClip don't collide. The lambda makes a loader for a given character when
        // the cache calls it.
        Add(new AssetAsyncLoaderCache<AudioClip>(character => new AudioAsyncLoader(character)));

        // Every feature has brought its plate by now
        ShowcaseManager.Init();

        // Comes last because content is still read above, for the languages and for the news of
        // new characters.
        content.CleanCachedValues();
    }
}
