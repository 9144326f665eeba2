using Velvetine.Ink;
using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>
/// Runs one chapter from its beginning along the stored answers: a finished one to its end, whatever was published since,
/// and the one in progress to the last message that the player has seen. The service lines behind that run again.
/// </summary>
sealed class ChapterReplay(CharacterInfo character, ChatHistoryData history, int number, Story story, ChoiceProcessorType type)
{
    readonly ChatChapterHistoryData _chapter = history.EnsureChapter(number);
    readonly ChoiceProcessor _choices = new(history.EnsureChapter(number), type);
    readonly List<string?> _seenSinceAnswer = [];
    readonly List<DynamicEmojiMessageData> _pickers = [];
    string _answerId = "";
    Message? _untaggedAnswer;
    int _counted;
    int? _place;

    public List<Message> Messages { get; } = [];
    public int SessionNumber { get; private set; }
    public int ChoicesTaken { get; private set; }

    /// <summary>The stored answers did not lead as far as the player had come.</summary>
    public bool IsCutShort { get; private set; }

    /// <summary>Replays one line or one answer. False when there is nothing more to replay.</summary>
    public bool TryStep()
    {
        if (IsCutShort || _counted > InkStoryUtil.MaxSkippedLines || !HasMore())
            return false;

        if (story.CanContinue)
            Replay(StoryLine.ReadNext(story));
        else
            RetakeChoice();
        return true;
    }

    /// <summary>Makes the record agree with what was replayed.</summary>
    public void Finish()
    {
        FollowNewWords();
        if (IsCutShort)
            _chapter.CutBack(story.SaveState());
        _chapter.StandAt(_counted, _seenSinceAnswer);
        _choices.Finish();
    }

    bool HasMore()
    {
        if (type == ChoiceProcessorType.CompletedChapter)
            return story.CanContinue || story.CurrentChoices.Count > 0;
        if (_choices.IsUsedUp)
            return !_chapter.IsNewChat && _counted < (_place ??= _counted + story.LookAhead(CountSeen));
        return story.CanContinue
            ? !story.LookAhead(next => IsStillToCome(StoryLine.ReadNext(next), next))
            : story.CurrentChoices.Count > 0;
    }

    /// <summary>
    /// How many of the messages behind the last answer the player has seen: up to the last one that is still there, and as many
    /// more as came after it, since those have other words now.
    /// </summary>
    int CountSeen(Story ahead)
    {
        ChatInkVariablesKeys.SetPlayerName(ahead, _chapter.playerName);
        List<string?> traces = [Messages.LastOrDefault()?.SaveId, .. ReadTraces(ahead)];
        if (_chapter is not { SeenSinceAnswer: { } seen, playerName: not null }
            || Game.ChatsManager.IsLastMessageForeign(character))
        {
            return GuessSeen(traces);
        }

        // The answer itself comes first, and is there whatever it says now.
        var (place, unfound) = (0, seen.Skip(Messages is [] ? 0 : 1).ToList());
        foreach (var (index, trace) in traces.Index().Skip(1))
        {
            if (unfound.IndexOf(trace) is not (>= 0 and var found))
                continue;
            place = index;
            unfound.RemoveRange(0, found + 1);
        }
        return Math.Min(place + unfound.Count, traces.Count - 1);
    }

    /// <summary>Of an older save, or one from another language, only the last message and the number of all are known.</summary>
    int GuessSeen(List<string?> traces)
    {
        var counted = Math.Clamp(_chapter.lastMessageIndex - _counted, 0, traces.Count - 1);
        var last = Game.ChatsManager.GetCharacterLastMessage(character);
        return Enumerable.Range(0, traces.Count).Where(place => traces[place] == last)
            .DefaultIfEmpty(counted).MinBy(place => Math.Abs(place - counted));
    }

    /// <summary>Of all that comes before the next answer, as far as the player can have come.</summary>
    IEnumerable<string?> ReadTraces(Story ahead)
    {
        for (var lines = 0; ahead.CanContinue && lines < InkStoryUtil.MaxSkippedLines; lines++)
        {
            var line = StoryLine.ReadNext(ahead);
            if (IsStillToCome(line, ahead))
                yield break;

            if (line.Metadata.ContainsTag(MessageMetadata.StartCutscene))
            {
                InkStoryUtil.SkipCutscene(ahead);
                yield return line.Metadata[MessageMetadata.CutsceneId];
            }
            else if (line.Kind is not (StoryLineKind.Empty or StoryLineKind.Service)
                && Message.From(line) is { IsCounted: true } message)
            {
                yield return message.SaveId;
            }
        }
    }

