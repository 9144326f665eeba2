namespace Velvetine;

public enum BubbleType { Narrator, Npc, Player }

/// <summary>Shows one speech bubble at a time, and keeps it above the answers.</summary>
public sealed class BubbleController : Node
{
    const float FadeSeconds = 0.3f, RestHeight = 220, AloneHeight = 900;

    MessageBubble? _last;
    float _rest;

    /// <param name="isAlone">Nobody is on the stage, so the words take its middle.</param>
    public void ShowBubble(BubbleType type, string message, string author = "", bool isAlone = false)
    {
        _last?.KillTweens();
        _last?.Fade(0, FadeSeconds).OnComplete(_last.Destroy);
        _last = null;
        if (message == "")
        {
            Tessel.LogError("Can't show empty message!", nameof(MessageBubble));
            return;
        }

        _rest = isAlone ? AloneHeight : RestHeight;
        _last = Add(new MessageBubble(type, message, author) { Alpha = 0 }.DockBottom(_rest, Look.Margin));
        _last.Fade(1, FadeSeconds, Ease.InQuad);
    }

    public void StayAbove(float height) => _last?.MoveY(Math.Max(_rest, height), FadeSeconds, Ease.OutCubic);
}

/// <summary>A line on a plate with the speaker's name across its edge: theirs on seat, the player's on paper.</summary>
public sealed class MessageBubble : Node
{
    const float NameRise = 52, NameInset = 36;

    public MessageBubble(BubbleType type, string message, string author)
    {
        (Type, Message, AuthorName, IsCached) = (type, message, author, true);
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
