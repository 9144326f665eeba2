namespace Velvetine;

/// <summary>The ceremony after a like: the curtain opens on a character, and leads on into their chat.</summary>
public abstract class BaseMatchScreen : CeremonyScreen
{
    readonly Particles _hearts;
    bool _isStartingConversation;

    protected BaseMatchScreen(CharacterInfo character)
    {
        Character = character;
        _hearts = Backdrop.Add(Ui.Confetti(playsAtOnce: false));
    }

    /// <summary>The one whose chat the screen leads to.</summary>
    public CharacterInfo Character { get; protected set; }

    /// <summary>Tells whoever waits for the screen to close that the player left through the conversation.</summary>
    public bool HasConversationStarted { get; private set; }

    public override Moment Moment => Moment.Bound;

    /// <summary>The very first match has one way out: its chat.</summary>
    protected virtual bool IsCloseButtonActive => Game.Player.FirstChatStarted;

    public virtual void StartConversation()
    {
        if (!_isStartingConversation)
            OpenChat().Forget();
    }

    protected void ScatterHearts() => _hearts.Play();

    protected override void SendFocusEnterEvent() => Game.AnalyticsController.SendEvent(EventNames.ScreenFocusEnter,
        [(ParameterNames.ScreenName, GetType()), .. AnalyticsController.CreateCharacterEventParameters(Character)]);

    protected override void Open()
    {
        base.Open();
        CloseButton.IsActive = IsCloseButtonActive;
        Game.AudioManager.PlaySoundEffect(SoundEffectEnum.Match);
        ScatterHearts();
    }

    /// <summary>The match is completed first, so that it outlasts a chapter that won't load.</summary>
    async Task OpenChat()
    {
        _isStartingConversation = true;
        var character = Character;
        var cancellation = Game.Instance.GetCancellationToken();
        using var opening = new ChatOpening(character, GetType().Name);
        opening.CompleteMatch("welcome_screen");
        var content = await opening.Load();
        if (cancellation.IsCancellationRequested)
            return;

        HasConversationStarted = true;
        CloseScreen();
        if (content is null)
            Game.MainNavigationBar.ToChats();
        else
            opening.Open(content);
    }
}
