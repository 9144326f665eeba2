using Velvetine.Ink;
using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>
/// Runs one chapter from its beginning along the stored answers. It stops right after the last counted message, so the
/// service lines that follow that message run again when the chat goes on.
/// </summary>
sealed class ChapterReplay(CharacterInfo character, ChatHistoryData history, int number, Story story, ChoiceProcessorType type)
{
    readonly ChatChapterHistoryData _chapter = history.EnsureChapter(number);
    readonly ChoiceProcessor _choices = new(history.EnsureChapter(number), type);
    Message? _untaggedAnswer;
    int _counted;

    public List<Message> Messages { get; } = [];
    public int SessionNumber { get; private set; }
    public int ChoicesTaken { get; private set; }

    /// <summary>The stored answers did not lead as far as the player had come.</summary>
    public bool IsCutShort { get; private set; }

    public bool IsDone => IsCutShort || _counted >= _chapter.lastMessageIndex;

    /// <summary>Replays one line or one answer.</summary>
    public void Step()
    {
        if (story.CanContinue)
        {
            Replay(StoryLine.ReadNext(story));
        }
        else if (story.CurrentChoices.Count > 0)
        {
            RetakeChoice();
        }
        else
        {
            Tessel.LogError("force message index increase for character with id " + character.Id, ChatHistoryLoader.LogChannel);
            _counted++;
        }
    }

    /// <summary>Makes the record agree with what was replayed.</summary>
    public void Finish()
    {
        if (IsCutShort)
            _chapter.CutBack(_counted, story.SaveState());
        _choices.Finish();
    }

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
            Game.CutsceneManager.GetOrNew(character, cutsceneId);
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
