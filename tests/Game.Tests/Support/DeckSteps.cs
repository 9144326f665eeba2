namespace Velvetine.Tests;

/// <summary>What the tests of the deck do again and again.</summary>
static class DeckSteps
{
    public static SwipesManager Deck => Game.SwipesManager;

    public static List<string> Queue => Deck.GetCharsInQueue().ConvertAll(card => card.Id);

    public static CharacterState StateOf(string id) =>
        Deck.TryGetCharacterState(id, out var state) ? state : throw new KeyNotFoundException(id);

    public static void DislikeAll() => Deck.GetCharsInQueue().ForEach(Deck.DislikeCharacter);

    /// <summary>Matches all to the player's taste whose stories are free.</summary>
    public static List<CharacterInfo> MeetEverybody()
    {
        var people = Game.GameBalance.Characters.AllCharInfos()
            .Where(character => character is { IsCommon: true, IsPlayable: true } && character.MatchesPlayerPreference()).ToList();
        people.ForEach(Deck.CompleteMatch);
        return people;
    }

    public static StartCharactersDeck StartingWith(params string[] ids) =>
        new() { EveryoneStartDeck = ids, isNoNeedToSpendSwipesOnTheStartingDeck = true };

    /// <summary>Drags the top card sideways and lets go, without waiting for what follows.</summary>
    public static void Swipe(this TestGame game, float distance) => game.Drag(Queue[0], new(distance, 0));
}
