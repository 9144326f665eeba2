namespace Velvetine;

public enum ChatBottomMenuType
{
    None,
    OptionsButton,
    BlowKiss,
    Cutscene,
    PaidSession,
    PremiumCharacterAccess,
    StoryCompleted,
    LoadError,
}

/// <summary>The tray under the messages. It holds the answers, or one panel in their place, and glides to their height.</summary>
public sealed class ChatBottomMenu : Plate
{
    readonly ChatScreen _chat;
    readonly Column _content;
    readonly Node _panel;
    readonly PlateButton _toNews;
    readonly Plate _disabledButton;
    readonly Spinner _spinner;
    readonly Image _dots;
    readonly ChatUnpaidContentController _toUnpaid;
    int _blockCount;
    float _wantedHeight;

    public ChatBottomMenu(ChatScreen screen) : base(Tone.Night, new Corners(Look.CardCorner, Look.CardCorner))
    {
        _chat = screen;
        Children = [
            _content = Ui.Column(Look.Gap, [
                KissBar = new BlowKissProgressBar(),
                OptionButtons = new OptionButtonsController(screen),
                _toNews = Ui.Button("chat_new_messages", screen.Messages.JumpToEnd).WithIcon(Icons.CaretDown).Sized(height: 228)
                    .Themed((button, theme) => button.Tone = Tone.Seat with { Fill = theme.InBubbleBackgroundColor }),
                _disabledButton = Ui.Plate(Tone.Room).Sized(height: 228).Themed(theme => theme.ScrollFadeTopColor)
                    .Holding(_dots = Ui.Icon(Icons.DotsThree, 96).Colored(Look.Seat2), _spinner = new Spinner().Hidden()),
                _panel = new Node(),
            ]).Padded((Look.Margin, 28, Look.Margin, Look.Margin)).DockTop(),
            new ChatThemeDecor(),
            // Anywhere over the list it would cover somebody's words.
            _toUnpaid = new ChatUnpaidContentController(screen).Pin(Align.TopRight, Look.Margin, 14),
        ];
        this.Themed(theme => theme.OptionGroupBackgroundColor);
        OptionButtons.OnButtonsShown += ShowParts;
        OptionButtons.OnButtonsHidden += ShowParts;
        screen.Messages.OnMessageViewsAdded += _ => ShowParts();
        screen.Messages.OnScrollStateChanged += _ => ShowParts();
        ShowParts();
    }

    public ChatBottomMenuType Type { get; private set; }
    public OptionButtonsController OptionButtons { get; }
    public BlowKissProgressBar KissBar { get; }

    /// <summary>Under another panel the tray is unseen and as high as that, so that no message is hidden.</summary>
    public float? CoveredHeight
    {
        get;
        set
        {
            field = value;
            Alpha = value is null ? 1 : 0;
        }
    }

    /// <summary>The next chapter is on its way.</summary>
    public bool IsLoading
    {
        set
        {
            _spinner.IsActive = value;
            _dots.IsActive = !value;
        }
    }

    /// <summary>The panel that was there is destroyed, and with it whatever it was waiting for.</summary>
    public void SetActiveBottomMenuType(ChatBottomMenuType type, Node? panel = null)
    {
        Type = type;
        _panel.Children = panel is null ? [] : [panel];
        _panel.SettleIn();
        OptionButtons.HideOptionButtons();
    }

    public void ShowLoadErrorWidget(Action retry) => SetActiveBottomMenuType(ChatBottomMenuType.LoadError, Ui.Column(Look.Gap, [
        Ui.Body("chat_load_error").Soft().Centered(),
        Ui.Button("error_retry", retry).WithIcon(Icons.ArrowClockwise),
    ]));

    /// <summary>The tray takes touches again when every block has been taken back.</summary>
    public void SetBlock(bool block)
    {
        _blockCount = Math.Max(0, _blockCount + (block ? 1 : -1));
        Interactable = _blockCount == 0;
    }

    protected override void OnLateUpdate()
    {
        KissBar.Padding = new Insets(Right: _toUnpaid.IsShown ? ChatUnpaidContentController.Side + Look.Gap : 0);
        var wanted = CoveredHeight ?? _content.Height;
        if (wanted == _wantedHeight)
            return;

        _wantedHeight = wanted;
        this.KillTweens();
        if (PreferredHeight is { } height)
            this.Animate(() => height, _wantedHeight, ChatObject.AppearSeconds, to => PreferredHeight = to, Ease.OutCubic);
        else
            PreferredHeight = _wantedHeight;
    }

    void ShowParts()
    {
        KissBar.IsActive = _chat.ChatState != ChatState.Offline && Type != ChatBottomMenuType.StoryCompleted;
        var shown = SelectContent();
        foreach (var part in new[] { _panel, _toNews, OptionButtons, _disabledButton })
            part.IsActive = part == shown;
    }

    /// <summary>Nobody is asked for an answer before having seen the question.</summary>
    Node SelectContent() =>
        _panel.Children.Count > 0 ? _panel
        : _chat.Messages.HasNews ? _toNews
        : OptionButtons.IsAnyOptionButtonActive() ? OptionButtons
        : _disabledButton;
}
