namespace Velvetine.Studio;

enum CharacterKind
{
    Common,
    Premium,
    Epic,
}

sealed record CharacterTexts(string Name, string NameShort, string DescriptionShort, string DescriptionLong);

sealed record AvatarPivot(float X, float Y);

/// <summary>What a writer puts into character.json.</summary>
sealed record CharacterSheet(string SexTag, string Zodiac, OrderedDictionary<string, CharacterTexts> Texts)
{
    public bool IsLgbt { get; init; }
    public string[] PassionTags { get; init; } = [];
    public CharacterKind CharacterType { get; init; }
    public int HeatLevel { get; init; }
    public int Rarity { get; init; } = 1000;
    public string EpicPriceTier { get; init; } = "";
    public string[] FreePhotos { get; init; } = [];
    public string[] HotPhotos { get; init; } = [];
    public AvatarPivot AvatarPivot { get; init; } = new(0.5f, 0.5f);
    public string? Story { get; init; }

    /// <summary>Another character, whose pictures this one shares.</summary>
    public string? PicturesOf { get; init; }
}

/// <summary>One folder of content/characters.</summary>
sealed class CharacterSource
{
    static readonly string[] Signs =
        "aries taurus gemini cancer leo virgo libra scorpio sagittarius capricorn aquarius pisces".Split(' ');

    CharacterSource(SourceFiles files, string id, CharacterSheet sheet)
    {
        Id = id;
        Sheet = sheet;
        var folder = $"characters/{sheet.PicturesOf ?? id}";
        Portrait = files.FindPicture($"{folder}/portrait");
        Icon = files.FindPicture($"{folder}/icon");
        Photos = files.Pictures($"{folder}/photos");
        Emotions = files.Pictures($"{folder}/emotions");
        ChatPreview = files.FindPicture($"{folder}/chat_preview") ?? Emotions.GetValueOrDefault("smile") ?? Portrait;
    }

    public string Id { get; }
    public CharacterSheet Sheet { get; }
    public FileInfo? Portrait { get; }
    public FileInfo? Icon { get; }
    public FileInfo? ChatPreview { get; }
    public OrderedDictionary<string, FileInfo> Photos { get; }
    public OrderedDictionary<string, FileInfo> Emotions { get; }

    public string StoryId => Sheet.Story ?? Id;
    public string SheetPath => PathOfSheet(Id);

    public static CharacterSource? Read(SourceFiles files, string id)
    {
        if (files.Find(PathOfSheet(id)) == null)
            files.Report(PathOfSheet(id), 0, "is missing");
        if (files.ReadJson<CharacterSheet>(PathOfSheet(id)) is not { } sheet)
            return null;

        var character = new CharacterSource(files, id, sheet);
        foreach (var mistake in character.Mistakes())
            files.Report(character.SheetPath, 0, mistake);
        return character;
    }

    static string PathOfSheet(string id) => $"characters/{id}/character.json";

    IEnumerable<string> Mistakes()
    {
        if (Portrait == null)
            yield return "the picture \"portrait\" is missing";
        if (Icon == null)
            yield return "the picture \"icon\" is missing";
        if (Sheet.SexTag is not ("male" or "female"))
            yield return "sexTag is \"male\" or \"female\"";
        if (!Signs.Contains(Sheet.Zodiac, StringComparer.OrdinalIgnoreCase))
            yield return $"\"{Sheet.Zodiac}\" is no sign of the zodiac";
        if (Sheet.Texts.Count == 0)
            yield return "there are no texts";

        foreach (var (language, texts) in Sheet.Texts)
        {
            if (language.Length != 2 || !language.All(char.IsAsciiLetterLower))
                yield return $"the language \"{language}\" is not two small letters";
            if (texts is not { Name: not "", NameShort: not "", DescriptionShort: not "", DescriptionLong: not "" })
                yield return $"a text in \"{language}\" is empty";
        }
        foreach (var photo in Sheet.FreePhotos.Union(Sheet.HotPhotos).Except(Photos.Keys))
            yield return $"the photo \"{photo}\" is missing";
    }
}
