namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class CharacterPhotoGalleryData
{
    public int ZoomTutorialViewedCount;
}

/// <summary>A character's avatar and photos, one at a time. This file holds its parts; coming and going have their own.</summary>
public sealed partial class CharacterGalleryScreen : BaseScreen
{
    const float FadeSeconds = 0.3f, StripRoom = 244;

    readonly ChatsManager _chats = Game.ChatsManager;
    readonly CharacterInfo _character;
    readonly PurchaseSourceInfo _source;
    readonly List<string> _photoIds;
    readonly Node _backdrop, _stage, _controls, _error, _zoomHint, _banner;
    readonly UnblurPanel _unblur;
    readonly PreviewStrip _previews;
    readonly Particles _burst;
    readonly Tag _position;
    readonly CurrencyCounter[] _counters =
        [new(CurrencyType.PhotoTickets), new(CurrencyType.HotPhotoTickets), new(CurrencyType.Gems)];

    CharacterGalleryScreen(CharacterInfo character, string? photoId, PurchaseSourceInfo source, Rect? from)
    {
        _character = character;
        _source = source.Clone();
        _from = from;
        _photoIds = [CharacterInfo.AvatarId, .. character.PhotoIds];
        var index = Math.Max(0, _photoIds.IndexOf(photoId ?? ""));
        Children = [
            _backdrop = new Shape(Look.Night),
            _stage = Ui.Stack([
                Viewer = new HorizontalGalleryViewer(character, _photoIds, index),
                _unblur = new UnblurPanel(Unblur).Pin(Align.Center, y: -60).Sized(width: 800),
                _error = new ContentErrorView(Retry),
                _burst = new Particles(new()).Square(400).Pin(Align.Center),
            ]),
            _controls = Ui.Stack([
                Ui.Row(Look.Gap, [
                    Ui.Back(CloseScreen),
                    new GoldenTicketIcon().SetCharacterInfo(character),
                    Ui.Spring(),
                    .. _counters,
                ]).DockTop(Look.Margin, Look.Margin),
                _banner = Ui.Stack([new GoldenTicketBanner().SetCharacterInfo(character)])
                    .DockBottom(StripRoom + 124, Look.Margin),
                _position = Ui.Tag(tone: Tone.Night, icon: Icons.Fire).Pin(Align.BottomLeft, Look.Margin, StripRoom + 20),
                Ui.QuietButton("gallery_to_chat", () => CloseAndOpenChat().Forget()).WithIcon(Icons.ChatCircle).Small()
                    .Pin(Align.BottomRight, Look.Margin, StripRoom),
                _previews = new PreviewStrip(character, _photoIds, index, Viewer.MoveTo).DockBottom(Look.Margin),
                _zoomHint = Ui.Tag("gallery_zoom_hint", Tone.Paper, Icons.MagnifyingGlass)
                    .Pin(Align.Bottom, y: StripRoom + 140).Hidden(),
            ]),
        ];
        _position.Icon.Colored(Look.Ember);

        Viewer.Attach(new WayOut()); // back to the controls, should they be hidden
        Viewer.OnCurrentIndexWillChanged += _previews.Select;
        Viewer.OnChanged += Refresh;
        Viewer.Main.OnStateChanged += Refresh;
        Viewer.OnClick += () => ShowControls(!AreControlsShown);
        Viewer.OnZoomEntered += () => ShowControls(false);
        Viewer.OnZoomExited += () => ShowControls(true);
    }

    public HorizontalGalleryViewer Viewer { get; }

    public bool AreControlsShown { get; private set; } = true;

    string CurrentId => _photoIds[Viewer.CurrentIndex];

    /// <param name="photoId">One that the character doesn't have opens the avatar.</param>
    /// <param name="from">What the photo grows out of.</param>
    /// <param name="onClose">Hears which photo was left on the screen; nothing stands for the avatar.</param>
    public static CharacterGalleryScreen Show(
        CharacterInfo character, string? photoId, PurchaseSourceInfo source, Node? from = null, Action<string>? onClose = null)
    {
        var gallery = Game.ScreenManager.Show(new CharacterGalleryScreen(character, photoId, source, from?.CanvasRect));
        gallery.OnClose += () => onClose?.Invoke(gallery.Viewer.CurrentIndex == 0 ? "" : gallery.CurrentId);
        Game.AnalyticsController.SendEvent(EventNames.ViewPhoto,
            (ParameterNames.CharacterId, character.Id),
            (ParameterNames.SessionNumber, Game.ChatsManager.GetCurrentSessionNumber(character)),
            (ParameterNames.PhotoId, photoId ?? ""));
        return gallery;
    }

    protected override void OnEnable()
    {
        _chats.OnGoldenTicketChanged += OnGoldenTicketChanged;
        Refresh();
    }

    protected override void OnDisable() => _chats.OnGoldenTicketChanged -= OnGoldenTicketChanged;

    void OnGoldenTicketChanged(string characterId) => Refresh();

    void Refresh()
    {
        var photo = Viewer.Main;
        var isAtRest = !Viewer.IsDragging && !Viewer.IsPaging;
        var media = Viewer.CurrentIndex == 0
            ? new PaidMedia(_character, CurrentId, IsPhoto: true, IsHot: false, Gems: 0, Tickets: 0)
            : PaidMedia.Photo(_character, CurrentId) with { IsInGallery = true };
        _unblur.Show(media);
        _unblur.IsActive = isAtRest && photo is { IsBlurred: true, State: LoadingState.Ready };
        _error.IsActive = isAtRest && photo.State == LoadingState.Error;
        _banner.IsActive = photo.IsBlurred && !media.IsFree;
        _position.Showing($"{Viewer.CurrentIndex + 1}/{_photoIds.Count}");
        _position.Icon.IsActive = media.IsHot;
        var isCovered = media.HasGoldenTicket || (photo.IsBlurred && media.IsFree);
        foreach (var counter in _counters)
            counter.IsActive = !isCovered && (counter.Currency == CurrencyType.Gems || counter.Currency == media.TicketsType);
        RefreshZoomHint(photo);
    }

    void RefreshZoomHint(CharacterPhoto photo)
    {
        var data = Game.Storage.GetOrNew<CharacterPhotoGalleryData>();
        if (photo.IsBlurred)
        {
            _zoomHint.IsActive = false;
        }
        else if (data.ZoomTutorialViewedCount == 0 && photo.State == LoadingState.Ready)
        {
            data.ZoomTutorialViewedCount++;
            _zoomHint.IsActive = true;
        }
    }

    void Retry()
    {
        Viewer.Main.Show(CurrentId);
        _previews.Reload();
    }

    void ShowControls(bool areShown)
    {
        if (areShown == AreControlsShown)
            return;
        AreControlsShown = areShown;
        _zoomHint.IsActive = false;
        _controls.BlocksTouches = false;
        _controls.FadeAnew(areShown ? 1 : 0, FadeSeconds, Ease.Linear).OnComplete(() => _controls.BlocksTouches = areShown);
    }

    void Unblur(PaidMedia photo, CurrencyType currency) => photo.Buy(currency, _source, this, onOpened: () =>
    {
        Refresh();
        if (photo.IsFree)
            return;
        _burst.Style = new() { Sprites = [Art.Of(currency), Icons.Heart], Burst = 28, Size = (48, 96), Speed = (600, 1400) };
        _burst.Play();
    });
}
