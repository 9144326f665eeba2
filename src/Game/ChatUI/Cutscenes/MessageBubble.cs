namespace Velvetine;

/// <summary>A line on a plate with the speaker's name across its edge: theirs on seat, the player's on paper.</summary>
public sealed class MessageBubble : Node
{
    const float NameRise = 52, NameInset = 36;

    public MessageBubble(BubbleType type, string message, string author)
    {
        Type = type;
        Message = message;
        AuthorName = author;
        IsCached = true;
        var (tone, words) = type switch
        {
            BubbleType.Narrator => (Tone.Night, Ui.Speech().Soft().Centered()),
            BubbleType.Npc => (Tone.Seat, Ui.Speech()),
            _ => (Tone.Paper, Ui.Speech()),
        };
        Children = [Ui.Plate(tone, words.Showing(message), (48, 52, 48, 44), Look.CardCorner).Fill(new Insets(Top: NameRise))];
        if (author != "")
        {
            Add(Ui.Plate(tone.Quiet, Ui.Strong().Showing(author).Clipped(), (32, 10), Look.TabCorner)
                .Pin(type == BubbleType.Player ? Align.TopRight : Align.TopLeft, NameInset));
        }
    }

    public BubbleType Type { get; }

    public string Message { get; }

    public string AuthorName { get; }
}
