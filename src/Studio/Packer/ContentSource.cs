namespace Velvetine.Studio;

/// <summary>What a writer may put into settings.json.</summary>
sealed record ContentSettings
{
    public string[] PremiumCharacterPriorities { get; init; } = [];
    public string[] EpicCharacterPriorities { get; init; } = [];

    /// <summary>Older builds of the game ask the player to update.</summary>
    public Version? MinimumClientVersion { get; init; }
}

/// <summary>All of content/, read and checked.</summary>
sealed class ContentSource(SourceFiles files)
{
    const string SettingsPath = "settings.json";

    public ContentSettings Settings { get; } = files.ReadJson<ContentSettings>(SettingsPath) ?? new();
    public OrderedDictionary<string, FileInfo> Backgrounds { get; } = files.Pictures("backgrounds");
    public FileInfo? Localization { get; } = files.Find("localization.json");
    public List<StorySource> Stories { get; } = files.Subfolders("stories").ConvertAll(id => new StorySource(files, id));

    public List<CharacterSource> Characters { get; } =
        [.. files.Subfolders("characters").Select(id => CharacterSource.Read(files, id)).OfType<CharacterSource>()];

    /// <summary>English comes first, and is there even when nobody has been written yet.</summary>
    public List<string> Languages => [.. Characters.SelectMany(character => character.Sheet.Texts.Keys).Prepend("en").Distinct()];

    public IEnumerable<CharacterSource> CastOf(StorySource story) => Characters.Where(character => character.StoryId == story.Id);

    /// <summary>Checks how the files fit together; each was checked by itself when it was read.</summary>
    public void Check()
    {
        Stories.ForEach(CheckStory);
        CheckCutsceneIds();

        foreach (var character in Characters.Where(c => c.Sheet.Story != null && !Stories.Exists(story => story.Id == c.StoryId)))
            files.Report(character.SheetPath, 0, $"there is no story \"{character.StoryId}\"");
        var ranked = Settings.PremiumCharacterPriorities.Union(Settings.EpicCharacterPriorities);
        foreach (var id in ranked.Except(Characters.Select(character => character.Id)))
            files.Report(SettingsPath, 0, $"there is no character \"{id}\"");
    }

    void CheckStory(StorySource story)
    {
        var cast = CastOf(story).ToList();
        if (cast.Count == 0)
            files.Report($"stories/{story.Id}", 0, "no character plays this story");
        foreach (var character in cast.Where(character => character.Photos.Count == 0))
            files.Report(character.SheetPath, 0, "a character with a story needs at least one photo");
        foreach (var session in story.Sheet.PaidSessions.Except(story.Chapters.SelectMany(chapter => chapter.Sessions)))
            files.Report(story.SheetPath, 0, $"there is no session {session}");
        foreach (var id in story.Sheet.HotAudioMessages.Except(story.Audio.Values.SelectMany(messages => messages.Keys)))
            files.Report(story.SheetPath, 0, $"there is no voice message \"{id}\"");

        foreach (var chapter in story.Chapters)
            CheckChapter(story, chapter, cast);
    }

    void CheckChapter(StorySource story, ChapterSource chapter, List<CharacterSource> cast)
    {
        var earlier = story.Chapters.Where(other => other.Language == chapter.Language && other.Number < chapter.Number);
        var rules = new ChapterRules(files, chapter);
        rules.Check(firstSession: earlier.Sum(other => other.Sessions.Count()) + 1);
        rules.CheckExists("changeBG", Backgrounds.Keys, "backgrounds");
        rules.CheckExists("audio_message", story.Audio[chapter.Language].Keys, $"stories/{story.Id}/{chapter.Language}/audio");
        foreach (var character in cast)
        {
            rules.CheckExists("image", character.Photos.Keys, $"characters/{character.Id}/photos");
            rules.CheckExists("emotion", character.Emotions.Keys, $"characters/{character.Id}/emotions");
        }

        // One manifest serves a chapter in all languages.
        var original = story.Chapters.First(other => other.Number == chapter.Number);
        if (chapter.Sessions.Count() != original.Sessions.Count())
            files.Report(chapter.Path, 0, $"has another number of sessions than {original.Path}");
    }

    // The player's record of a cutscene is found by its id alone.
    void CheckCutsceneIds()
    {
        var owners = new Dictionary<string, (StorySource Story, ChapterSource Chapter)>(StringComparer.OrdinalIgnoreCase);
        foreach (var (story, chapter) in Stories.SelectMany(story => story.Chapters.Select(chapter => (story, chapter))))
        {
            foreach (var cutscene in chapter.Cutscenes.Where(cutscene => !owners.TryAdd(cutscene.Id, (story, chapter))))
            {
                var owner = owners[cutscene.Id];
                if (owner.Story != story || owner.Chapter.Number != chapter.Number)
                    files.Report(chapter.Path, cutscene.Lines[0].Number, $"{owner.Chapter.Path} uses this cutscene id too");
            }
        }
    }
}
