namespace Velvetine;

/// <summary>Crowns the new VIP, and leaves by itself.</summary>
public sealed class GoldVipStatusReceivedPopup : PopupScreen
{
    const float CloseDelay = 3.5f;

    static readonly ParticleStyle Sparks = new()
    {
        Sprites = [Icons.Sparkle, Icons.Star],
        Colors = [Look.Butter, Look.Paper],
        Burst = 40,
        Seconds = (1, 1.8f),
        Size = (36, 72),
        Speed = (700, 1500),
    };

    readonly Node _portrait;

    public GoldVipStatusReceivedPopup() => Children = [
        new Shape(Look.Night),
        new Rays(Look.Butter).Square(1700).Pin(Align.Center, 0, -170),
        new Particles(Sparks) { PlaysOnEnable = true }.Square(10).Pin(Align.Center, 0, -170),
        _portrait = Ui.Plate(Tone.Butter, new PlayerAvatar(Look.Corner), padding: 12, Look.CardCorner).Square(480)
            .Holding(Ui.Icon(Icons.Crown, 220).Colored(Look.Butter).Pin(Align.Top, 0, -200).Floating())
            .Pin(Align.Center, 0, -170),
        Ui.Column(Look.Gap, [
            Ui.Display().Showing(Markup.Escape(Game.Player.Name)).OneLine().Centered(),
            Ui.Heading("vip_status_received").Centered(),
        ]).Sized(Ui.PopupWidth).Pin(Align.Center, 0, 290),
    ];

    protected override void OnStart() => After(CloseDelay, CloseScreen);

    protected override Tween StartShowTween()
    {
        Alpha = 0;
        _portrait.Scale = Vector2.Zero;
        return this.Fade(1, ShowPopupDuration).With(_portrait.ScaleTo(1, ShowPopupDuration, Ease.OutBack));
    }

    protected override Tween StartHideTween() => this.Fade(0, HidePopupDuration);
}
