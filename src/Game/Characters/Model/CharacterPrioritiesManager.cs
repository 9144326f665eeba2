namespace Velvetine;

/// <summary>Ranks the special characters by the remote configuration's lists or, where those fail, by the content's.</summary>
public sealed class CharacterPrioritiesManager(CharacterInfoDB characters, CharacterPrioritiesConfig config)
{
    const string AssetName = BundlePathConstructor.CharacterPrioritySettingsManifestAssetName;

    public void FillCharacterPriorities()
    {
        var published = ReadPublishedPriorities();
        if (!TryRank(config.priorities?.premiumCharacterPriorities))
            TryRank(published?.premiumCharacterPriorities);
        if (!TryRank(config.priorities?.epicCharacterPriorities))
            TryRank(published?.epicCharacterPriorities);
    }

    bool TryRank(List<string>? ids)
    {
        var anyKnown = false;
        for (var i = 0; i < ids?.Count; i++)
        {
            if (characters.GetCharInfoById(ids[i]) is not { } character)
                continue;
            character.Priority = ids.Count - i;
            anyKnown = true;
        }
        return anyKnown;
    }

    // The configuration loader keeps this bundle loaded.
    CharacterPriorities? ReadPublishedPriorities()
    {
        try
        {
            return Game.BundlesManager.TryGetLoadedBundle(BundlePathConstructor.CharacterSettingsBundleName, out var settings)
                && settings.HasAsset(AssetName) ? settings.ReadText<CharacterPriorities>(AssetName) : null;
        }
        catch (Newtonsoft.Json.JsonException e)
        {
            Tessel.LogError($"{AssetName} can't be read ({e.Message}), keeping the ranks", nameof(CharacterPrioritiesManager));
            return null;
        }
    }
}

/// <summary>Lets the studio rank characters without publishing content.</summary>
[BalanceConfig(FirebaseNames.CharacterPrioritiesConfig)]
public sealed class CharacterPrioritiesConfig : ConfigBase
{
    public CharacterPriorities? priorities;
}
