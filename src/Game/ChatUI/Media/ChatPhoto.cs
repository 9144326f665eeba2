using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>A photo in the chat. It arrives blurred, opens with a flash, and then leads to the gallery.</summary>
public sealed class ChatPhoto : ChatObject
{
    const float PhotoWidth = 700, PhotoHeight = 640, HotRing = 8;

    readonly ChatsManager _chats = Game.ChatsManager;
    readonly ChatScreen _chat;
    readonly MediaLoadingView<Sprite> _loading;
    readonly BlurImage _blurred = new(BlurConfigIds.Photo) { Corners = InCorners, Focus = Look.WideFaceFocus };
    readonly Image _clear = Picture(), _flash = Picture();
    readonly Shape _hotFrame =
        new(Color.Clear, InCorners) { StrokeWidth = HotRing, StrokeColor = Look.Ember, CatchesTouches = false };
    readonly Image _sign = Ui.Icon(Icons.EyeSlash, 76);
    readonly TextLocalizer _invitation = Ui.Strong().Centered();
    readonly Particles _burst = new(ChatProgressEffect.Explosion);
    readonly UnlockButtons _buttons;
    readonly Node _lock, _toGallery;
    Tween? _unblurring;

    public ChatPhoto(ChatScreen chat) : base(Align.BottomLeft)
    {
        _chat = chat;
        _flash.IsAdditive = true;
        Children = [
            new Plate(Tone.Seat, InCorners).Sized(PhotoWidth, PhotoHeight).Holding(
                _blurred,
                _toGallery = Ui.Tap(() => OpenGallery(PhotoId), _clear),
                _flash,
                _lock = new Shape(Look.Night.WithAlpha(0.35f), InCorners)
                    .Holding(Ui.CenteredColumn(26, [_sign, _invitation, _buttons = new UnlockButtons(Buy)]).Fill(Look.Margin)),
                _hotFrame,
                _loading = new MediaLoadingView<Sprite>(chat.Photos, ShowSprite),
                _burst.Pin(Align.Center).Square(200)),
        ];
    }

    string PhotoId => Message?.MediaId ?? "";

    public override void OnRelease()
    {
        base.OnRelease();
        _unblurring?.Kill();
        _loading.Request(null);
    }

    protected override void Fill(Message message)
    {
        _chats.AddNewBlurredPhoto(_chat.CharacterInfo, PhotoId);
        _chats.ContentViewsController.SetPhotoMessageViewed(_chat.CharacterInfo, PhotoId);
        _loading.Request(PhotoId);
    }

    protected override void OnEnable() => _chats.OnDataStateUpdated += FollowData;
    protected override void OnDisable() => _chats.OnDataStateUpdated -= FollowData;

    static Image Picture() => new() { Fit = ImageFit.Cover, Corners = InCorners, Focus = Look.WideFaceFocus };

    void ShowSprite(Sprite? sprite)
    {
        _clear.Sprite = _flash.Sprite = sprite;
        UpdatePhotoView();
    }

    void FollowData(ChatsManager.DataType type)
    {
        if (type == ChatsManager.DataType.Photo)
            UpdatePhotoView();
    }

    void UpdatePhotoView()
    {
        if (_unblurring is { IsActive: true })
            return;

        var (isLoaded, isBlurred) = (_clear.Sprite is not null, _chats.IsChatPhotoBlurred(_chat.CharacterInfo, PhotoId));
        _blurred.Show(isBlurred ? _clear.Sprite : null);
        _lock.IsActive = isLoaded && isBlurred;
        _toGallery.IsActive = isLoaded && !isBlurred;
        ShowsEmoji = !isBlurred;
        _lock.Alpha = 1;
        _clear.Alpha = 1;
        _flash.Alpha = 0;
        _hotFrame.IsActive = false;
        if (!isLoaded)
            return;

        var photo = PaidMedia.Photo(_chat.CharacterInfo, PhotoId);
        _hotFrame.IsActive = photo.IsHot;
        _sign.Sprite = photo.IsHot ? Icons.Fire : Icons.EyeSlash;
        _invitation.Localize(photo.IsHot ? "chat_photo_hot" : "chat_photo_peek");
        _buttons.Show(photo);
    }

    void Buy(PaidMedia photo, CurrencyType currency) => photo.Buy(currency, _chat.SourceInfo, _chat, onOpened: () =>
    {
        var unblurring = Unblur(photo.IsFree || currency == CurrencyType.Gems ? Icons.Heart : Art.Of(currency));
        _chat.InputBlocker.BlockForSeconds(unblurring.Duration);
        unblurring.OnComplete(() => _chat.AfterReward(() => OpenGallery(photo.Id)));
    });

    Tween Unblur(Sprite confetti)
    {
        _blurred.Show(_clear.Sprite);
        _lock.IsActive = true;
        _clear.Alpha = 0;
        _burst.Style = ChatProgressEffect.Explosion with { Sprites = [confetti], Size = (40, 80), Speed = (500, 1200) };
        _burst.Play();
        return _unblurring = _clear.Fade(1, 0.66f)
            .With(_lock.Fade(0, 0.25f))
            .With(_flash.Fade(1, 0.08f).ThenWait(0.18f).Then(_flash.Fade(0, 0.6f)))
            .BoundTo(this).OnComplete(UpdatePhotoView);
    }

    void OpenGallery(string photoId) =>
        CharacterGalleryScreen.Show(_chat.CharacterInfo, photoId, _chat.SourceInfo, from: photoId == PhotoId ? _toGallery : null);
}
