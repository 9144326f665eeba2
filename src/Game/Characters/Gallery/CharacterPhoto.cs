namespace Velvetine;

/// <summary>One of a character's photos, or the avatar. It loads itself, and is blurred until the player has opened it.</summary>
public sealed class CharacterPhoto : Shape
{
    const float HotRing = 8, LockedShade = 0.35f;

    readonly CharacterInfo _character;
    readonly ChatsManager _chats = Game.ChatsManager;
    readonly AssetAsyncLoader<Sprite> _loader;
    readonly BlurImage _picture;
    readonly Shape _shade, _ring;
    readonly Image _lock, _error;
    readonly Spinner _spinner;

    /// <param name="markSize">Of the lock and the hot ring round it; 0 for a photo that wears neither.</param>
    public CharacterPhoto(CharacterInfo character, float corner = 0, float markSize = 0) : base(Look.Seat, corner)
    {
        var loaders = Game.PhotoAsyncLoaderCache;
        _character = character;
        _loader = loaders.Get(character);
        Children = [
            _picture = new BlurImage(BlurConfigIds.Photo, corner),
            _shade = new Shape(Look.Night.WithAlpha(LockedShade), corner).Hidden(),
            _ring = new Shape(Color.Clear, corner) { StrokeColor = Look.Ember, StrokeWidth = markSize > 0 ? HotRing : 0 }
                .Hidden(),
            _lock = Ui.Icon(Icons.LockKey, markSize).Hidden(),
            _error = Ui.Icon(Icons.WarningCircle, markSize).Soft().Hidden(),
            _spinner = new Spinner().Hidden(),
        ];

        _loader.OnAssetLoadingStateChanged += OnLoaderReport;
        _chats.OnDataStateUpdated += OnChatDataUpdated;
        Destroyed += () =>
        {
            _loader.OnAssetLoadingStateChanged -= OnLoaderReport;
            _chats.OnDataStateUpdated -= OnChatDataUpdated;
            loaders.Return(_loader);
            character.Unload(this);
        };
    }

    public event Action? OnStateChanged;

    public string PhotoId { get; private set; } = "";

    public LoadingState State { get; private set; }

    public bool IsBlurred => _chats.IsChatPhotoBlurred(_character, PhotoId);

    /// <summary>What stays in sight where the frame is too small for the picture.</summary>
    public Vector2 Focus { init => _picture.Focus = value; }

    /// <summary>Height over width, of the last picture that has arrived.</summary>
    public float Aspect { get; private set; } = 1;

    /// <summary>Called again with the same id, it retries a failed load.</summary>
    public CharacterPhoto Show(string photoId)
    {
        PhotoId = photoId;
        Request(photoId).Forget();
        return this;
    }

    async Task Request(string photoId)
    {
        if (photoId == CharacterInfo.AvatarId && _character.Avatar is null)
        {
            OnLoaderReport(photoId, LoadingState.Loading, null);
            await _character.LoadIcons(this);
        }
        _loader.Request(photoId);
    }

    void OnLoaderReport(string photoId, LoadingState state, Sprite? sprite)
    {
        if (photoId != PhotoId || IsDestroyed)
            return;
        State = state;
        _spinner.IsActive = state == LoadingState.Loading;
        _error.IsActive = state == LoadingState.Error;
        if (sprite is { Size: { X: > 0 } size })
            Aspect = size.Y / size.X;
        Present(sprite);
        OnStateChanged?.Invoke();
    }

    void OnChatDataUpdated(ChatsManager.DataType type)
    {
        if (type == ChatsManager.DataType.Photo)
            Present(_picture.SourceSprite);
    }

    void Present(Sprite? sprite)
    {
        var isHot = _character.HotPhotos.Contains(PhotoId);
        _picture.Show(sprite, IsBlurred);
        _shade.IsActive = _lock.IsActive = sprite != null && IsBlurred;
        _ring.IsActive = isHot;
        _lock.Sprite = isHot ? Icons.Fire : Icons.LockKey;
    }
}
