using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Makes the ribbon of a tile from its id.</summary>
public sealed class StoreTagManager(StoreTagsConfig config)
{
    const string LogChannel = nameof(StoreTagManager);

    public bool TryFindTagConfig(string id, [NotNullWhen(true)] out StoreTagConfig? result)
    {
        result = config.items?.Find(entry => entry.id == id);
        if (config.items is null or [])
            Tessel.LogError("Tags config is null or empty", LogChannel);
        else if (result is null)
            Tessel.LogError($"Tag with id not found in config, id = {id}", LogChannel);
        return result != null;
    }

    /// <summary>False for an empty id, and after logging why for one that can't be shown.</summary>
    public bool TryCreateTag(string? tagId, [NotNullWhen(true)] out Tag? tag, params LocPair[] pairs)
    {
        tag = null;
        if (tagId.IsNullOrEmpty() || !TryFindTagConfig(tagId, out var found))
            return false;
        if (found.prefabType > StoreTagPrefab.PopularBadge)
        {
            Tessel.LogError($"Unable find a path to the prefab, type = {found.prefabType}", LogChannel);
            return false;
        }

        var tone = Tone.Cherry with
        {
            Fill = Color.TryParse(found.backgroundColor, out var fill) ? fill : new Color(1, 0, 0),
            Text = Color.TryParse(found.labelColor, out var words) ? words : Color.White,
        };
        tag = Ui.Tag(tone: tone, icon: IconOf(found.prefabType));
        tag.Label.Localize(found.labelText, pairs);
        return true;
    }

    static Sprite? IconOf(StoreTagPrefab kind) => kind switch
    {
        StoreTagPrefab.HeartBadge => Icons.Heart,
        StoreTagPrefab.PopularBadge => Icons.Star,
        _ => null,
    };
}
