/*
 * Draws among click targets at random, weighted by how often a kind was chosen and how often the
 * screen it last led to was reached; Choose remembers the kind, and the next ArriveAt ties it to
 * that screen.
 */
namespace Velvetine.Play;

/// <summary>Prefers what was tried least and what leads where the wanderer was least, and so gets it everywhere.</summary>
sealed class Curiosity(Random random)
{
    readonly Dictionary<string, int> _tries = [];
    readonly Dictionary<string, Type> _destinations = [];
    readonly Dictionary<Type, int> _visits = [];
    string? _lastChoice;

    public IReadOnlyCollection<Type> ScreensSeen => _visits.Keys;

    public Node Choose(List<Node> targets, Func<Node, string> kindOf)
    {
        var target = targets.MaxBy(node => random.NextDouble() * Appeal(kindOf(node)))!;
        _lastChoice = kindOf(target);
        _tries[_lastChoice] = _tries.GetValueOrDefault(_lastChoice) + 1;
        return target;
    }

    public void ArriveAt(BaseScreen? screen)
    {
        if (screen?.GetType() is { } type)
        {
            _visits[type] = _visits.GetValueOrDefault(type) + 1;
            if (_lastChoice != null)
                _destinations[_lastChoice] = type;
        }
        _lastChoice = null;
    }

    /// <summary>
    /// A kind with no known destination keeps the full weight of 1; one tried 3 times whose screen
    /// was visited 16 times gets 1 / sqrt(4 * 4) = 0.25.
    /// </summary>
    double Appeal(string kind) => _destinations.TryGetValue(kind, out var screen)
        ? 1 / Math.Sqrt((1.0 + _tries[kind]) * Math.Sqrt(_visits[screen]))
        : 1;
}
