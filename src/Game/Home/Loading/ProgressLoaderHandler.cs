namespace Velvetine;

/// <summary>The loading bar with its percentage: one equal step for each state of start-up that is still ahead.</summary>
public sealed class ProgressLoaderHandler : Node
{
    const float SlowDownDistance = 0.1f;

    /// <summary>The bar rests this far before a step that start-up has not made yet, and so never says 100% too early.</summary>
    const float Reserve = 0.01f;

    readonly PercentBar _bar = new();
    GameState[] _checkpoints = [];
    int _reached;
    Tween? _motion;

    public ProgressLoaderHandler() => Children = [_bar];

    /// <summary>Start-up is complete, and the bar has a second to go.</summary>
    public event Action? OnLastSecond;

    /// <summary>Once, when start-up is complete and the bar has run to its end.</summary>
    public event Action? OnCompleted;

    public float CurrentProgress { get => _bar.Value; private set => _bar.Value = value; }

    public float TargetProgress => Checkpoint(_reached + 1);

    protected override void OnCreate()
    {
        _checkpoints = Game.GameStateHandler.GetUnprocessedInitializationStateNames() ?? [];
        Game.GameStateHandler.OnCurrentStateChanged += OnCheckpointNameChanged;
        HeadForTarget();
    }

    protected override void OnDestroy() => Game.GameStateHandler.OnCurrentStateChanged -= OnCheckpointNameChanged;

    void OnCheckpointNameChanged(GameState state)
    {
        if (!_checkpoints.Contains(state))
            return;
        if (++_reached < _checkpoints.Length - 1)
            CurrentProgress = Checkpoint(_reached);
        HeadForTarget();
        if (_reached == _checkpoints.Length)
            OnLastSecond?.Invoke();
    }

    void HeadForTarget()
    {
        _motion?.Kill();
        _motion = _reached >= _checkpoints.Length
            ? MoveTo(1, 1, Ease.Linear).OnComplete(() => OnCompleted?.Invoke())
            : MoveTo(TargetProgress - SlowDownDistance, 0.5f, Ease.Linear)
                .Then(MoveTo(TargetProgress - Reserve, 2, Ease.OutQuad));
    }

    Tween MoveTo(float progress, float seconds, Ease ease) =>
        Tween.Value(() => CurrentProgress, progress, seconds, now => CurrentProgress = now, ease).BoundTo(this);

    float Checkpoint(int steps) => steps >= _checkpoints.Length ? 1 : (float)steps / _checkpoints.Length;
}
