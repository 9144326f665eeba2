namespace Velvetine;

/// <summary>What one content update brought. Field names are keys in the save file.</summary>
public sealed class NewContentData
{
    public List<string> newLanguageCodes = [];
    public List<string> newCharacters = [];

    /// <summary>The characters whose story has grown.</summary>
    public List<string> newChapters = [];

    public NewContentData With(NewContentData later) => new()
    {
        newLanguageCodes = [.. newLanguageCodes.Union(later.newLanguageCodes)],
        newCharacters = [.. newCharacters.Union(later.newCharacters)],
        newChapters = [.. newChapters.Union(later.newChapters)],
    };

    public bool IsSameAs(NewContentData other) =>
        newLanguageCodes.SequenceEqual(other.newLanguageCodes)
        && newCharacters.SequenceEqual(other.newCharacters)
        && newChapters.SequenceEqual(other.newChapters);
}

/// <summary>The latest news. Class and field names are keys in the save file.</summary>
public sealed class NewContentNotificationManagerData
{
    public NewContentData newContentData = new();
    public bool isUntold;
}

/// <summary>Switches for the notices of new content.</summary>
[BalanceConfig(FirebaseNames.NewContentNotificationConfig)]
public sealed class NewContentNotificationConfig : ConfigBase
{
    public bool enabled = true;

    /// <summary>A character chosen in the start-up popup goes on top of the deck.</summary>
    public bool topOfDeck = true;

    public bool matchGenderPreferences = true;
}
