namespace Velvetine;

/// <summary>Puts the card by which a feature advertises itself on top of the deck.</summary>
public sealed class SwipeableCardMechanicsCheat : CheatMenu
{
    public SwipeableCardMechanicsCheat() => Children = [
        .. Game.SwipeableMechanicsManager.GetManagers()
            .Select(mechanic => mechanic.GetSwipesCardManagerId())
            .Select(id => CheatUi.Button($"Add {id} card to deck", () => AddCard(id))),
    ];

    static void AddCard(string id)
    {
        if (Game.SwipeableMechanicsManager.GetSwipeableObject(id) is { } card)
            Game.SwipesManager.AddCharacterToTopQueue(card, isSaveBlindDate: false);
    }
}
