namespace Velvetine;

/// <summary>A video over the whole screen. While it is there, the game is silent and takes neither touches nor keys.</summary>
public sealed class VideoRunner : Shape
{
    const float FadeSeconds = 0.3f;

    readonly VideoPlayer _player = new();
    readonly TaskCompletionSource _ended = new();

    public VideoRunner() : base(Look.Night)
    {
        Alpha = 0;
        Children = [_player];
        Attach(new UIKeyboardLocker());
        _player.Ended += () => _ended.TrySetResult();
        _player.Failed += error => _ended.TrySetException(error);
    }

    public async Task PlayToEnd(string path)
    {
        await _player.Prepare(await Work.Run(() => File.ReadAllBytes(path)));
        Lifetime.ThrowIfCancellationRequested();
        _ = this.Fade(1, FadeSeconds);
        OnFocusChanged(Stage.HasFocus);
        await _ended.Task.WaitAsync(Lifetime);
    }

    public void FadeAway()
    {
        Game.AudioManager.SetVideoPlaying(false);
        this.Fade(0, FadeSeconds).OnComplete(Destroy);
    }

    protected override void OnEnable() => Game.AudioManager.SetVideoPlaying(true);

    protected override void OnDisable() => Game.AudioManager.SetVideoPlaying(false);

    protected override void OnFocusChanged(bool hasFocus)
    {
        if (hasFocus && !_ended.Task.IsCompleted)
            _player.Play();
        else
            _player.Pause();
    }
}
