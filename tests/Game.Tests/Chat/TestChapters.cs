namespace Velvetine.Tests;

/// <summary>Small stories from the folder beside this file, as the chapters of a character who has three.</summary>
sealed class TestChapters : IChatResourceLoader
{
    public string[] Names { get; set; } = ["first", "second", "third"];
    public Version Version { get; set; } = Version.Default;
    public bool IsFinished { get; init; } = true;

    /// <summary>A character's line that is not there yet, or no longer.</summary>
    public string? MissingLine { get; set; }

    /// <summary>Words that have changed since, and what stands there now.</summary>
    public (string Old, string New)[] Edits { get; set; } = [];

    public static string Read(string name) =>
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Chat", "Stories", $"{name}.json"));

    public async Task<string> LoadStoryAssetAsync(int chapterNumber)
    {
        await Time.NextFrame();
        var text = Edits.Aggregate(Read(Names[chapterNumber - 1]), (text, edit) => text.Replace(edit.Old, edit.New));
        return MissingLine is null ? text : text.Replace($"^NPC: {MissingLine}", "^");
    }

    public StoryChapterManifest GetChapterManifest(int chapterNumber) =>
        new() { chapterNumber = chapterNumber, version = Version, isLastChapter = IsFinished && chapterNumber == 3 };

    public CutsceneManifest? GetCutsceneManifest(string cutsceneId) => null;
}
