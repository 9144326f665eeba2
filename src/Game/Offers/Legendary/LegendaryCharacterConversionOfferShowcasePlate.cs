namespace Velvetine;

/// <summary>The legendary offer's ticket in the showcase, which changes with the character on offer.</summary>
public sealed class LegendaryCharacterConversionOfferShowcasePlate : Node
{
    static LegendaryCharacterConversionOfferManager Offer => Game.LegendaryCharacterConversionOfferManager;

    protected override void OnEnable()
    {
        Offer.OnCharacterChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Offer.OnCharacterChanged -= Refresh;

    static void Open() => Game.ScreenManager.Show(new LegendaryCharacterConversionOfferPopup());

    void Refresh()
    {
        if (Offer.Character is not { } character)
            return;

        var casting = LegendaryCharacterConversionOfferPopup.CastingOf(character);
        Children = [new TicketPlate(casting, Offer.Gems, "liveops_learnmore".Localize(), Open).Counting(Offer.GetTimer)];
    }
}
