namespace Velvetine;

public sealed record QuestSettingsData(string Id, string Icon);

/// <summary>The shipped picture of each kind of quest.</summary>
public static class QuestsSettings
{
    static Dictionary<string, QuestSettingsData> Entries =>
        field ??= Resources.Load<List<QuestSettingsData>>("Settings/QuestsSettingsVN").ToDictionary(entry => entry.Id);

    public static Sprite IconOf(string questId) =>
        Entries.TryGetValue(questId, out var entry) ? Icons.Named(entry.Icon) : Icons.Star;
}
