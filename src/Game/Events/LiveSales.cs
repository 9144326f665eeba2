using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Gives a popup and a plate to the live events that only change a price, and so need no manager.</summary>
public sealed class LiveSales(EventManager events, ShowcaseManager showcase)
{
    public void Register()
    {
        Add<EpicCharactersLiveOpsSalePopup>(CharacterSale.Epic, Names.EpicCharactersLiveOpsPlate);
        Add<UltimateCharactersLiveOpsSalePopup>(CharacterSale.Ultimate, Names.UltimateCharactersLiveOpsPlate);
        Add<UnlimitedSwipesLiveOpsSalePopup>(GameEventIds.UnlimitedSwipesLiveOpsSale, Names.UnlimitedSwipes,
            UnlimitedSwipesLiveOpsSalePopup.Casting, Game.UnlimitedSwipesManager.TakesPartInSales);
        Add<PaidInteractivesLiveOpsPopup>(
            GameEventIds.PaidInteractivesLiveOpsSale, Names.PaidInteractivesLiveOpsPlate, PaidInteractivesLiveOpsPopup.Casting);
        Add<FreeBlowKissLiveOpsPopup>(
            GameEventIds.FreeBlowKissLiveOps, Names.FreeBlowKissLiveOpsPlate, FreeBlowKissLiveOpsPopup.Casting);
    }

    void Add<T>(string eventId, string plateName, Casting casting, Func<bool>? isWanted = null) where T : BaseEventPopup, new()
    {
        events.RegisterPopup<T>(eventId, isWanted);
        showcase.Register(ShowcaseItem.ForEvent(plateName, eventId, () => EventShowcasePlate.Create(eventId, casting), isWanted));
    }

    void Add<T>(CharacterSale sale, string plateName) where T : BaseEventPopup, new()
    {
        events.RegisterPopup<T>(sale.EventId, () => sale.HasCharacters);
        showcase.Register(ShowcaseItem.ForEvent(plateName, sale.EventId, CreatePlate, () => sale.HasCharacters));

        Node CreatePlate() => EventShowcasePlate.Create(sale.EventId, sale.Casting)
            .Saying(() => sale.FactsKey.Localize("coefficient", sale.Discount));
    }
}
