namespace Velvetine;

/// <summary>The character's reaction to an answer, and the key of the relationship points that it gives.</summary>
public sealed record CharEmojiData(string EmojiName, string FillBarValue)
{
    /// <summary>Reads "charEmoji=emoji" or "charEmoji=emoji,key"; null without the tag or an emoji.</summary>
    public static CharEmojiData? From(MessageMetadata metadata) =>
        metadata[MessageMetadata.CharEmoji]?.Split(',', StringSplitOptions.TrimEntries) switch
        {
            null or ["", ..] => null,
            [var emoji, var key, ..] => new(emoji, key),
            var parts => new(parts[0], ChatBalance.CharacterEmojiProgressKey),
        };
}
