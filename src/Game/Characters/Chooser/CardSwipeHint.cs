namespace Velvetine;

/// <summary>A hand that shows how to swipe. Touches pass through it, so the player can follow it at once.</summary>
public sealed class CardSwipeHint : CardHintWithAnimation
{
    const float Reach = 56;
    const int Waves = 3;

    readonly Node _hand;

    public CardSwipeHint()
    {
        BlocksTouches = false;
        this.DockBottom(CardCaption.FoldedHeight + 86, 2 * Look.Margin).Children = [
            Ui.Plate(Tone.Night, Ui.Row(Look.Gap, [
                Ui.Stack([_hand = Ui.Icon(Icons.HandSwipeRight, 120)]).Sized(240, 120),
                Ui.Column(4, [Ui.Strong("swipe_hint_title"), Ui.Small("swipe_hint_text").Soft()]).Grow(),
            ]), 28),
        ];
    }

    protected override void OnStart() =>
        Tween.Keys(x => _hand.X = x, [(0, 0), (0.4f, Reach), (1, -Reach), (1.4f, 0)]).Loop(Waves).BoundTo(this);
}