    /// <summary>The end of the chapter, a session that has not begun, or a date that the chat has neither played nor skipped.</summary>
    bool IsStillToCome(StoryLine line, Story at)
    {
        if (line.Kind != StoryLineKind.Service)
            return false;
        if (line.Metadata.ContainsTag(MessageMetadata.StatusOffline))
            return true;
        if (line.Metadata.ContainsTag(MessageMetadata.StatusOnline) && TagsUtil.TryParseSessionId(at, out var session)
            && !history.HasBegunSession(session))
            return true;
        return line.Metadata[MessageMetadata.CutsceneId] is { } date && !HasPassed(date);
    }

    bool HasPassed(string date) => !_choices.IsUsedUp
        || _chapter.SeenSinceAnswer?.Contains(date) == true || Game.CutsceneManager.IsCompleted(character.Id, date);

    void Replay(StoryLine line)
    {
        switch (line.Kind)
        {
            case StoryLineKind.Empty when !line.Metadata.IsEmpty:
                _untaggedAnswer?.Metadata = line.Metadata;
                _untaggedAnswer = null;
                break;
            case StoryLineKind.Empty:
                break;
            case StoryLineKind.Service:
                if (line.Metadata.ContainsTag(MessageMetadata.StatusOnline))
                    BeginSession();
                if (line.Metadata.ContainsTag(MessageMetadata.StartCutscene))
                    PassCutscene(line.Metadata[MessageMetadata.CutsceneId]);
                break;
            default:
                Count(Message.From(line));
                break;
        }
    }

    void RetakeChoice()
    {
        if (_choices.TrySelectChoice(BaseChoicesParser.Parse(story.CurrentChoices)) is not { } choice)
        {
            IsCutShort = true;
            return;
        }

        story.Choose(choice.ChoiceIndex);
        _answerId = choice.HistoryId;
        _seenSinceAnswer.Clear();
        Count(_untaggedAnswer = Message.Answer(choice));
        ChoicesTaken++;
    }

    void BeginSession()
    {
        if (!TagsUtil.TryParseSessionId(story, out var session))
            Tessel.LogError("Unable to parse sessionId", ChatHistoryLoader.LogChannel);

        SessionNumber = session;
        if (Message.Opening(history, number, session) is { } notice)
            Messages.Add(notice);
    }

    void PassCutscene(string? cutsceneId)
    {
        if (cutsceneId is not null)
            Game.CutsceneManager.GetOrNew(character, cutsceneId).LeaveVerge();
        InkStoryUtil.SkipCutscene(story);
        _counted++;
        _seenSinceAnswer.Add(cutsceneId);
    }

    void Count(Message message)
    {
        if (!message.IsCounted)
            return;

        Messages.Add(message);
        _counted++;
        _seenSinceAnswer.Add(message.SaveId);
        if (message.Metadata.TryGetArgumentForTag(MessageMetadata.PlayerEmoji, out var offer))
            _pickers.Add(new(message.SaveId, _counted, offer, answerId: _answerId));
    }

    /// <summary>
    /// A message without an id keeps its emoji under its text, which changes with the player's name, with the language and when
    /// the story is edited. What has lost its message that way goes to the one in its place.
    /// </summary>
    void FollowNewWords()
    {
        var lost = _chapter.Emojis.Where(emoji => emoji.HasAnythingToShow() && !_pickers.Exists(picker => picker.id == emoji.id));
        foreach (var emoji in lost.ToList())
        {
            var place = _pickers.Where(picker => _chapter.FindEmoji(picker.id)?.HasAnythingToShow() != true && emoji.Fits(picker))
                .MinBy(picker => Math.Abs(picker.messageIndex - emoji.messageIndex));
            if (place is null)
                continue;
            _chapter.RemoveEmoji(emoji);
            _chapter.SetEmoji(emoji with { id = place.id });
        }

        foreach (var picker in _pickers)
        {
            if (_chapter.FindEmoji(picker.id) is { } emoji)
                _chapter.SetEmoji(emoji with { messageIndex = picker.messageIndex, answerId = picker.answerId });
        }
    }
}
