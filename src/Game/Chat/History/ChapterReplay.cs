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
    readonly string _lastMessage = Game.ChatsManager.GetCharacterLastMessage(character);
    Message? _untaggedAnswer;
    int _counted;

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
        if (IsCutShort)
            _chapter.CutBack(_counted, story.SaveState());
        else
            _chapter.lastMessageIndex = _counted;
        _choices.Finish();
    }

    bool HasMore()
    {
        if (type == ChoiceProcessorType.CompletedChapter)
            return story.CanContinue || story.CurrentChoices.Count > 0;
        if (!story.CanContinue)
            return story.CurrentChoices.Count > 0 && !_choices.IsUsedUp;
        return !_chapter.IsNewChat
            && !story.LookAhead(next => IsBeyondThePlayer(StoryLine.ReadNext(next), next))
            && (!_choices.IsUsedUp || _counted < _chapter.lastMessageIndex || IsLastMessageAhead());
    }

    /// <summary>Lines that were published since leave the count short of the message that the player saw last.</summary>
    bool IsLastMessageAhead() => !IsLastMessage(Messages.LastOrDefault()) && story.LookAhead(ahead =>
    {
        for (var lines = 0; ahead.CanContinue && lines < InkStoryUtil.MaxSkippedLines; lines++)
        {
            var line = StoryLine.ReadNext(ahead);
            if (IsBeyondThePlayer(line, ahead))
                return false;
            if (line.Kind is not (StoryLineKind.Empty or StoryLineKind.Service) && IsLastMessage(Message.From(line)))
                return true;
            if (line.Metadata.ContainsTag(MessageMetadata.StartCutscene)
                && !(IsPlayed(line.Metadata[MessageMetadata.CutsceneId]) && InkStoryUtil.SkipCutscene(ahead)))
            {
                return false;
            }
        }
        return false;
    });

    bool IsPlayed(string? cutsceneId) => cutsceneId is not null && Game.CutsceneManager.IsCompleted(character.Id, cutsceneId);

    bool IsLastMessage(Message? message) =>
        message is { IsCounted: true } && MediaMessageHelper.PreviewOf(message, character) == _lastMessage;

    /// <summary>With lines taken away since, the count would lead into a session, or out of a chapter, that is still to come.</summary>
    bool IsBeyondThePlayer(StoryLine line, Story at) => line.Kind == StoryLineKind.Service
        && (line.Metadata.ContainsTag(MessageMetadata.StatusOffline)
            || (line.Metadata.ContainsTag(MessageMetadata.StatusOnline)
                && TagsUtil.TryParseSessionId(at, out var session) && !history.HasBegunSession(session)));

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
    }

    void Count(Message message)
    {
        if (!message.IsCounted)
            return;

        Messages.Add(message);
        _counted++;
        if (message.Metadata.ContainsTag(MessageMetadata.PlayerEmoji))
            FollowNewName(message);
    }

    /// <summary>A line without an id keeps its emoji under its text, which changes with the name of the player.</summary>
    void FollowNewName(Message message)
    {
        if (!message.SaveId.Contains(Markup.Escape(Game.Player.Name)) || _chapter.FindEmoji(message.SaveId) is not null)
            return;
        if (_chapter.Emojis.LastOrDefault(picker => picker.messageIndex == _counted) is not { } underOldName)
            return;

        _chapter.RemoveEmoji(underOldName);
        _chapter.SetEmoji(underOldName with { id = message.SaveId });
    }
}
