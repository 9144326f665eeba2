using static Velvetine.CharacterProfilesSharingConfig;
using DataType = Velvetine.ChatsManager.DataType;

namespace Velvetine;

/// <summary>A matched character in full: who they are, how the relationship stands, and what the player has collected.</summary>
public sealed class ProfileScreen : BaseScreen
{
    const float PictureHeight = 800, FigureHeight = 900, CardTop = 660, GhostPadding = 28;
    const float ThemeHintSeconds = 3, ShareHintSeconds = 2.1f, FigureRetrySeconds = 5;

    readonly CharacterProfilesSharingConfig _sharing = Game.GameBalance.CharacterProfilesSharingConfig;
    readonly ChatThemeLocalManager _theme;
    readonly ProfileDescription _description;
    readonly LoadablePreview _figure;
    readonly PlateButton _themeButton, _shareButton, _expandButton, _resetButton;
    ProfileCutsceneReminder? _dateReminder;
    bool _isOpeningChat;

    ProfileScreen(CharacterInfo character)
    {
        var themes = Game.ChatThemeManager;
        Info = character;
        _theme = themes.Acquire(character.Id);
        Node[] pages = [
            new ProfilePhotoContentTab(character),
            new ProfileAudioContentTab(character),
            new ProfileCutscenesContentTab(character, TellWhereDatesOpen),
        ];
        var tabs = Ui.Tabs([
            Tab("character_photos", Icons.Image, DataType.Photo, pages[0]),
            Tab("character_voice", Icons.Waveform, DataType.AudioMessages, pages[1]),
            Tab("character_dates", Icons.Wine, DataType.Cutscenes, pages[2]),
        ]);
        tabs.TabInstances[0].IsOn = true;

        var card = Ui.Plate(Tone.Paper, Ui.Column(Look.Gap, [
            Ui.Row(Look.Gap, [
                Ui.Column(0, [
                    Ui.Row(12, [
                        new CharacterNameField(Ui.Title()).Init(character),
                        new CharacterTypeIcon().Show(character),
                        new GoldenTicketIcon().SetCharacterInfo(character),
                    ]),
                    new ZodiacLine(character),
                ]).Grow(),
                _themeButton = Ui.IconButton(Icons.PaintBrush, SelectTheme).Named("change_theme")
                    .Holding(Badge.Dot().ShownIf(_theme.CheckIfHasNewTheme())),
                _shareButton = Ui.IconButton(Icons.Export, Share).Named("share")
                    .ShownIf(_sharing.isEnabled),
            ]).Aligned(Align.TopLeft),
            new CharacterProgressChatView(character, barWidth: null),
            _description = new ProfileDescription(character),
            Ui.Row(0, [
                _expandButton = Ui.GhostButton("character_read_on", ToggleDescription).WithIcon(Icons.CaretDown)
                    .With(button => button.X = -GhostPadding),
                Ui.Spring(),
                _resetButton = Ui.GhostButton("character_start_over", AskToReset).WithIcon(Icons.ArrowCounterClockwise)
                    .With(button => button.X = GhostPadding),
            ]),
        ]), (Look.Margin, 32, Look.Margin, Look.Gap), Look.CardCorner);

        Children = [
            new ScrollView(Ui.Column(Look.Gap, [
                new Curtain().Floating().DockTop().Sized(height: PictureHeight),
                _figure = new LoadablePreview().SetupIcon(character).Floating().DockTop().Sized(height: FigureHeight),
                card,
                new GoldenTicketBanner().SetCharacterInfo(character),
                tabs,
                .. pages,
            ]).Padded((Look.Margin, CardTop, Look.Margin, Look.Margin))),
            Ui.Back(CloseScreen).OverPicture().InLeftCorner(),
            Ui.GemCounter().With(counter => counter.Tone = Tone.Night),
        ];

        character.Load(this).Forget();
        Destroyed += () =>
        {
            themes.Release(character.Id);
            character.Unload(this);
        };
    }

