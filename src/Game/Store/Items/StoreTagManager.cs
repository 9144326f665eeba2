namespace Velvetine;

/// <summary>Makes the ribbon of a tile from its id.</summary>
public sealed class StoreTagManager(StoreTagsConfig config)
{
    const string LogChannel = nameof(StoreTagManager);

    /// <summary>Null for an empty id, and after logging why for one that can't be shown.</summary>
    public Tag? CreateTag(string? tagId, params LocPair[] pairs)
    {
        if (tagId.IsNullOrEmpty())
            return null;
        if (config.items is null or [])
            return Refuse("Tags config is null or empty");
        if (config.items.Find(entry => entry.id == tagId) is not { } found)
            return Refuse($"Tag with id not found in config, id = {tagId}");
        if (found.prefabType > StoreTagPrefab.PopularBadge)
            return Refuse($"Unable find a path to the prefab, type = {found.prefabType}");

        var tone = Tone.Cherry with
        {
            Fill = Color.TryParse(found.backgroundColor, out var fill) ? fill : new Color(1, 0, 0),
            Text = Color.TryParse(found.labelColor, out var words) ? words : Color.White,
        };
        return Ui.Tag(tone: tone, icon: IconOf(found.prefabType)).With(tag => tag.Label.Localize(found.labelText, pairs));
    }

    static Sprite? IconOf(StoreTagPrefab kind) => kind switch
    {
        StoreTagPrefab.HeartBadge => Icons.Heart,
        StoreTagPrefab.PopularBadge => Icons.Star,
        _ => null,
    };

    static Tag? Refuse(string reason)
    {
        Tessel.LogError(reason, LogChannel);
        return null;
    }
}
