namespace Velvetine;

/// <summary>Explains a kind of card, the first time one comes up. Any tap ends it.</summary>
public sealed class CardExplanation : CardHintWithAnimation, IClickHandler
{
    public CardExplanation(Sprite? icon, string titleKey, string descriptionKey) => Children = [
        Ui.Card(Ui.Column(Look.Gap, [
            Ui.CenteredRow(Look.Gap, [Ui.Icon(icon, 72).ShownIf(icon != null), Ui.PopupTitle(titleKey)]),
            Ui.PopupBody(descriptionKey),
            Ui.Buttons([Ui.Button("card_hint_ok", TryHiding).AsWayOut()]),
        ])).DockBottom(CharacterChooserTab.CardMargins.Bottom, Look.Margin)
            .With(paper => (paper.Corners, paper.MinHeight) = (CardCaption.Outline, CardCaption.FoldedHeight)),
    ];

    void IClickHandler.OnClick(PointerEvent pointer) => TryHiding();
}