    public CharacterInfo Info { get; }

    /// <summary>Null when another screen forbids it.</summary>
    public static ProfileScreen? Show(CharacterInfo character) =>
        Game.ScreenManager.CanOpenScreen(nameof(ProfileScreen)) ? Game.ScreenManager.Show(new ProfileScreen(character)) : null;

    protected override void OnEnable() => Every(FigureRetrySeconds, RetryFigure);

    public override void CloseScreen()
    {
        if (IsDestroyed)
            return;
        base.CloseScreen();
        if (!_isOpeningChat)
            Game.TicketsForAdManager.TryShowPopup(Id);
    }

    protected override void OnStart()
    {
        if (_theme.ThemeSelectorHasBeenViewed || _theme.TutorialHasBeenViewed
            || Game.ChatsManager.GetTotalFinishedSessions() < 1)
        {
            TryShowShareHint();
            return;
        }
        _theme.MarkTutorialAsViewed();
        Add(new ProfileHint(
            _themeButton, Icons.PaintBrush, SelectTheme, "character_theme_hint", ThemeHintSeconds, TryShowShareHint));
    }

    TabToggle Tab(string key, Sprite icon, DataType content, Node page) =>
        new TabToggle(Ui.CenteredRow(12, [Ui.Icon(icon, 44), Ui.Label(key).OneLine()]), Look.TabCorner, null) { Target = page }
            .Sized(height: 96).Holding(new CharacterNewContentBadgeView(Info, content));

    void RetryFigure()
    {
        if (_figure.HasFailed && Game.Connection.IsAvailable)
            _figure.SetupIcon(Info);
    }

    void TryShowShareHint()
    {
        var data = Game.Storage.GetOrNew<ShareTutorialData>();
        if (!_sharing.isEnabled || data.viewedCount > 0)
            return;
        data.viewedCount++;
        Add(new ProfileHint(_shareButton, Icons.Export, Share, "character_share_hint", ShareHintSeconds));
    }

    void TellWhereDatesOpen()
    {
        if (!_dateReminder.Exists())
            Game.ReminderManager.ShowAtOnce(_dateReminder = new ProfileCutsceneReminder());
    }

    void ToggleDescription()
    {
        _description.Toggle();
        _expandButton.WithIcon(_description.IsExpanded ? Icons.CaretUp : Icons.CaretDown)
            .Label.Localize(_description.IsExpanded ? "character_read_less" : "character_read_on");
    }

    void Share()
    {
        var text = _sharing.characterDescriptionSharingType switch
        {
            CharacterDescriptionSharingType.Long => Info.DescLong,
            CharacterDescriptionSharingType.Short => Info.DescShort,
            _ => null,
        };
        var image = _sharing.characterImageSharingType switch
        {
            CharacterImageSharingType.Avatar => Info.Avatar,
            CharacterImageSharingType.Icon => Info.Icon,
            _ => null,
        };
        ContentSharingController.ShareContent(
            new(text?.ReplaceSpriteNameTagsToEmojiUnicode(), image), (ParameterNames.CharacterId, Info.Id)).Forget();
    }

    void SelectTheme()
    {
        if (Game.ScreenManager.TryFindChatScreen(Info.Id, out var chat))
        {
            chat.SetSelectThemeMode(true);
            CloseScreen();
        }
        else if (!_isOpeningChat)
        {
            OpenChatForTheme().Forget();
        }
    }

    async Task OpenChatForTheme()
    {
        _isOpeningChat = true;
        if (await ChatScreen.LoadAndOpen(Info, source: null, selectThemeMode: true) != null)
            CloseScreen();
        _isOpeningChat = false;
    }

    void AskToReset() => Game.ScreenManager.Show(new ResetStoryConfirmPopup(Info)).OnConfirm += id =>
    {
        _resetButton.Interactable = false;
        Game.ChatsManager.ResetChatHistory(id);
    };
}
