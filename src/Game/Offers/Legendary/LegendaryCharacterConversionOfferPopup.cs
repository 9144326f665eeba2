namespace Velvetine;

/// <summary>The legendary offer's ticket. It is printed anew for another character, and closes when there is none.</summary>
public sealed class LegendaryCharacterConversionOfferPopup : OfferPopup
{
    CharacterInfo? _character;

    static LegendaryCharacterConversionOfferManager Offer => Game.LegendaryCharacterConversionOfferManager;

    /// <summary>Somebody whose cut-out doesn't ship with the program comes as a story yet to be opened.</summary>
    public static Casting CastingOf(CharacterInfo character) =>
        new("exl_offer_title", "exl_offer_joke", Stock.Lilac, character.Id, Pose.Flirty, Backdrop.Snapshot("microphone"))
        {
            Guest = Art.HasFigure(character.Id, Pose.Flirty) ? null : Art.Prop("story-epic"),
        };

    protected override void OnEnable()
    {
        Offer.OnCharacterChanged += Refresh;
        Offer.OnOfferEnded += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        Offer.OnCharacterChanged -= Refresh;
        Offer.OnOfferEnded -= Refresh;
    }

    protected override void OnStart() => Game.AnalyticsController.SendEvent(
        EventNames.LegendaryConversionOfferPopup, ParameterNames.CharacterId, _character?.Id ?? "");

    void Refresh()
    {
        if (!Offer.IsOfferActive())
            CloseScreen();
        else if (Offer is { Character: { } character, Price: { } price } && character != _character)
            Print(character, price);
    }

    void Print(CharacterInfo character, string price)
    {
        _character = character;
        Children = [
            Ui.OfferTicket(CastingOf(character), CloseScreen, [
                Ui.Tray(Ui.CenteredRow(Look.Gap, [
                    Ui.Icon(Art.Prop("story-epic"), 88),
                    Ui.Strong().OneLine().Showing(() => "exl_offer_subtitle".Localize("name", character.CharNameShort)),
                    Ui.IconButton(Icons.Eye, () => Game.ScreenManager.Show(new CharacterPreviewPopup(character)))
                        .Named("preview"),
                ])),
                Ui.Goods(Offer.Gems.Rewards),
                Ui.Small("story_extras").Soft().Centered(),
            ], () => Buy().Forget()).Priced(price).Counting(Offer.GetTimer),
        ];
    }

    async Task Buy()
    {
        if (!await AdultContentPopupManager.ProcessAdultContent())
            return;

        Offer.PurchaseOffer();
        CloseScreen();
    }
}
