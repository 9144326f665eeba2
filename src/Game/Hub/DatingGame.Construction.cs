namespace Velvetine;

// The last step of start-up builds the managers. A constructor takes storage, settings and clock, and what the platform
// provides; every other manager is Game.X, which until the end of start-up reaches only what stands above.
public sealed partial class DatingGame
{
    protected override async Task InitOnFirebaseLoaded(AppConfigLoader content)
    {
        InitTexts(content);
        BuildFoundations();
        BuildBankAndMemberships();
        BuildDeckAndChats(content);
        BuildWallet();

        // The web shop is asked now, and answers while the features are built.
        var topUps = Game.TopUpsManager.GetTopUps();
        BuildBonuses();
        BuildAdvertsAndPrompts();
        BuildGoals();
        BuildEventsAndGames();
        BuildTimedOffers();
        BuildExtras();
        StartCounting();

        // Every seller has registered and whoever counts is listening, so what was paid for meanwhile can be delivered.
        await topUps;
        await Game.BankController.InitOnStart();
        Game.SubscriptionManager.InitializeSubscriptionStatus();
        Game.CountersManager.UpdateDisplayValues();
        Player.SetBenefitsManager(Game.BenefitsManager);

        BeginOffers();
        StartWatchingThePlayer();

        // A first start waits here for the player's answer.
        await Game.NotificationManager.ShowPushNotificationsPopupIfNeed(PushPopupSource.GameStart);

        BuildMediaLoaders();
        Game.ShowcaseManager.Init();
        Add(new AnalyticsForUaController(Storage, GameBalance, TimeManager));
        content.CleanCachedValues();
    }

    static void InitTexts(AppConfigLoader content)
    {
        var overrides = GameBalance.LocalizationOverridesConfig;
        LocalizationManager.Init(content.AvailableLanguageCodes, overrides, StyleController.AppliedLangCode);
        LocalizationManager.MergeDownloadedTexts(BundlesManager).Forget();
    }

    void BuildFoundations()
    {
        // What features register their tiles and plates with
        Add(new ItemFactory(GameBalance));
        Add(new ShowcaseManager(Storage, GameBalance, TimeManager));
        StoreVipPopupItem.Register(Game.ItemFactory);
        StoreWidget.Register(Game.ItemFactory);

        // Rewards and their queue
        Add(new RetentionBonusManager(Storage, GameBalance.RetentionBonusSettings, TimeManager));
        Add(new WaitForLaunchManager(Game.CountersManager.ResetModifiedDisplayValues));
        Add(new RewardController(GameBalance, TimeManager)).RegisterTiles();

        // The cast
        Add(new ChatContentLoader());
        Add(new CharacterInfoDB(GameBalance));

        // The player's consent, which outlives a reload, and segment
        Platform.DidomiController ??= new(Platform.ConsentService, GameBalance.Features.IsEnabled(Feature.DidomiTCF));
        Add(Platform.DidomiController).Init();
        Add(new PlayerSegmentationManager(GameBalance)).Refresh();
    }

