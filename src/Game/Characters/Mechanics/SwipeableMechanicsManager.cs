using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>A feature that advertises itself with a card in the deck.</summary>
public interface ISwipesCardManager
{
    /// <summary>Switched off, it has no card, not even one that an earlier run has dealt.</summary>
    bool IsEnabled { get; }

    string GetSwipesCardManagerId();

    bool NeedToAddSwipeableCard();

    /// <summary>Opens the feature. True keeps its card in the deck.</summary>
    bool OnSwipeRightAndKeepOrRemoveCard();

    void SwipeableCardAdded();
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class SwipeableMechanicsData
{
    public Dictionary<string, int>? hasSeenOnboarding;
}

/// <summary>Pairs each feature that has a card in the deck with that card.</summary>
public sealed partial class SwipeableMechanicsManager
{
    const string LogChannel = nameof(SwipeableMechanicsManager);

    readonly Storage _storage;
    readonly SwipeableMechanicsData _data;
    readonly Dictionary<string, ISwipesCardManager> _managers;
    readonly Dictionary<string, SwipeableMechanicObject> _cards;

    public SwipeableMechanicsManager(Storage storage, SwipeableMechanicsConfig config, IEnumerable<ISwipesCardManager> managers)
    {
        _storage = storage;
        _data = storage.GetOrNew<SwipeableMechanicsData>();
        _managers = managers.ToDictionary(manager => manager.GetSwipesCardManagerId());
        _cards = config.mechanics.ToDictionary(info => info.id, info => new SwipeableMechanicObject(info));
        LogMismatches();
    }

    public int GetPriority(string id) => _cards.GetValueOrDefault(id)?.Info.priority ?? -1;

    /// <summary>Null while the feature is switched off.</summary>
    public ISwipeableObject? GetSwipeableObject(string id) =>
        _managers.GetValueOrDefault(id)?.IsEnabled == true ? _cards.GetValueOrDefault(id) : null;

    public IEnumerable<ISwipesCardManager> GetManagers() => _managers.Values;

    public bool TryGetManagerSafe(string id, [NotNullWhen(true)] out ISwipesCardManager? result)
    {
        if (!_managers.TryGetValue(id, out result))
            Tessel.LogError($"Mechanic manager not found for id = {id}", LogChannel);
        return result != null;
    }

    public bool HasSeenOnboarding(string id) => _data.hasSeenOnboarding?.GetValueOrDefault(id) > 0;

    public void AddSeenOnboardingTimes(string id)
    {
        var seen = _data.hasSeenOnboarding ??= [];
        seen.AddOrIncrease(id, 1);
        _storage.Save();
    }

    void LogMismatches()
    {
        if (_cards.Count != _managers.Count)
        {
            var forgotten = _cards.Count < _managers.Count
                ? "add new mechanic to SwipeableMechanicsConfig"
                : "pass a mechanic manager as a parameter to SwipeableMechanicsManager constructor";
            Tessel.LogError($"Mismatch between configs count and managers count. Did you forget to {forgotten}?", LogChannel);
        }
        foreach (var id in _managers.Keys.Except(_cards.Keys))
        {
            Tessel.LogError(
                $"Id mismatch: there's no id {id} in config. Make sure ids in config and managers are the same", LogChannel);
        }
    }
}
