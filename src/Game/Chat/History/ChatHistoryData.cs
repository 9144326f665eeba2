using System.Globalization;
using Newtonsoft.Json;

namespace Velvetine;

/// <summary>What it takes to replay the chat with one character. The transcript itself is never saved.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class ChatHistoryData : IStorageRevision
{
    const int UnknownSession = -1;

    [JsonProperty("chaptersHistory")]
    readonly List<ChatChapterHistoryData> _chapters = [];

    long _changes;

    /// <summary>The highest session ever begun; starting the story over keeps it.</summary>
    [JsonProperty]
    public int achievedSessionId { get; private set; } = UnknownSession;

    public IReadOnlyList<ChatChapterHistoryData> Chapters => _chapters;
    public long Revision => _changes + _chapters.Sum(chapter => chapter.Revision);

    public ChatChapterHistoryData? FindChapter(int number) => _chapters.Find(chapter => chapter.Number == number);

    public ChatChapterHistoryData EnsureChapter(int number)
    {
        if (FindChapter(number) is { } chapter)
            return chapter;

        _changes++;
        _chapters.Add(new ChatChapterHistoryData(number.ToString(CultureInfo.InvariantCulture)));
        return _chapters[^1];
    }

    /// <summary>How the wait after a session ended. A chapter's first session follows one of the chapter before.</summary>
    public SessionTransitionData? FindSessionTransition(int chapterNumber, int sessionId) =>
        FindChapter(chapterNumber)?.FindSessionTransition(sessionId)
        ?? FindChapter(chapterNumber - 1)?.FindSessionTransition(sessionId);

    public bool HasBegunSession(int sessionId) => achievedSessionId == UnknownSession || sessionId <= achievedSessionId;

    public void SetAchievedSessionId(int sessionId)
    {
        _changes++;
        achievedSessionId = Math.Max(achievedSessionId, sessionId);
    }

    /// <summary>Fills in what older saves lack.</summary>
    public void TryMigrate(int currentSessionId)
    {
        _chapters.ForEach(chapter => chapter.TryMigrateChapterHistory());
        if (achievedSessionId == UnknownSession)
            SetAchievedSessionId(currentSessionId);
    }

    public void DeleteSaves()
    {
        _changes = Revision + 1;
        _chapters.Clear();
    }
}
