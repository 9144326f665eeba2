namespace Velvetine;

/// <summary>What one chapter of a story consists of.</summary>
public sealed class StoryChapterManifest
{
    public string chapterId = "";

    /// <summary>A saved chapter starts over when this grows.</summary>
    public Version version;

    public int chapterNumber;
    public string[] photos = [];
    public string[] cutscenes = [];
    public StorySession[] sessions = [];
    public AudioMessageBaseVO[] audioMessages = [];
    public bool isLastChapter;
}

/// <summary>One session of a chapter and the way to enter it early.</summary>
public sealed class StorySession
{
    public int id;
    public SessionEntranceType sessionEntranceType;
}

public enum SessionEntranceType
{
    BlowKiss,
    PaidGems,
}