    void BuildBankAndMemberships()
    {
        // Benefits, and the reminders that tell of them
        Add(new BenefitsManager(GameBalance));
        Add(new PerpetualSubscriptionManager(GameBalance));
        Add(new ReminderManager(GameBalance, TimeManager, Get<ReminderRoot>())).InitOnStart();
        Add(new SubscriptionReminderManager(Storage, GameBalance, TimeManager)).Init();

        // The bank, and the store behind it. Sellers hear of a purchase in the order in which they register with it.
        Platform.Store.Goods = new StoreGoods(GameBalance);
        Add(new BankController(Storage, GameBalance, TimeManager)).Register(Game.PerpetualSubscriptionManager);
        Add(new SubscriptionManager(Storage, GameBalance, TimeManager));
        Add(new SolvencyCohortManager(Storage, GameBalance, TimeManager)).Init();
        Add(new InstantOfferManager(Storage, GameBalance, TimeManager)).Init();
        Add(new PerpetualSubscriptionOfferManager(Storage, GameBalance, TimeManager)).Init();
        Add(new SilverVipMembershipManager(Storage, GameBalance, TimeManager));
        Add(new StoreManager(Storage)).Init();
        Add(new UnlimitedSwipesManager(Storage, GameBalance)).Initialize();
        Add(new NoAdsManager(Storage, GameBalance, TimeManager)).Initialize();
        Add(new SegmentOfferManagers(Storage, GameBalance)).Initialize();

        // Account reward, calendar and booster; then the subscriptions start
        Add(new BindRewardManager(Storage, GameBalance, TimeManager));
        Add(new DailyCalendarManager(Storage, GameBalance.DailyCalendarConfig, TimeManager)).Init();
        Add(new BoosterManager(Storage, GameBalance, TimeManager)).InitOnStart();
        Game.SubscriptionManager.InitOnStart();
    }

    void BuildDeckAndChats(AppConfigLoader content)
    {
        // The deck, in which the wheel and the calendar have cards
        Add(new WheelOfFortuneManager(Storage, GameBalance, TimeManager)).RegisterTile();
        Add(new SwipeableMechanicsManager(Storage, SwipeableMechanicsConfig.Load(),
            managers: [Game.WheelOfFortuneManager, Game.DailyCalendarManager]));
        Add(new SwipesManager(Storage, GameBalance, TimeManager, Game.SwipeableMechanicsManager)).InitOnStart();
        Add(new EpicCharactersManager(Storage, GameBalance, TimeManager)).InitOnStart();

        // Chats, which read their cutscenes and histories as they start
        Add(new CutsceneManager(Storage));
        Add(new ChatsHistoryManagersCache(Storage, GameBalance.ChatSettings));
        Add(new ChatsManager(Storage, GameBalance, TimeManager)).InitOnStart();

        // News: only of characters that the deck would show
        Add(new NewContentNotificationManager(Storage, GameBalance)).Init(content);
    }

    void BuildWallet()
    {
        Add(new SwipesCurrencyManager(Storage));
        Add(new CurrenciesManager(Storage));
        Player.OnPurchaseWithGems += (_, _, _) => PlateButton.TearOffClicked();
        Game.CurrenciesManager.OnSpendCurrency += (_, _, _) => PlateButton.TearOffClicked();
        Player.OnGemsMissing += (missing, source) => MinistorePopup.ShowShortfall(CurrencyType.Gems, missing, source);
        Game.CountersManager.InitCounters();
        Add(new TopUpsManager(Storage, GameBalance)).RegisterTiles();
    }

    void BuildBonuses()
    {
        Add(new TopUpNotificationManager(Storage, GameBalance.TopUpNotificationsConfig, TimeManager)).Init();
        Add(new LoyaltySystemManager(Storage, GameBalance)).Init();
        Add(new GemsSubscriptionManager(Storage, GameBalance, TimeManager)).Init();
        Add(new GoldenTicketsManager(Storage, GameBalance)).RegisterTiles();
    }

    void BuildAdvertsAndPrompts()
    {
        IAdProvider provider = Platform.Adverts.Mode == AdvertMode.Emulator
            ? new AdsEmulator()
            : new IronsourceProvider(Storage, GameBalance, TimeManager, Platform.Adverts);
        Add(new AdManager(Storage, GameBalance, TimeManager, provider)).Init();
        Add(new OfferwallController(Storage, GameBalance, TimeManager, Platform.Offerwall)).Init();
        Add(new AdBonusManager(Storage, GameBalance, TimeManager)).Init();

        // What the game itself puts before the player
        Add(new RateUsManager(Storage, GameBalance, TimeManager));
        Add(new CrossPromoManager(GameBalance)).Init();
        Add(new StartScreensQueueManager(GameBalance));
    }

