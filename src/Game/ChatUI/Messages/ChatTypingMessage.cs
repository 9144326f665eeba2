namespace Velvetine;

/// <summary>Three dots that hop while the character types.</summary>
public sealed class ChatTypingMessage : ChatObject
{
    const float DotSize = 20, DotStep = 34, HopHeight = 12, HopSeconds = 0.9f;

    readonly Shape[] _dots = [Dot(-DotStep), Dot(0), Dot(DotStep)];

    public ChatTypingMessage() : base(Align.BottomLeft) => Children = [
        new Plate(Tone.Seat, InCorners).Sized(168, 115).Holding(_dots).Themed(theme => theme.TypingDelayMessageBackgroundColor),
    ];

    protected override void OnEnable()
    {
        TriggerAppearAnimation();
        Tween.Value(0, MathF.Tau, HopSeconds, Hop, Ease.Linear).Loop().BoundTo(this, TweenLink.KillOnDisable);
    }

    static Shape Dot(float x) => new Shape(Look.Soft, Corners.Full).Square(DotSize).Pin(Align.Center, x)
        .Themed((dot, theme) => dot.Color = theme.TypingDelayMessageDotsColor);

    void Hop(float phase)
    {
        for (var i = 0; i < _dots.Length; i++)
            _dots[i].Y = HopHeight * Math.Max(0, MathF.Sin(phase - i));
    }
}
