namespace Velvetine;

/// <summary>Explains what a golden ticket does for one character's story, and offers to use one.</summary>
public sealed class GoldenTicketInfoPopup : PopupScreen
{
    readonly CharacterInfo _character;

    public GoldenTicketInfoPopup(CharacterInfo character)
    {
        _character = character;
        var isUsed = Game.ChatsManager.IsGoldenTicketPurchased(character);
        Game.GoldenTicketsManager.TryGetCurrencyType(character, out var ticket);
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.PopupTitle(isUsed ? "gticket_banner_title2" : "gticket_banner_title1"),
                Ui.PopupBody(isUsed ? "gticket_banner_subtitle2" : "gticket_banner_subtitle1"),
                Ui.Space(4),
                Ui.Plate(Tone.Paper2, Ui.Column(24, [
                    Benefit(Icons.ChatCircleDots, "gticket_banner_list1"),
                    Benefit(Icons.Image, "gticket_banner_list2"),
                    Benefit(Icons.Microphone, "gticket_banner_list3"),
                    Benefit(Icons.Lips, "gticket_banner_list4"),
                ]), Look.Margin),
                Ui.Strong(GoldenTicketBanner.NameKeyOf(ticket)).Soft().Centered().ShownIf(!isUsed),
                Ui.Buttons([
                    isUsed ? Ui.Button("popup_OK_button", CloseScreen)
                        : new Redrawn<bool>(() => Game.GoldenTicketsManager.HasTicketFor(character), hasTicket => hasTicket
                            ? Ui.Button("gticket_use", Buy).Costing(1, ticket)
                            : Ui.Button("gticket_get", Buy)),
                ]),
            ], new Presentation(Occasion.Perk, Art.Of(ticket))),
        ];
        if (isUsed)
            return;
        this.ShowCounters(ticket);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    void Buy()
    {
        if (Game.GoldenTicketsManager.TryActivateGoldenTicket(_character, GoldenTicketsManager.BannerSource))
            CloseScreen();
    }

    static Row Benefit(Sprite icon, string key) => Ui.Row(28, [Ui.Icon(icon, 56).Colored(Look.Cherry), Ui.Strong(key).OneLine()]);
}
