namespace Velvetine;

/// <summary>The manager of a family of like games, told apart by id. It reports a member that is only half registered.</summary>
public abstract class GameMechanicsGroup
{
    const string LogChannel = nameof(GameMechanicsGroup);

    IGameMechanicsGroupComponents[] _componentGroups = [];

    public IReadOnlyCollection<string> GetIds() => _componentGroups[0].GetIds();

    public bool HasId(string id) => _componentGroups[0].HasId(id);

    /// <summary>The first group decides who belongs to the family.</summary>
    protected void Init(params IGameMechanicsGroupComponents[] componentGroups)
    {
        _componentGroups = componentGroups;
        foreach (var group in componentGroups)
            ReportDuplicates(group);
        foreach (var id in componentGroups.SelectMany(group => group.GetIds()).Distinct())
            ReportAbsence(id);
    }

    void ReportDuplicates(IGameMechanicsGroupComponents group)
    {
        foreach (var (id, _) in group.GetIds().CountBy(id => id).Where(count => count.Value > 1))
            Tessel.LogError($"Duplicate id {id} in components group {group.ComponentsGroupName} of {GetType().Name}", LogChannel);
    }

    void ReportAbsence(string id)
    {
        var lacking = _componentGroups.Where(group => !group.HasId(id)).Select(group => group.ComponentsGroupName).ToList();
        if (lacking is not [])
            Tessel.LogError($"Id {id} is absent in [{string.Join(", ", lacking)}] of {GetType().Name}", LogChannel);
    }
}
