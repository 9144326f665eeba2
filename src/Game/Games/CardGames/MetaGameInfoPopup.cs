namespace Velvetine;

/// <summary>A card game's rules, each beside the card that it is about.</summary>
public abstract class MetaGameInfoPopup : PopupScreen
{
    protected MetaGameInfoPopup(MetaGameManager manager, Node specialCard)
    {
        var kind = manager.Kind;
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.PopupTitle("metagame_rules_title"),
                Ui.Space(0),
                Rule(new Image(kind.CardBack(level: 2)), kind.Key("rule_pick")),
                Rule(specialCard, kind.Key("rule_special")),
                Rule(new Image(kind.CardBack(level: 5)), kind.Key("rule_end")),
                Ui.Small("metagame_tokens_lost").Soft().Centered().ShownIf(manager.AreTokensLostAfterEvent),
                Ui.Buttons([Ui.Button("btn_got_it", CloseScreen)]),
            ]),
        ];
        this.LimitCounters(CounterInteractivity.Inherit);
    }

    static Row Rule(Node card, string key) => Ui.Row(36, [CardFaces.Posed(card, scale: 0.5f), Ui.Body(key).Grow()]);
}
