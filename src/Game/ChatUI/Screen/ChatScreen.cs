using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>The chat with one character. This file holds its parts; opening, the story and the sessions have their own.</summary>
public sealed partial class ChatScreen : StoryScreen, IChatScreen, IHasMusic
{
    readonly Game _game = Game.Instance;
    readonly ChatsManager _chats = Game.ChatsManager;
    readonly BenefitsManager _benefits = Game.BenefitsManager;
    readonly ChatResourceLoader _resources;
    readonly CutsceneHandler _cutscenes;
    readonly ChatSessionTransitionController _transitions;
    readonly ChatHeader _header;
    readonly ChatThemeSelector _themeSelector;
    readonly Spinner _mainSpinner;
    readonly Node _root, _headerFade;
    readonly bool _isOpenedForTheme;

    ChatScreen(CharacterInfo character, IEnumerable<LoadedBundle> bundles, bool selectThemeMode) : base(character, "chat")
    {
        History = Game.ChatHistories.For(character);
        _isOpenedForTheme = selectThemeMode;
        _resources = new ChatResourceLoader(Game.BundlesManager, character, bundles);
        Runner = Attach(new ChatRunner(character, this));
        _cutscenes = new CutsceneHandler(this);
        _transitions = new ChatSessionTransitionController(this);
        Photos = Game.PhotoAsyncLoaderCache.Get(character);
        Voices = Game.AudioAsyncLoaderCache.Get(character);
        Reactions = new ChatReactions(character, Runner.Progress);
        Messages = new ChatScrollController(History, Runner.Typist, new ChatObjectsManager(this));

        Children = [
            Ui.Photo().Named("background").Themed((picture, theme) => picture.Sprite = ChatThemeConfig.Picture(theme.Background)),
            _root = Ui.Column(0, [
                _header = new ChatHeader(this).Themed(theme => theme.OptionGroupBackgroundColor),
                Ui.Stack([
                    Messages,
                    new Node().DockTop().Sized(height: 40).Themed(FadeFromTop),
                    _mainSpinner = new Spinner(120),
                    new ScrollToEndController(Messages).Pin(Align.BottomRight, Look.Margin, 28),
                ]).Grow(),
                BottomMenu = new ChatBottomMenu(this),
            ]),
            _headerFade = new Node().DockTop().Sized(height: ChatHeader.BarHeight).Hidden().Themed(FadeFromTop),
            new ChatProgressEffect(character, _header.Progress.Heart),
            InputBlocker = new ChatInputBlocker(),
            _themeSelector = new ChatThemeSelector(this).Hidden(),
        ];
        this.ShowCounters(CurrencyType.Gems);
        _themeSelector.OnCloseEvent += OnThemeSelectorClosed;
        BottomMenu.OptionButtons.OnAnswerSent += FlyAnswer;
        Messages.OnScrollStateChanged += state => BottomMenu.SetBlock(state == ChatScrollState.ScrollToIndex);
    }

    public ChatHistoryManager History { get; }
    public ChatRunner Runner { get; }
    public ChatReactions Reactions { get; }
    public ChatScrollController Messages { get; }
    public ChatBottomMenu BottomMenu { get; }
    public ChatInputBlocker InputBlocker { get; }
    public AssetAsyncLoader<Sprite> Photos { get; }
    public AssetAsyncLoader<AudioClip> Voices { get; }
    public bool IsSelectThemeMode { get; private set; }

    public BackgroundMusicType Music => BackgroundMusicType.Chat;

    /// <summary>After the end of a story the player is on the way out, which no toast may cover.</summary>
    public override Moment Moment => BottomMenu.Type == ChatBottomMenuType.StoryCompleted ? Moment.Bound : base.Moment;

    // The character goes on writing behind the profile or the store.
    public override bool DisableGameObjectOnSleep => false;

    public void Quit()
    {
        Interrupt();
        CloseScreen();
        if (Game.ScreenManager.FindScreen<MainScreenVN>() is { CurrentTab: null })
            Game.MainNavigationBar.ToChats();
    }

    public override void OnScreenFocusEnter()
    {
        base.OnScreenFocusEnter();
        _cutscenes.UpdateCutsceneState();
    }

    public override void CloseScreen()
    {
        if (IsDestroyed)
            return;
        SaveOnLeaving();
        base.CloseScreen();
        Game.RateUsManager.ShowWindowIfPutOff();
        Game.TicketsForAdManager.TryShowPopup(Id);
    }

    public void OpenCharacterProfile() => ProfileScreen.Show(CharacterInfo);

    public void SetSelectThemeMode(bool value)
    {
        IsSelectThemeMode = value;
        _header.IsActive = !value;
        _headerFade.IsActive = value;
        _root.Interactable = !value;
        _themeSelector.IsActive = value;
        BottomMenu.CoveredHeight = value ? ChatThemeSelector.PanelHeight : null;
        if (value)
            Theme.MarkThemeSelectorAsViewed();
    }