    void BuildGoals()
    {
        Add(new DepositManager(Storage, GameBalance, TimeManager)).Init();

        // Quests, and the streak below, start later, when everything that they count is there.
        Add(new UniversalCrossPromoManager(Storage, GameBalance));
        Add(new QuestsManager(Storage, GameBalance, TimeManager));

        // Ways to an epic character
        Add(new EpicRetentionEventManager(Storage, GameBalance, TimeManager));
        Add(new DatingPassManager(Storage, GameBalance, TimeManager)).Init();
        Add(new LegendaryCharacterConversionOfferManager(Storage, GameBalance, TimeManager)).Init();
    }

    void BuildEventsAndGames()
    {
        // The schedule and its sales
        Add(new EventManager(Storage, GameBalance, TimeManager)).Init();
        Add(new LiveSales()).Register();
        Add(new SuperSaleManager(Storage, GameBalance, TimeManager)).Init();
        Add(new DynamicDiscountPaidInteractivesManager(Storage, GameBalance, TimeManager)).Init();

        // Games of chance, and the matinee
        Add(new SlotMachineManager(Storage, GameBalance.SlotMachineConfig, TimeManager)).RegisterPlate();
        Add(new LiveOpsWheelOfFortuneManager(Storage, GameBalance)).RegisterPopupsAndPlates();
        Add(new AdCarouselManager(Storage, GameBalance, TimeManager)).Init();
        Add(new LuckyHandManager(Storage, GameBalance, TimeManager)).Init();
        Add(new RiskFreeLuckyHandManager(Storage, GameBalance, TimeManager)).Init();
        Add(new LuckyChanceManager(Storage, GameBalance, TimeManager)).Init();
    }

    void BuildTimedOffers()
    {
        // The double and the cashback offer ask for each other and for the super sale.
        Add(new DoubleOfferManager(Storage, GameBalance, TimeManager));
        Add(new CashbackOfferManager(Storage, GameBalance, TimeManager));
        Add(new ProlongedOfferManager(Storage, GameBalance, TimeManager)).Init();
        Game.DoubleOfferManager.Init();
        Game.CashbackOfferManager.Init();

        // Characters in the store
        Add(new CharactersCardsPackManager(Storage, GameBalance)).Init();
        StoreEpicCharacterWidget.Register(Game.ItemFactory);
    }

    /// <summary>Those that begin only as the game starts, and only if the store sells them.</summary>
    static void BeginOffers()
    {
        Game.SegmentOfferManagers.RefreshActivation();
        Game.PerpetualSubscriptionOfferManager.BeginIfDue();
        Game.LegendaryCharacterConversionOfferManager.BeginIfDue();
    }

    void BuildExtras()
    {
        Add(new StoreTagManager(GameBalance.StoreTagsConfig));
        Add(new MiniGamesManager(Storage, GameBalance, TimeManager, GetCancellationToken()));
        Add(new ChatThemeManager(Storage, GameBalance));
    }

    void StartCounting()
    {
        Game.QuestsManager.Init();
        Game.EpicRetentionEventManager.Init();
        Add(new AchievementsManager(Storage, GameBalance.AchievementsConfig)).Init();
    }

    void StartWatchingThePlayer()
    {
        Add(new InactivityTracker(GameBalance, TimeManager,
            isBusy: () => Game.BankController.IsAnyPurchaseInProcessing || Game.OfferwallController.Provider.IsShowing));
        Add(new LanguageChangeProposalManager(Storage, GameBalance)).Init();
        Add(new TicketsForAdManager(Storage, GameBalance, TimeManager));
        Add(new AnalyticsThresholder(Storage)).Update();
        Add(new NotificationManager(Storage, GameBalance, TimeManager, Platform.Notifications)).InitOnStart();
    }

    void BuildMediaLoaders()
    {
        Add(new AssetAsyncLoaderCache<Sprite>(character => new PhotoAsyncLoader(character)));
        Add(new AssetAsyncLoaderCache<AudioClip>(character => new AudioAsyncLoader(character)));
    }
}
