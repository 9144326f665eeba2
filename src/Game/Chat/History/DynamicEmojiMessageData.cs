using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The emoji picker of one message. Member names are keys in the save file.</summary>
/// <param name="messageIndex">The chapter's message count once the message was shown.</param>
/// <param name="emojiChoiceArguments">The emojis on offer, while the picker is open.</param>
/// <param name="choices">Every emoji ever picked here: only the first pick gives points.</param>
/// <param name="answerId">The player's last answer before the message, or "". Null in saves from before it was recorded.</param>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public sealed record DynamicEmojiMessageData(string id, int messageIndex = 0, string? emojiChoiceArguments = null,
    string? emoji = null, string[]? choices = null, string? answerId = null)
{
    public bool HasPreviousChoices() => choices is [_, ..];

    public bool HasAnythingToShow() => !emoji.IsNullOrEmpty() || !emojiChoiceArguments.IsNullOrEmpty();

    /// <summary>Whether this can belong to that open picker, whose message has other words now.</summary>
    public bool Fits(DynamicEmojiMessageData picker) =>
        (answerId is null ? messageIndex == picker.messageIndex : answerId == picker.answerId)
        && (emoji.IsNullOrEmpty()
            ? emojiChoiceArguments == picker.emojiChoiceArguments
            : picker.emojiChoiceArguments?.Contains($"({emoji},") == true);

    /// <summary>Closes the picker, with an emoji or without.</summary>
    public DynamicEmojiMessageData WithEmoji(string? picked) => this with
    {
        emoji = picked,
        emojiChoiceArguments = null,
        choices = picked.IsNullOrEmpty() ? choices : [.. (choices ?? []).Union([picked])],
    };

    /// <summary>Takes the emoji off, but remembers that it was picked.</summary>
    public DynamicEmojiMessageData Reset() => WithEmoji(emoji) with { emoji = null };
}
