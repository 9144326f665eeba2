namespace Velvetine;

/// <summary>A reaction on a message's corner: the character's on an answer, or the one that the player picked.</summary>
public sealed class ChatEmoji : Plate
{
    const float Side = 84;

    public ChatEmoji(string emojiName, bool isOnAnswer) : base(Tone.Seat2, Corners.Full)
    {
        EmojiName = emojiName;
        Children = [Glyph(emojiName, 46)];
        this.Square(Side).Pin(isOnAnswer ? Align.BottomLeft : Align.BottomRight, -52, -24)
            .Themed(theme => theme.EmojiBackgroundColor).With(Ring);
    }

    public string EmojiName { get; }

    public static Text Glyph(string emojiName, float size) =>
        new(TagsUtil.ConvertEmojiNameToSpriteTag(emojiName)) { FontSize = size, IsRich = true, Wraps = false, Alignment = Align.Center };

    /// <summary>Sets a plate off from the bubble under it.</summary>
    public static void Ring(Shape plate) => (plate.StrokeWidth, plate.StrokeColor) = (6, Look.Room);

    public static void PopUp(Node emoji)
    {
        UiSounds.Play(SoundEffectEnum.EmojiAppear);
        emoji.Scale = Vector2.Zero;
        emoji.ScaleTo(1, 0.3f, Ease.OutBack);
    }
}
