namespace Velvetine;

/// <summary>A hint over the deck, which fades in, and out again for good.</summary>
public abstract class CardHintWithAnimation : Node
{
    const float FadeSeconds = 0.3f;

    protected CardHintWithAnimation() => (Alpha, Interactable) = (0, false);

    public event Action? OnHide;

    /// <summary>A hint that is still fading in stays: the touch was not meant for it.</summary>
    public void TryHiding()
    {
        if (!Interactable)
            return;

        Interactable = BlocksTouches = false;
        this.Fade(0, FadeSeconds).OnComplete(Destroy).OnComplete(() => OnHide?.Invoke());
    }

    protected override void OnCreate() => this.Fade(1, FadeSeconds).OnComplete(() => Interactable = true);
}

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

/// <summary>Explains a kind of card, the first time one comes up. Any tap ends it.</summary>
public sealed class CardExplanation : CardHintWithAnimation, IClickHandler
{
    public CardExplanation(Sprite? icon, string titleKey, string descriptionKey) => Children = [
        Ui.Card(Ui.Column(Look.Gap, [
            Ui.CenteredRow(Look.Gap, [Ui.Icon(icon, 72), Ui.PopupTitle(titleKey)]),
            Ui.PopupBody(descriptionKey),
            Ui.Buttons([Ui.Button("card_hint_ok", TryHiding)]),
        ])).DockBottom(CharacterChooserTab.CardMargins.Bottom, Look.Margin)
            .With(paper => (paper.Corners, paper.MinHeight) = (CardCaption.Outline, CardCaption.FoldedHeight)),
    ];

    void IClickHandler.OnClick(PointerEvent pointer) => TryHiding();
}
