namespace Velvetine.Studio;

/// <summary>What a writer may put into story.json.</summary>
sealed record StorySheet
{
    public int[] PaidSessions { get; init; } = [];
    public string[] HotAudioMessages { get; init; } = [];
    public bool Unfinished { get; init; }
    public Dictionary<int, Version> Versions { get; init; } = [];
}

/// <summary>One folder of content/stories: a story group, in all its languages.</summary>
sealed class StorySource
{
    public StorySource(SourceFiles files, string id)
    {
        Id = id;
        Sheet = files.ReadJson<StorySheet>(SheetPath) ?? new();
        foreach (var language in files.Subfolders($"stories/{id}").OrderBy(language => language != "en"))
        {
            var folder = $"stories/{id}/{language}";
            Audio[language] = files.Files($"{folder}/audio", ".ogg");
            foreach (var (name, ink) in files.Files(folder, ".ink"))
            {
                var number = ChaptersIn(language) + 1;
                if (name == $"{number}")
                    Chapters.Add(new(files, folder, language, number, ink));
                else
                    files.Report($"{folder}/{name}.ink", 0, $"chapters are numbered without gaps: {number}.ink comes next");
            }
        }
    }

    public string Id { get; }
    public StorySheet Sheet { get; }
    public string SheetPath => $"stories/{Id}/story.json";

    /// <summary>By language, English first, then by number.</summary>
    public List<ChapterSource> Chapters { get; } = [];

    /// <summary>The voice messages of each language.</summary>
    public OrderedDictionary<string, OrderedDictionary<string, FileInfo>> Audio { get; } = [];

    public int ChaptersIn(string language) => Chapters.Count(chapter => chapter.Language == language);
}
