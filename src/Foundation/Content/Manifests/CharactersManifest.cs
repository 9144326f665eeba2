namespace Velvetine;

/// <summary>The characters and stories that exist in one language.</summary>
public sealed class CharactersManifest
{
    public CharacterInfoVO[] characters = [];
    public StoriesManifest storiesManifest = new();
}

/// <summary>The facts about a character that no language changes.</summary>
public sealed class CharacterInfoVO
{
    public string id = "";

    /// <summary>The weight in random choices when it is a whole number; any other text weighs 1.</summary>
    public string? rarity;

    public string sexTag = "";
    public bool isLgbt;
    public string[] passionTags = [];
    public string zodiac = "";
    public int heatLevel;
    public CharacterType characterType;

    /// <summary>Makes an epic character an ultimate one.</summary>
    public string? epicPriceTier;
}

public enum CharacterType
{
    Common = 0,
    Premium = 1,
    Epic = 2,
    NotCharacter = 4,
}

/// <summary>How the content spells genders.</summary>
public static class SexTags
{
    public const string Male = "male";
    public const string Female = "female";
    public const string Any = "any";
}

/// <summary>Which characters play which story.</summary>
public sealed class StoriesManifest
{
    public StoryManifestVO[] charactersForStoriesId = [];
    public string[] dummyCharactersId = [];
}

/// <summary>A story group: one story, shared by one or more characters.</summary>
public sealed class StoryManifestVO
{
    public string groupId = "";
    public int chaptersAmount = 1;
    public string targetGender = SexTags.Any;
    public string[] charactersIds = [];
}
