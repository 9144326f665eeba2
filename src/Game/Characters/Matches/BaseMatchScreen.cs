namespace Velvetine;

/// <summary>The ceremony after a like: the curtain opens on a character, and leads on into their chat.</summary>
public abstract class BaseMatchScreen : BaseScreen
{
    const float WipeSeconds = 0.5f, ContentDelay = 0.5f, ContentFadeSeconds = 1;

    static readonly ParticleStyle Hearts = new()
    {
        Sprites = [Icons.Heart],
        Colors = [Look.Butter, Look.Cherry, Look.Paper, Look.Kiss, Look.Mint],
        Burst = 70,
        Seconds = (1.6f, 2.6f),
        Size = (32, 68),
        Speed = (700, 2200),
        Gravity = 420,
    };

    readonly UITransitionCircle _wipe;
    readonly Particles _hearts;
    readonly Node _ui, _close;
    bool _isStartingConversation;

    protected BaseMatchScreen(CharacterInfo character)
    {
        Character = character;
        Children = [
            new Curtain(),
            _hearts = new Particles(Hearts).Pin(Align.Center).Square(200),
            _ui = Ui.Stack([Content, _close = Ui.Close(CloseScreen).Pin(Align.TopRight, Look.Margin, Look.Margin)]),
            _wipe = new UITransitionCircle { BlocksTouches = false }.Holding(new Shape(Look.Room)),
        ];
    }

    public CharacterInfo Character { get; }

    /// <summary>Tells whoever waits for the screen to close that the player left through the conversation.</summary>
    public bool HasConversationStarted { get; private set; }

    public bool IsMatchSoundAllowed { get; init; } = true;

    public bool IsOverlayAnimationAllowed { get; init; } = true;

    /// <summary>Holds all that the player reads and taps.</summary>
    protected Node Content { get; } = new();

    /// <summary>The very first match has one way out: its chat.</summary>
    protected virtual bool IsCloseButtonActive => Game.Player.FirstChatStarted;

    protected override bool SlidesIn => false;

    public virtual void StartConversation()
    {
        if (!_isStartingConversation)
            OpenChat().Forget();
    }

    /// <summary>The intro is over, and the content takes touches.</summary>
    protected virtual void FadeComplete() { }

    protected override void SendFocusEnterEvent() => Game.AnalyticsController.SendEvent(EventNames.ScreenFocusEnter,
        [(ParameterNames.ScreenName, GetType().Name), .. AnalyticsController.CreateCharacterEventParameters(Character)]);

    private protected override void Open()
    {
        base.Open();
        _close.IsActive = IsCloseButtonActive;
        _wipe.IsActive = IsOverlayAnimationAllowed;
        if (IsMatchSoundAllowed)
            Game.AudioManager.PlaySoundEffect(SoundEffectEnum.Match);
        if (IsOverlayAnimationAllowed)
            PlayIntro();
    }

    void PlayIntro()
    {
        (_ui.Alpha, _ui.Interactable, _ui.IsCached) = (0, false, true);
        _wipe.FadeOut(WipeSeconds);
        _hearts.Play();
        _ui.Fade(1, ContentFadeSeconds, Ease.Linear).Delay(ContentDelay).OnComplete(() =>
        {
            (_ui.Interactable, _ui.IsCached) = (true, false);
            FadeComplete();
        });
    }

    /// <summary>The match is completed first, so that it outlasts a chapter that won't load.</summary>
    async Task OpenChat()
    {
        _isStartingConversation = true;
        var cancellation = Game.Instance.GetCancellationToken();
        var isBlindDate = Game.SwipesManager.IsBlindDateByCharId(Character.Id);
        if (isBlindDate)
            Game.AnalyticsController.SendEvent(EventNames.BlindDateEnter, ParameterNames.Source, "welcome_screen");
        Game.SwipesManager.CompleteMatch(Character);

        using var loading = Game.ChatsManager.RegisterChatLoading();
        var marker = Game.TimeMarkerManager.StartMarkerAtChatOpen(Character, GetType().Name);
        var content = await Game.ChatContentLoader.LoadLastChapterContent(Character, cancellation);
        if (cancellation.IsCancellationRequested)
            return;

        HasConversationStarted = true;
        Game.Player.FirstChatStarted |= content != null;
        CloseScreen();
        if (content is null)
        {
            Game.MainNavigationBar.ToChats();
            marker.Cancel();
            return;
        }

        if (isBlindDate)
            Game.ChatsManager.RegisterChatAction(ChatActionType.BlindDateChatStarted);
        ChatScreen.Open(Character, content.Bundles);
        marker.Finish();
    }
}
