using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>A row of the chat, used for one message after another. Its only child is the body, on its speaker's side.</summary>
public abstract class ChatObject : Column, IPoolable
{
    public const float AppearSeconds = 0.22f;

    /// <summary>The small corner points to the speaker.</summary>
    public static readonly Corners InCorners = new(Look.Corner, Look.Corner, Look.Corner, 12);
    public static readonly Corners OutCorners = new(Look.Corner, Look.Corner, 12, Look.Corner);

    Node? _emoji;

    /// <param name="side">The bottom left, the bottom right, or for a notice the bottom.</param>
    protected ChatObject(Vector2 side)
    {
        Stretches = false;
        Alignment = side;
    }

    /// <summary>Null for the typing and the loading row.</summary>
    public Message? Message { get; private set; }

    /// <summary>Nobody reacts to what they haven't seen or heard yet.</summary>
    protected bool ShowsEmoji
    {
        get;
        set
        {
            field = value;
            _emoji?.IsActive = value;
        }
    } = true;

    public Node Body => Children[0];

    public void Show(Message message)
    {
        Message = message;
        Fill(message);
    }

    public void TriggerAppearAnimation()
    {
        Body.Origin = Alignment;
        Body.Scale = new Vector2(0.6f);
        Body.Alpha = 0;
        Body.ScaleTo(1, AppearSeconds, Ease.OutCubic).With(Body.Fade(1, AppearSeconds / 2))
            .BoundTo(this, TweenLink.CompleteOnDisable);
    }

    /// <summary>Takes the place of the emoji that was there.</summary>
    public T AddEmoji<T>(T emoji) where T : Node
    {
        ReleaseEmoji();
        _emoji = Body.Add(emoji.Floating());
        emoji.IsActive = ShowsEmoji;
        return emoji;
    }

    public void ReleaseEmoji()
    {
        _emoji?.Destroy();
        _emoji = null;
    }

    public virtual void OnRelease()
    {
        ReleaseEmoji();
        Message = null;
    }

    /// <summary>Sets all that differs from message to message.</summary>
    protected virtual void Fill(Message message) { }
}
