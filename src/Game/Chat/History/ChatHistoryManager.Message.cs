namespace Velvetine;

public sealed partial class ChatHistoryManager
{
    /// <summary>One row of the visible chat.</summary>
    public sealed class Message(MessageType type, string text = "")
    {
        public MessageType Type => type;
        public string Text => text;

        /// <summary>An answer gets its tags, with the character's reaction, from the line after it.</summary>
        public MessageMetadata Metadata { get; set; }

        /// <summary>The answer that a player's message was chosen as.</summary>
        public InkChoiceVO? SelectedChoice { get; init; }

        /// <summary>Notices and lines without a known speaker are shown, but not counted: a replay doesn't make them.</summary>
        public bool IsCounted { get; init; }

        public string? MediaId => Type is MessageType.Photo or MessageType.Audio ? TagsUtil.GetIdFromMetadata(Metadata) : null;

        /// <summary>What a replay knows it by, and what its emoji is saved under.</summary>
        public string SaveId => Metadata[MessageMetadata.Id] ?? (Text == MessageMetadata.Cmd ? MediaId ?? "" : Text);

        public static Message Answer(InkChoiceVO choice, MessageMetadata metadata = default) =>
            new(MessageType.UserChoice, choice.Answer) { SelectedChoice = choice, Metadata = metadata, IsCounted = true };

        public static Message From(StoryLine line) => line.Kind switch
        {
            StoryLineKind.Player => Answer(BaseChoicesParser.Parse(line.Dialogue), line.Metadata),
            StoryLineKind.Media => new(MediaType(line), line.Text) { Metadata = line.Metadata, IsCounted = true },
            _ => new(MessageType.NpcMessage, line.Text) { Metadata = line.Metadata, IsCounted = !line.Dialogue.IsEmpty },
        };

        /// <summary>The notice at the top of a session: the age warning in the first, later what ended the wait.</summary>
        public static Message? Opening(ChatHistoryData history, int chapter, int session) => session == 1
            ? new(MessageType.AgeWarning)
            : history.FindSessionTransition(chapter, session - 1)?.type switch
            {
                SessionTransitionType.BlowKissPurchased or SessionTransitionType.BlowKissTimeOut => new(MessageType.BlowKiss),
                SessionTransitionType.PaidSessionPurchased => new(MessageType.PaidSessionPurchased),
                _ => null,
            };

        public override string ToString() => $"{Type} {MediaId ?? Text}".TrimEnd();

        static MessageType MediaType(StoryLine line) =>
            line.Metadata.ContainsTag(MessageMetadata.Image) ? MessageType.Photo : MessageType.Audio;
    }
}

public enum MessageType
{
    UserChoice = 1,
    Photo,
    Audio,
    NpcMessage,
    CharacterIsBack,
    CharacterOffline,
    BlowKiss,
    AgeWarning,
    PaidSessionPurchased,
}

public enum MessageSource
{
    /// <summary>Replayed, and put before everything else.</summary>
    PreviousChapterLoad,

    /// <summary>Replayed, and appended.</summary>
    NextChapterLoad,
    Chat,
}
