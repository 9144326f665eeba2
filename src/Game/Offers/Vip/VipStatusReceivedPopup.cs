namespace Velvetine;

/// <summary>Crowns the new VIP, and leaves by itself.</summary>
public abstract class VipStatusReceivedPopup : PopupScreen
{
    const float CloseDelay = 3.5f;

    readonly Node _portrait;

    protected VipStatusReceivedPopup(Tone metal, string words) => Children = [
        new Shape(Look.Night),
        new Curtain(),
        Ui.Confetti(),
        _portrait = Ui.Keepsake(new PlayerAvatar(Look.CardCorner), frame: metal)
            .Holding(Ui.Icon(Icons.Crown, 260).Colored(metal.Fill).Pin(Align.Top, 0, -230).Floating())
            .Pin(Align.Center, 0, -140),
        Ui.Column(Look.Gap, [
            Ui.Display().Showing(Markup.Escape(Game.Player.Name)).OneLine().Centered(),
            Ui.Heading().Showing(words).Centered(),
        ]).Sized(Ui.PopupWidth).Pin(Align.Center, 0, 380),
    ];

    // Counted anew when it comes out from under another screen: nothing else closes it.
    protected override void OnEnable() => After(CloseDelay, LeaveByItself);

    protected override Tween StartShowTween()
    {
        Alpha = 0;
        _portrait.Scale = Vector2.Zero;
        return this.Fade(1, ShowPopupDuration).With(_portrait.ScaleTo(1, ShowPopupDuration, Ease.OutBack));
    }

    protected override Tween StartHideTween() => this.Fade(0, HidePopupDuration);
}

public sealed class GoldVipStatusReceivedPopup() : VipStatusReceivedPopup(Tone.Butter, "vip_status_received".Localize());
