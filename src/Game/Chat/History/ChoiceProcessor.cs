namespace Velvetine;

/// <summary>Takes a chapter's stored answers again, and copes with a story that has changed since they were given.</summary>
public sealed class ChoiceProcessor(ChatChapterHistoryData chapter, ChoiceProcessorType type)
{
    readonly List<string?> _stored = [.. chapter.ChoiceIds];
    readonly List<string> _taken = [];

    public bool IsUsedUp => _stored.Count == 0;

    /// <summary>Null when the stored answers are used up or no longer fit: the replay ends there.</summary>
    public InkChoiceVO? TrySelectChoice(List<InkChoiceVO> offered)
    {
        // The chapter in progress can go on live from any point. A finished one has to be got through somehow.
        var choice = type == ChoiceProcessorType.CurrentChapter
            ? TakeStored(offered, lookAhead: 1)
            : TakeStored(offered, _stored.Count) ?? offered.FirstOrDefault(choice => !choice.IsPremium, offered[0]);
        if (choice is { } taken)
            _taken.Add(taken.HistoryId);
        return choice;
    }

    /// <summary>Stores the answers that were really taken.</summary>
    public void Finish() => chapter.ReplaceChoices(_taken);

    InkChoiceVO? TakeStored(List<InkChoiceVO> offered, int lookAhead)
    {
        for (var i = 0; i < Math.Min(lookAhead, _stored.Count); i++)
        {
            if (offered.FindIndex(choice => choice.HistoryId == _stored[i]) is >= 0 and var index)
            {
                _stored.RemoveAt(i);
                return offered[index];
            }
        }
        return null;
    }
}

public enum ChoiceProcessorType
{
    CompletedChapter,
    CurrentChapter,
}
