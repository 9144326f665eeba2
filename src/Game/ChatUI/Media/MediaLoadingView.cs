namespace Velvetine;

/// <summary>Fetches a photo or a clip, and stands in for it with a spinner, or with a button to try again.</summary>
public sealed class MediaLoadingView<T> : Node where T : class
{
    readonly AssetAsyncLoader<T> _loader;
    readonly Action<T?> _show;
    readonly Node _spinner = new Spinner(72), _reload;
    string? _id;

    /// <param name="show">Gets null while there is nothing to show.</param>
    public MediaLoadingView(AssetAsyncLoader<T> loader, Action<T?> show)
    {
        _loader = loader;
        _show = show;
        Children = [
            _spinner,
            _reload = Ui.QuietButton("error_retry", Reload).WithIcon(Icons.WarningCircle).Small().Pin(Align.Center),
        ];
    }

    public void Request(string? id)
    {
        _id = id;
        Show(LoadingState.Loading, null);
        Reload();
    }

    protected override void OnEnable()
    {
        _loader.OnAssetLoadingStateChanged += Follow;
        Reload();
    }

    protected override void OnDisable() => _loader.OnAssetLoadingStateChanged -= Follow;

    void Reload()
    {
        if (_id is not null && IsEnabled)
            _loader.Request(_id);
    }

    void Follow(string id, LoadingState state, T? asset)
    {
        if (id == _id)
            Show(state, asset);
    }

    void Show(LoadingState state, T? asset)
    {
        _spinner.IsActive = state == LoadingState.Loading;
        _reload.IsActive = state == LoadingState.Error;
        _show(asset);
    }
}
