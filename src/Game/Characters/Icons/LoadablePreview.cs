namespace Velvetine;

/// <summary>Shows a character's cut-out chat picture, standing on the frame's lower edge, once it has loaded.</summary>
public sealed class LoadablePreview : Node
{
    const float FadeSeconds = 0.3f;

    readonly ContentLoader _loader = new();
    readonly Spinner _spinner;

    public LoadablePreview()
    {
        Children = [_spinner = new Spinner().Hidden(), Picture = new Image { Focus = Align.Bottom }];
        Destroyed += _loader.Release;
    }

    public event Action? OnLoadStart;
    public event Action? OnLoadFinish;

    public Image Picture { get; }

    /// <summary>The last load ended without a picture.</summary>
    public bool HasFailed { get; private set; }

    public bool HasSpinner { get; init; } = true;

    /// <summary>Abandons the previous character's load, so that a late picture never lands here.</summary>
    public LoadablePreview SetupIcon(CharacterInfo character)
    {
        _loader.Release();
        _loader.OnStateChanged += FollowState;
        Picture.Sprite = null;
        Load(character).Forget();
        return this;
    }

    void FollowState(LoadingState state)
    {
        _spinner.IsActive = HasSpinner && state == LoadingState.Loading;
        HasFailed = state == LoadingState.Error;
    }

    async Task Load(CharacterInfo character)
    {
        OnLoadStart?.Invoke();
        var bundleId = BundlePathConstructor.GetCharacterChatPreviewAssetPath(character.Id);
        if (await _loader.LoadAssetAsync<Sprite>(bundleId, BundlePathConstructor.CharacterChatPreviewAssetName) is not { } sprite)
            return;

        Picture.Sprite = sprite;
        Picture.Alpha = 0;
        _ = Picture.Fade(1, FadeSeconds);
        OnLoadFinish?.Invoke();
    }
}
