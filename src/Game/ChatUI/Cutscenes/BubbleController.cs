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
        HideBubble();
        if (message == "")
        {
            Tessel.LogError("Can't show empty message!", nameof(MessageBubble));
            return;
        }

        _rest = isAlone ? AloneHeight : RestHeight;
        _last = Add(new MessageBubble(type, message, author) { Alpha = 0 }.DockBottom(_rest, Look.Margin));
        _last.Fade(1, FadeSeconds, Ease.InQuad);
    }

    public void HideBubble()
    {
        _last?.FadeAnew(0, FadeSeconds).OnComplete(_last.Destroy);
        _last = null;
    }

    public void StayAbove(float height) => _last?.MoveY(Math.Max(_rest, height), FadeSeconds, Ease.OutCubic);
}
