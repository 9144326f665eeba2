using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>
/// The sales among the live events. Those that only change a price need no manager, and get their popup and plate here.
/// </summary>
public sealed class LiveSales
{
    readonly List<string> _ids = [GameEventIds.SuperSaleLiveOps];

    /// <summary>In the order in which a start of the game shows their popups.</summary>
    public IReadOnlyList<string> Ids => _ids;

    public void Register()
    {
        Add<EpicCharactersLiveOpsSalePopup>(CharacterSale.Epic, Names.EpicCharactersLiveOpsPlate);
        Add<UltimateCharactersLiveOpsSalePopup>(CharacterSale.Ultimate, Names.UltimateCharactersLiveOpsPlate);
        Add<UnlimitedSwipesLiveOpsSalePopup>(GameEventIds.UnlimitedSwipesLiveOpsSale, Names.UnlimitedSwipes,
            UnlimitedSwipesLiveOpsSalePopup.Casting, Game.UnlimitedSwipesManager.TakesPartInSales);
        Add<PaidInteractivesLiveOpsPopup>(GameEventIds.PaidInteractivesLiveOpsSale, Names.PaidInteractivesLiveOpsPlate,
            PaidInteractivesLiveOpsPopup.Casting, Game.ChatsManager.HasStoriesLeft);
        Add<FreeBlowKissLiveOpsPopup>(GameEventIds.FreeBlowKissLiveOps, Names.FreeBlowKissLiveOpsPlate,
            FreeBlowKissLiveOpsPopup.Casting, Game.ChatsManager.HasWaitsLeft);
    }

    void Add<T>(string eventId, string plateName, Casting casting, Func<bool>? isWanted = null) where T : BaseEventPopup, new()
    {
        _ids.Add(eventId);
        Game.EventManager.RegisterPopup<T>(eventId, isWanted);
        Game.ShowcaseManager.Register(
            ShowcaseItem.ForEvent(plateName, eventId, () => EventShowcasePlate.Create(eventId, casting), isWanted));
    }

    void Add<T>(CharacterSale sale, string plateName) where T : BaseEventPopup, new()
    {
        _ids.Add(sale.EventId);
        Game.EventManager.RegisterPopup<T>(sale.EventId, () => sale.HasCharacters);
        Game.ShowcaseManager.Register(ShowcaseItem.ForEvent(plateName, sale.EventId, CreatePlate, () => sale.HasCharacters));

        Node CreatePlate() => EventShowcasePlate.Create(sale.EventId, sale.Casting)
            .Saying(() => sale.FactsKey.Localize("coefficient", sale.Discount));
    }
}
