using Velvetine.Ink;

namespace Velvetine;

/// <summary>A line as the game understands it. Playing and replaying both read through this, so they can't disagree.</summary>
/// <param name="Text">Without the speaker.</param>
public readonly record struct StoryLine(StoryLineKind Kind, string Text, MessageMetadata Metadata, DialogueLineData Dialogue)
{
    public static StoryLine ReadNext(Story story) => Parse(story.Continue(), story.CurrentTags);

    public static StoryLine Parse(string line, IReadOnlyList<string> tags)
    {
        var text = line.Trim();
        var metadata = new MessageMetadata(tags);
        if (text == "")
            return new(StoryLineKind.Empty, text, metadata, default);
        if (text == MessageMetadata.Cmd && !metadata.IsEmpty)
            return new(metadata.HasMediaContent ? StoryLineKind.Media : StoryLineKind.Service, text, metadata, default);
        if (!DialogueLineParser.TryParse(text, out var dialogue))
            return new(StoryLineKind.Character, text, metadata, default);

        var isPlayers = dialogue.Author is DialogueLineAuthor.Player or DialogueLineAuthor.Narrator;
        return new(isPlayers ? StoryLineKind.Player : StoryLineKind.Character, dialogue.DialogueLine, metadata, dialogue);
    }
}

public enum StoryLineKind
{
    /// <summary>Its tags, if any, belong to the answer before it.</summary>
    Empty,
    Service,
    Media,
    Player,
    Character,
}
