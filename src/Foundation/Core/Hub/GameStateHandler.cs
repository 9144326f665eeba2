namespace Velvetine;

/// <summary>How far start-up has come. The remote configuration (3) is loaded before the loader is prepared (2).</summary>
public enum GameState
{
    None,
    OnFirebaseInited,
    OnAppConfigLoaderPrepared,
    OnRemoteConfigLoaded,
    OnFirebaseLoaded,
    OnStartSession,
}

/// <summary>Holds the state of start-up and announces each change.</summary>
public sealed class GameStateHandler
{
    public event Action<GameState>? OnCurrentStateChanged;

    public static IReadOnlyList<GameState> GameInitializationStates { get; } = Enum.GetValues<GameState>()[1..];

    public GameState State { get; private set; }

    public bool HasSessionStarted => State == GameState.OnStartSession;

    public void SetGameState(GameState state)
    {
        if (state == State)
            return;
        State = state;
        OnCurrentStateChanged.RaiseGuarded(state);
    }

    /// <summary>The states with a higher number than the current one; null once start-up is complete.</summary>
    public GameState[]? GetUnprocessedInitializationStateNames() =>
        HasSessionStarted ? null : [.. GameInitializationStates.Where(state => state > State)];
}
