namespace Velvetine;

/// <summary>The ticket that a character's story takes, as small as an icon button. Once used, it shines.</summary>
public sealed class GoldenTicketIcon : GoldenTicketView
{
    const float TurnSeconds = 3;

    readonly Rays _rays = new(Look.Butter);
    readonly Image _icon = new();

    public GoldenTicketIcon() =>
        Face.Holding(_rays.Square(170).Pin(Align.Center), _icon.Square(80).Pin(Align.Center)).Square(104);

    protected override bool Show(CurrencyType ticket, bool isUsed)
    {
        _icon.Sprite = Art.Of(ticket);
        _rays.IsActive = isUsed;
        _rays.Rotation = 0;

        // The rays come to rest, so that an open chat costs no frames.
        _rays.KillTweens();
        if (isUsed)
            _rays.Rotate(-120, TurnSeconds);
        return true;
    }
}
