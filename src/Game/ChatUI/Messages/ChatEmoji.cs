namespace Velvetine;

/// <summary>A reaction on a message's corner: the character's on an answer, or the one that the player picked.</summary>
public sealed class ChatEmoji : Shape
{
    /// <summary>Sets an emoji off from the bubble under it.</summary>
    public const float Ring = 6;

    const float Side = 88;

    public ChatEmoji(string emojiName, bool isOnAnswer) : base(Look.Room, Corners.Full)
    {
        EmojiName = emojiName;
        Children = [Ui.Plate(Tone.Seat2, Glyph(emojiName, 46)).Fill(Ring).Themed(theme => theme.EmojiBackgroundColor)];
        this.Square(Side).Pin(isOnAnswer ? Align.BottomLeft : Align.BottomRight, isOnAnswer ? -68 : -56, -24);
    }

    public string EmojiName { get; }

    public static Text Glyph(string emojiName, float size) => new(TagsUtil.ConvertEmojiNameToSpriteTag(emojiName))
    {
        FontSize = size,
        IsRich = true,
        Wraps = false,
        Alignment = Align.Center,
    };

    public static void PopUp(Node emoji)
    {
        UiSounds.Play(SoundEffectEnum.EmojiAppear);
        emoji.Scale = Vector2.Zero;
        emoji.ScaleTo(1, 0.3f, Ease.OutBack);
    }
}