    public void OnThemeSelectorClosed()
    {
        SetSelectThemeMode(false);
        OpenCharacterProfile();
        if (_isOpenedForTheme)
            CloseScreen();
    }

    /// <summary>Before the chat is closed, or left for a cutscene.</summary>
    public void SaveOnLeaving()
    {
        if (_chapter is not null && ChatState == ChatState.Online)
            Game.ReminderManager.AddChatInterruptedReminder(CharacterInfo);
        Save();
    }

    public override void AcceptChoice(InkChoiceVO choice, MessageMetadata metadata) => Runner.AcceptChoice(choice, metadata);

    public override EventParameter[] GetAdditionalAnalyticParameters(string eventName) =>
        eventName is EventNames.OptionEnter or EventNames.OptionSelect
            ? AnalyticsForChatScreen.GetChatScreenParametersForOptionEvent(
                CurrentChapterNumber, CharacterInfo.CharacterProgressController.ProgressValue, Runner.CurrentSelectNumber)
            : AnalyticsForChatScreen.GetChatScreenParameters(CurrentChapterNumber);

    void IChatScreen.SetupOptionButtons(IReadOnlyList<InkChoiceVO> choices, IReadOnlySet<string> paidChoiceIds) =>
        ShowAnswers().SetupOptionButtons(choices, paidChoiceIds);

    void IChatScreen.SetUpSingleOptionChoice(InkChoiceVO choice, MessageMetadata metadata) =>
        ShowAnswers().SetUpSingleOptionChoice(choice, metadata);

    public void HideBottomMenu() => BottomMenu.SetActiveBottomMenuType(ChatBottomMenuType.None);

    void IChatScreen.BlockInputFor(float seconds) => InputBlocker.BlockForSeconds(seconds);

    void IChatScreen.AddPlayerEmoji(Message message, string arguments) =>
        Messages.ViewOf(message)?.With(view => Reactions.AddPlayerEmoji(view, message.SaveId, arguments));

    void IChatScreen.AddCharEmoji(Message answer, CharEmojiData emoji, bool isNew) =>
        Reactions.AddCharEmoji(Messages.ViewOf(answer), emoji, isNew);

    void IChatScreen.RemoveEmoji(string saveId) => Messages.Views
        .LastOrDefault(view => view.Message is { Type: not MessageType.UserChoice } message && message.SaveId == saveId)
        ?.ReleaseEmoji();

    void IChatScreen.CheckCutsceneAndSetup(MessageMetadata metadata) => _cutscenes.CheckCutsceneAndSetup(metadata);

    protected override void OnEnable()
    {
        _game.ApplicationWillSave += Save;
        _chats.OnBeforeStoryReset += OnBeforeStoryReset;
        _chats.OnStoryReset += OnStoryReset;
        _benefits.OnBenefitsEnded += DropThemeOfEndedPass;
    }

    protected override void OnStart() => Initialize().Forget();

    // The screen is only ever disabled to be destroyed.
    protected override void OnDisable()
    {
        _game.ApplicationWillSave -= Save;
        _chats.OnBeforeStoryReset -= OnBeforeStoryReset;
        _chats.OnStoryReset -= OnStoryReset;
        _benefits.OnBenefitsEnded -= DropThemeOfEndedPass;
        _loader?.Dispose();
        _resources.Dispose();
        Game.Find<AudioManager>()?.GetAudioMessagesSourcePlayer().StopAndClear();
        Game.Find<AssetAsyncLoaderCache<Sprite>>()?.Return(Photos);
        Game.Find<AssetAsyncLoaderCache<AudioClip>>()?.Return(Voices);
        CharacterInfo.Unload(ChatContentLoader.CharacterUsageReference);
    }

    static void FadeFromTop(Node fade, ChatThemeConfig theme) =>
        fade.Children = [new Shade(theme.ScrollFadeTopColor, theme.ScrollFadeTopColor.WithAlpha(0))];

    void FlyAnswer(SentAnswer answer)
    {
        if (Messages.Views is [.., ChatBubble bubble])
            Add(new AnswerFlight(answer, bubble));
    }

    void DropThemeOfEndedPass(SubscriptionBenefits ended)
    {
        if (ended is SubscriptionBenefits.VipPass or SubscriptionBenefits.SilverVipPass)
            Theme.SetSavedTheme();
    }

    OptionButtonsController ShowAnswers()
    {
        BottomMenu.SetActiveBottomMenuType(ChatBottomMenuType.OptionsButton);
        return BottomMenu.OptionButtons;
    }

    void Save()
    {
        if (_chapter is not null)
            Runner.SaveManager.SaveDataAndSynchronize();
    }
}
