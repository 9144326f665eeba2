namespace Velvetine;

/// <summary>Builds its content anew whenever a state that is cheap to ask for has changed.</summary>
public sealed class Redrawn<TState> : Node
{
    readonly Func<TState> _ask;
    readonly Func<TState, Node> _build;
    TState _shown;

    public Redrawn(Func<TState> ask, Func<TState, Node> build)
    {
        _ask = ask;
        _build = build;
        _shown = ask();
        Children = [build(_shown)];
    }

    protected override void OnUpdate()
    {
        var state = _ask();
        if (EqualityComparer<TState>.Default.Equals(state, _shown))
            return;
        _shown = state;
        Children = [_build(state)];
    }
}
