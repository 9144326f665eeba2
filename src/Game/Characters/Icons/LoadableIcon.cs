namespace Velvetine;

/// <summary>Shows a card's icon or avatar, with a silhouette and a spinner until it has loaded, and keeps it loaded.</summary>
public sealed class LoadableIcon : Shape
{
    const float FadeSeconds = 0.3f;

    readonly IconType _type;
    readonly Image _silhouette;
    readonly Spinner _spinner;

    public LoadableIcon(IconType type = IconType.Icon, float corner = Look.IconCorner) : base(Color.Clear, corner)
    {
        _type = type;
        CatchesTouches = false;
        this.Colored(tone => tone.Well);
        Children = [
            _silhouette = new Image { Focus = Align.Bottom, Corners = corner }
                .Colored(tone => tone.Soft.WithAlpha(0.25f)).Hidden(),
            _spinner = new Spinner(56).Hidden(),
            Picture = Ui.Photo(corner: corner),
        ];

        // Unlike OnDestroy, this also comes for an icon that was set up but never shown.
        Destroyed += Release;
    }

    public enum IconType { None, Icon, Avatar }

    public event Action<ISwipeableObject>? OnCharacterInfoSet;
    public event Action? OnLoadStart;
    public event Action? OnLoadFinish;

    public ISwipeableObject? Info { get; private set; }
    public LoadingState State { get; private set; }

    /// <summary>For a frame that needs another focus or other corners.</summary>
    public Image Picture { get; }

    /// <summary>Crops round the character's own pivot in place of the picture's focus.</summary>
    public bool IsCustomPivotNeed { get; init; }

    /// <summary>Also loads the card's texts. Called again with the same card, it retries a failed load.</summary>
    public LoadableIcon SetupIcon(ISwipeableObject info)
    {
        if (info != Info)
        {
            Release();
            Info = info;
            OnCharacterInfoSet?.Invoke(info);
            info.OnIconsUpdated += UpdateIcon;
            UpdateIcon();
        }
        Load(info).Forget();
        return this;
    }

    public void Release()
    {
        if (Info is { } info)
        {
            info.OnIconsUpdated -= UpdateIcon;
            info.Unload(this);
        }
        Info = null;
        Show(LoadingState.None, null);
    }

    async Task Load(ISwipeableObject info)
    {
        if (!await info.Load(this, withAvatar: _type == IconType.Avatar) && info == Info && State == LoadingState.Loading)
            Show(LoadingState.Error, null);
    }

    void UpdateIcon()
    {
        var sprite = _type switch { IconType.Icon => Info?.Icon, IconType.Avatar => Info?.Avatar, _ => null };
        if (sprite is null && _type != IconType.None)
        {
            var isWoman = Info is CharacterInfo { SexTag: SexTags.Female };
            _silhouette.Sprite = Art.Named(isWoman ? "silhouette-woman.svg" : "silhouette-man.svg");
            Show(LoadingState.Loading, null);
            OnLoadStart?.Invoke();
            return;
        }

        if (IsCustomPivotNeed && Info is CharacterInfo character)
            Picture.Focus = character.AvatarPivot;
        Show(LoadingState.Ready, sprite);
        OnLoadFinish?.Invoke();
    }

    // Only a picture that was waited for fades in: one that is at hand must not flicker in a scrolling list.
    void Show(LoadingState state, Sprite? sprite)
    {
        var fadesIn = _silhouette.IsActive && sprite is not null && IsActiveInHierarchy;
        State = state;
        _silhouette.IsActive = state is LoadingState.Loading or LoadingState.Error;
        _spinner.IsActive = state == LoadingState.Loading;
        Picture.KillTweens();
        Picture.Sprite = sprite;
        Picture.Alpha = fadesIn ? 0.1f : 1;
        if (fadesIn)
            Picture.Fade(1, FadeSeconds);
    }
}
